/*
 * Draws a cover picture for a lesson and puts its name on it in one of four ways, chosen by course
 * series and then by whether it is a phonics lesson. The parent holds the isLoaded flag and learns
 * through onLoad that the picture is done. Vocation and curved titles wait for that flag, while
 * the other two are drawn at once.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { CourseSeriesId } from '@/core/constants/courses'
import type { LessonInfo } from '@/core/models/lessonModel'
import { getLevelName } from '@/core/utils'
import { useTexts } from '@/i18n'
import cover from '@/static/lesson-page/cover.svg'
import phonicsCover from '@/static/lesson-page/cover_phonics.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, TangYuanTianDongFont } from '../../components/theme'
import { CurvedTitle } from './CurvedTitle'
import { getTitle, isPhonicsLesson } from './lessonLook'

type LessonCoverProps = { lesson: LessonInfo; unitIndex?: number; isLoaded: boolean; onLoad(): void }

const Line = ({ style, children }: { style: StyleProp<TextStyle>; children: string }) => (
  <Text style={[TangYuanTianDongFont, styles.line, style]}>{children}</Text>
)

/** The cover that the app draws for a lesson, with its name. */
export const LessonCover = ({ lesson, unitIndex, isLoaded, onLoad }: LessonCoverProps) => {
  useTexts()
  // Without a chapter or course both are undefined; neither series matches then, and the title is
  // drawn as phonics or curved.
  const { seriesId, level } = lesson.chapter?.course ?? {}
  const title = getTitle(lesson)
  // An index of 0 gives no unit, just like a missing one.
  const unit = unitIndex ? `Unit ${unitIndex}` : ''

  // The series is asked first, so a phonics lesson of the Subject series gets the plain subject
  // line, although the picture below is chosen by isPhonicsLesson alone.
  const drawTitle = () => {
    if (seriesId === CourseSeriesId.Subject) return <Line style={styles.subject}>{title}</Line>
    if (seriesId === CourseSeriesId.Vocation) return isLoaded && <Line style={styles.vocation}>{title}</Line>
    // The block hangs from its bottom edge. A lesson that is no review therefore gets a space as
    // its third line, which keeps level and name at the same height.
    if (isPhonicsLesson(lesson)) {
      return (
        <View style={styles.phonics}>
          <Line style={styles.level}>{getLevelName(level)}</Line>
          <Line style={styles.name}>{`${unit} ${title}`}</Line>
          <Line style={styles.review}>{lesson.review ? 'Review' : ' '}</Line>
        </View>
      )
    }
    return isLoaded && <CurvedTitle title={`${getLevelName(level)}  ${unit}`} subTitle={title} />
  }
  // A picture that fails also calls onLoad; otherwise the titles that wait for isLoaded would
  // never appear.
  return (
    <>
      <Picture
        source={isPhonicsLesson(lesson) ? phonicsCover : cover}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
        onLoad={onLoad}
        onError={onLoad}
      />
      {drawTitle()}
    </>
  )
}

/**
 * Stretches a line over the full width, so that textAlign can centre it, and fixes its distance
 * from the cover's lower edge.
 */
const fromBottom = (bottom: number) => ({ position: 'absolute', left: 0, right: 0, bottom: size(bottom) }) as const
const styles = StyleSheet.create({
  line: { textAlign: 'center' },
  subject: { ...fromBottom(560), color: '#F8B62D', fontSize: size(38), lineHeight: size(44) },
  vocation: { ...fromBottom(555), color: '#8FC31F', fontSize: size(44), lineHeight: size(48), letterSpacing: size(-5) },
  phonics: fromBottom(557),
  level: { color: '#F8C451', fontSize: size(68), lineHeight: size(80) },
  name: { color: '#6E96C1', fontSize: size(28), lineHeight: size(32) },
  review: { color: '#9DBEE0', fontSize: size(28), lineHeight: size(32) },
})
