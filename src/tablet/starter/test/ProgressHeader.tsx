/*
 * Puts the back button on the left and a pill with the question's number on the right, both over
 * the page.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { BackButton } from './BackButton'

/**
 * questionIndex is shown as it is, so it has to count from 1; the content page passes its own
 * index plus one.
 */
type ProgressHeaderProps = { questionIndex: number; totalQuestion: number; onTestPause(): void }

/** The way out, and how many questions there are. */
export const ProgressHeader = ({ questionIndex, totalQuestion, onTestPause }: ProgressHeaderProps) => (
  <>
    <BackButton onPress={onTestPause} />
    <View style={styles.pill}>
      <Text style={styles.text}>{`${questionIndex}/${totalQuestion}`}</Text>
    </View>
  </>
)

/**
 * 40 high from 22, the pill has its middle at 42, level with the back button. It lets presses
 * through to the question beneath.
 */
const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    zIndex: 20,
    top: size(22),
    right: size(24),
    height: size(40),
    justifyContent: 'center',
    paddingHorizontal: size(18),
    borderRadius: size(20),
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
    pointerEvents: 'none',
  },
  text: { ...GothamFont.bold, color: theme.text_color_inverse, fontSize: theme.font_size_xl, lineHeight: size(28) },
})
