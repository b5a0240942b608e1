import { StyleSheet, View } from 'react-native'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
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
const wrong = StyleSheet.create({ ground: { backgroundColor: 'rgba(255, 111, 111, 0.12)' }, text: { color: theme.errorColor } })

const font = {
  ...GothamFont.normal,
  color: theme.text_color_medium,
  fontSize: size(22),
  letterSpacing: size(-1),
}
const styles = StyleSheet.create({
  article: { flexDirection: 'row', flexWrap: 'wrap' },
  word: { ...font, height: size(36), marginLeft: size(10), lineHeight: size(32) },
  blank: { flexDirection: 'row', marginLeft: size(10) },
  attached: { ...font, lineHeight: size(32) },
  box: {
    bottom: size(2),
    minWidth: size(92),
    height: size(32),
    paddingHorizontal: size(6),
    borderBottomWidth: size(1.5),
    borderBottomColor: theme.text_color_medium,
  },
  active: { backgroundColor: '#e6f9ff' },
  answer: { ...font, lineHeight: size(33), textAlign: 'center' },
})
