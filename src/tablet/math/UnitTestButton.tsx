/*
 * Draws the test button of one chapter in the list of units and opens the test at a press. Whether
 * that begins the test or shows its result is left to openUnitTest, which gets the ids and a
 * function to ask if the page is still in front.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { testModel } from '@/core/models/testModel'
import { useTexts } from '@/i18n'
import ground from '@/static/math-course/unit_test.svg'
import { Picture } from '../components/picture'
import { SlideIn } from '../components/slideIn'
import { I18nText } from '../components/text'
import { size } from '../components/theme'
import { Touchable } from '../components/touchable'
import { openUnitTest } from './exercises'

type UnitTestButtonProps = {
  courseId: number
  chapterId: number
  /** From 1. */
  unit: number
  delay: number
}

/** Stands among the lessons, at the end of a chapter. */
export const UnitTestButton = ({ courseId, chapterId, unit, delay }: UnitTestButtonProps) => {
  const t = useTexts()
  const { isFocused } = useNavigation()
  // Loading covers the request for the summary, the first step of openUnitTest. Meanwhile the
  // button is disabled, so a second press does not ask again.
  const isAsking = testModel.getChapterTestSummary.useLoading()
  // Where nothing opens, the learner has been told or can press again.
  const press = () => openUnitTest({ courseId, chapterId }, isFocused).catch(() => {})
  const title = t('mathLesson:unitTest', { unit })
  // The picture comes before the title and is laid out absolutely, so it fills the button and the
  // title is drawn over it.
  return (
    <SlideIn x={size(200)} duration={120} delay={delay} style={styles.row}>
      <Touchable givesWay disabled={isAsking} style={styles.button} onPress={press} accessibilityLabel={title}>
        <Picture source={ground} style={StyleSheet.absoluteFill} />
        <I18nText isBold style={styles.title}>
          {title}
        </I18nText>
      </Touchable>
    </SlideIn>
  )
}

/**
 * The row is taller than its button: 124 less 68 leaves 28 free above and below.
 */
const styles = StyleSheet.create({
  row: { height: size(124), justifyContent: 'center' },
  button: { width: size(426), height: size(68), alignItems: 'center', justifyContent: 'center' },
  title: { color: '#8E5A00', fontSize: size(22) },
})
