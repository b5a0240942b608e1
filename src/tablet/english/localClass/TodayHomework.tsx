/*
 * Shows up to two pieces of homework side by side, one for the last lesson and one for the next.
 * findHomework picks the lessons; whether a lesson repeats its unit then decides which of four
 * Homework descriptions goes with it. HomeworkItem is the same for all four: it asks for the
 * learner's record of the lesson, reads the progress through the description, and opens the test
 * page.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CourseSeriesId } from '@/core/constants/courses'
import { TASK_LIST, TaskId } from '@/core/constants/tasks'
import { TestType } from '@/core/constants/tests'
import { type LessonProgress, userLessonModel } from '@/core/models/userLessonModel'
import { getLessonName } from '@/core/utils/names'
import { type TextKey, useTexts } from '@/i18n'
import { Button } from '../../components/button'
import { Picture } from '../../components/picture'
import { ProgressCircle } from '../../components/progressCircle'
import { I18nText, Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { findHomework } from './calendarDays'
import type { ClassScheduleEntry } from './localClassModels'
import { SectionCard } from './SectionCard'

type Homework = {
  testType: TestType
  title: TextKey
  image: number
  /**
   * Each kind of homework keeps its progress in another place of the record. Undefined means that
   * there is none yet, and the item counts it as 0.
   */
  getProgress(lesson: LessonProgress): number | undefined
}
/** Before a lesson and after it; a lesson that repeats its unit has the unit's own. */
const preview: Homework = {
  testType: TestType.Preview,
  title: 'lesson:preTest',
  image: TASK_LIST[TaskId.Preview].image,
  getProgress: (lesson) => lesson.preTestSummary?.progress,
}
const unitReview: Homework = {
  testType: TestType.UnitReview,
  title: 'lesson:unitReview',
  image: TASK_LIST[TaskId.UniteReview].image,
  getProgress: (lesson) => lesson.reviewTestProgress,
}
const practice: Homework = {
  testType: TestType.Normal,
  title: 'lesson:test',
  image: TASK_LIST[TaskId.Practice].image,
  getProgress: (lesson) => lesson.testSummary?.progress,
}
/**
 * Takes its progress from testSummary, as practice does, because the spread brings getProgress
 * along. The spread has to come first, or it would undo the three fields below.
 */
const unitTest: Homework = {
  ...practice,
  testType: TestType.Unit,
  title: 'lesson:unitTest',
  image: TASK_LIST[TaskId.UniteTest].image,
}

type HomeworkItemProps = { entry: ClassScheduleEntry; homework: Homework; seriesId: CourseSeriesId }

const HomeworkItem = ({ entry: { courseId, lessonId, lesson }, homework, seriesId }: HomeworkItemProps) => {
  const t = useTexts()
  const navigation = useNavigation()
  // Picks one lesson from the shared records. It is undefined until that lesson is stored, and the
  // ring then stands at 0.
  const record = userLessonModel.use((lessons) => lessons[lessonId])
  // void drops the promise, since React takes what an effect returns for its cleanup.
  useEffect(() => void userLessonModel.getLesson(courseId, lessonId, false), [courseId, lessonId])

  const { testType, title, image } = homework
  const progress = (record && homework.getProgress(record)) ?? 0
  // Progress is a percentage: 99 still shows the golden button, 100 the faint one and the done
  // picture. A finished item can still be opened.
  const isDone = progress >= 100
  const open = () => {
    // A finished unit test opens as a review. The other three kinds pass false, even at 100.
    const isReviewTest = testType === TestType.Unit && isDone
    navigation.navigate('TestPage', { courseId, lessonId, testType, seriesId, isReviewTest })
  }
  // The done picture is taken from the preview task for all four kinds, so finished items look
  // alike.
  return (
    <View style={styles.item}>
      <View style={styles.ring}>
        <ProgressCircle
          progress={progress}
          radius={size(26)}
          borderWidth={size(4)}
          color={theme.brandYellow}
          bgColor={theme.progress_ground}
        />
        <Picture source={isDone ? TASK_LIST[TaskId.Preview].doneImage : image} style={styles.icon} />
      </View>
      <View style={styles.texts}>
        <I18nText isBold numberOfLines={1} style={styles.name}>
          {getLessonName(lesson.name)}
        </I18nText>
        <Text numberOfLines={1} style={styles.kind}>
          {t(title)}
        </Text>
      </View>
      <Button
        title={t(isDone ? 'class:finished' : 'class:goTest')}
        titleStyle={styles.buttonTitle}
        backgroundColors={isDone ? [theme.faint_color, theme.faint_color] : theme.golden}
        style={styles.button}
        onPress={open}
      />
    </View>
  )
}

type TodayHomeworkProps = { schedule: ClassScheduleEntry[]; seriesId: CourseSeriesId; now: number }

/** What is to be done at home: after the last lesson, and before the next. */
export const TodayHomework = ({ schedule, seriesId, now }: TodayHomeworkProps) => {
  const t = useTexts()
  const { last, next } = findHomework(schedule, now)
  // Both can be missing, as when the schedule is empty or holds just a lesson more than fifteen
  // days ahead.
  if (!last && !next) return null
  // If the last lesson repeats its unit and the next does not, the left item is the unit test and
  // the right one the preview. The divider needs both; a single item takes the whole width.
  return (
    <SectionCard title={t('class:todayHomework')}>
      <View style={styles.items}>
        {last && <HomeworkItem entry={last} homework={last.lesson.review ? unitTest : practice} seriesId={seriesId} />}
        {last && next && <View style={styles.divider} />}
        {next && <HomeworkItem entry={next} homework={next.lesson.review ? unitReview : preview} seriesId={seriesId} />}
      </View>
    </SectionCard>
  )
}

const styles = StyleSheet.create({
  items: { flexDirection: 'row', alignItems: 'center', gap: size(16), marginTop: size(12) },
  divider: { width: theme.border_width_sm, height: size(44), backgroundColor: theme.divider_color },
  item: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: size(10) },
  ring: { alignItems: 'center', justifyContent: 'center' },
  icon: { position: 'absolute', width: size(24), height: size(24) },
  texts: { flex: 1, gap: size(2) },
  name: { color: theme.text_color_strong, fontSize: theme.font_size_md },
  kind: { color: theme.text_color_normal, fontSize: theme.font_size_sm },
  button: { width: size(80), height: size(32) },
  buttonTitle: { fontSize: theme.font_size_md },
})
