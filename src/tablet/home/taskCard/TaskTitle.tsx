import { StyleSheet, View } from 'react-native'
import { isCn, isJa, isKo, useTexts } from '@/i18n'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'

/** The card's title, on a tab down its left edge. Only scripts that can be written downwards are. */
export const TaskTitle = () => {
  const t = useTexts()
  const title = t('task:taskTitle')
  const isUpright = isCn() || isKo() || isJa()
  return (
    <View style={styles.tab} accessibilityRole="header" accessibilityLabel={title}>
      <View style={!isUpright && styles.turned}>
        <Text bold style={styles.title}>
          {isUpright ? [...title].join('\n') : title}
        </Text>
      </View>
    </View>
  )
}

const length = size(190)
const styles = StyleSheet.create({
  tab: {
    position: 'absolute',
    left: 0,
    top: (size(432) - length) / 2,
    width: size(44),
    height: length,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: size(20),
    borderBottomRightRadius: size(20),
    backgroundColor: theme.brandPrimary,
  },
  title: { color: theme.text_color_inverse, fontSize: theme.font_size_xl, lineHeight: size(27), textAlign: 'center' },
  turned: { width: length, transform: [{ rotate: '-90deg' }] },
})
