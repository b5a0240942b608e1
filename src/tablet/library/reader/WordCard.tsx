import { StyleSheet, View } from 'react-native'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { getPalette, type TouchedWord } from './BookWord'

const growth = size(4)

/** A touched word, large, above its place or below it where there is no room. */
export const WordCard = ({ token, textStyle, box }: TouchedWord) => {
  const width = box.width + size(20) + (growth / 2) * token.length
  const height = box.height + size(12)
  const above = box.y - height
  const fontSize = (textStyle.fontSize ?? 20) + growth
  return (
    <View
      style={[
        styles.card,
        { width, height, left: box.x - (width - box.width) / 2, top: above < 10 ? box.y + box.height : above },
      ]}
      testID="word-card"
    >
      <Text
        numberOfLines={1}
        style={[textStyle, styles.word, { color: getPalette(textStyle).recognizing, fontSize, lineHeight: fontSize * 1.2 }]}
      >
        {token}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    zIndex: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(10),
    backgroundColor: theme.fill_base,
    boxShadow: `0 ${size(2)}px ${size(10)}px rgba(0, 0, 0, 0.16)`,
    pointerEvents: 'none',
  },
  word: { textAlign: 'center' },
})
