import { StyleSheet, View } from 'react-native'
import { Text } from '../../components/text'
import { GothamFont, screenScale } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { getTokens } from './article'

/** What stands in a blank, and how it was judged. */
export type Blank = { word: string; isRight?: boolean }

type ClozeArticleProps = {
  article?: string
  getBlank(blank: number): Blank
  /** The blank that is filled next; without `onPress` there is none. */
  active?: number
  onPress?(blank: number): void
  /** Where a blank stands in the article. */
  onPlace?(blank: number, top: number): void
}

/** An article whose blanks flow along with its words. */
export const ClozeArticle = ({ article, getBlank, active, onPress, onPlace }: ClozeArticleProps) => (
  <View style={styles.article}>
    {getTokens(article).map((token, index) => {
      if ('text' in token) {
        return (
          <Text key={index} style={styles.word}>
            {token.text}
          </Text>
        )
      }
      const { blank, before, after } = token
      const { word, isRight } = getBlank(blank)
      const isActive = !!onPress && blank === active
      const judged = isRight === undefined ? undefined : isRight ? right : wrong
      return (
        <View key={index} style={styles.blank} onLayout={({ nativeEvent }) => onPlace?.(blank, nativeEvent.layout.y)}>
          {!!before && <Text style={styles.attached}>{before}</Text>}
          <Touchable
            style={[styles.box, isActive && styles.active, isActive && judged?.ground]}
            disabled={!onPress}
            onPress={() => onPress?.(blank)}
            accessibilityLabel={`${blank + 1}: ${word}`}
            aria-current={isActive}
          >
            <Text style={[styles.answer, judged?.text]}>{word}</Text>
          </Touchable>
          {!!after && <Text style={styles.attached}>{after}</Text>}
        </View>
      )
    })}
  </View>
)

const right = StyleSheet.create({ ground: { backgroundColor: 'rgba(110, 201, 128, 0.12)' }, text: { color: '#6ec980' } })
const wrong = StyleSheet.create({ ground: { backgroundColor: 'rgba(255, 111, 111, 0.12)' }, text: { color: '#ff6f6f' } })

const font = {
  ...GothamFont.normal,
  color: '#4b4f57',
  fontSize: 22 * screenScale,
  letterSpacing: -screenScale,
}
const styles = StyleSheet.create({
  article: { flexDirection: 'row', flexWrap: 'wrap' },
  word: { ...font, height: 36 * screenScale, marginLeft: 10 * screenScale, lineHeight: 32 * screenScale },
  blank: { flexDirection: 'row', marginLeft: 10 * screenScale },
  attached: { ...font, lineHeight: 32 * screenScale },
  box: {
    bottom: 2 * screenScale,
    minWidth: 92 * screenScale,
    height: 32 * screenScale,
    paddingHorizontal: 6 * screenScale,
    borderBottomWidth: 1.5 * screenScale,
    borderBottomColor: '#4b4f57',
  },
  active: { backgroundColor: '#e6f9ff' },
  answer: { ...font, lineHeight: 33 * screenScale, textAlign: 'center' },
})
