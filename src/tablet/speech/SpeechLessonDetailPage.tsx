/*
 * Shows one speech lesson as a card of sections, filled from several models that the page loads
 * one after another. The sections read those models directly, so a change in the lesson's homework
 * or in the class history shows without passing through the page. Some sections depend on the
 * learner: the plot appears once the class has been taken, and the homework once there is some.
 * Coming from a task also marks the review of key points as done, apart from the loading.
 */
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { COURSE_PAGE_THEME } from '@/core/constants/pageColors'
import { AppId } from '@/core/constants/subjects'
import { appointmentHistoryModel } from '@/core/models/appointmentHistoryModel'
import { type LessonInfo, lessonModel } from '@/core/models/lessonModel'
import { taskModel } from '@/core/models/taskModel'
import { testModel } from '@/core/models/testModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { userModel } from '@/core/models/userModel'
import { useFetch } from '@/core/useFetch'
import { getLessonName } from '@/core/utils'
import { useTexts } from '@/i18n'
import { BasePage } from '../components/page'
import { size, theme } from '../components/theme'
import { useFreshHomework } from '../courses/useReviewedHomework'
import { lessonHomeworkModel } from './lessonHomeworkModel'
import { SectionPictures, SpeechSectionBlock } from './SpeechSectionBlock'
import { SpeechTestAssembly } from './SpeechTestAssembly'

/** Whoever comes for the task of going over the key points has done it by coming. */
const useKeyPointTask = (courseId: number, lessonId: number, isAsked: boolean) => {
  // The user may not be known on the first render. The effect then does nothing and runs again
  // when the id arrives, since the id is among its dependencies.
  const userId = userModel.use((user) => user.id)
  useEffect(() => {
    if (!isAsked || !userId) return
    // The task list is fetched after the mark has been stored, so that it reflects the finished
    // task. A failure of either request is swallowed, and the lesson stays readable.
    taskModel
      .markKeyPointReview(lessonId, courseId, userId)
      .then(() => taskModel.getList())
      .catch(() => {})
  }, [courseId, lessonId, isAsked, userId])
}

type Lesson = { courseId: number; lessonId: number }

const LessonSections = ({ courseId, lessonId, lesson }: Lesson & { lesson: LessonInfo }) => {
  const t = useTexts()
  // True as soon as one past class in the history belongs to this lesson. The plot stays hidden
  // until then.
  const isOver = appointmentHistoryModel.use((classes) => classes.some((past) => past.lesson.id === lessonId))
  // Undefined until homework for this lesson is in the model, which leaves the section out.
  const homework = lessonHomeworkModel.use((homeworks) => homeworks[lessonId])
  // `plotPics` falls back to an empty list, so its length can be read without a check. When it has
  // pictures they are shown and the single `plotPicUri` is dropped; with none, that one serves as
  // the logo.
  const { story, review, plotEn, plotPicUri, plotPics = [], description, scenario, ability } = lesson
  // A review lesson gets no practice block. The sections stand in reading order, with the practice
  // right after the summary.
  return (
    <>
      <SpeechSectionBlock title={t('speechLesson:summary')} desc={story} />
      {!review && <SpeechTestAssembly courseId={courseId} lessonId={lessonId} />}
      {isOver && (
        <SpeechSectionBlock
          title={t('speechLesson:plot')}
          desc={plotEn}
          logo={plotPics.length ? undefined : plotPicUri}
          childrenRenderInMiddle
        >
          <SectionPictures paths={plotPics} />
        </SpeechSectionBlock>
      )}
      <SpeechSectionBlock title={t('speechLesson:destination')} desc={description} />
      <SpeechSectionBlock title={t('speechLesson:scenario')} desc={scenario} />
      <SpeechSectionBlock title={t('speechLesson:ability')} desc={ability} />
      {homework && (
        <SpeechSectionBlock title={t('speechLesson:homework')} desc={homework.content}>
          <SectionPictures paths={homework.logos ?? []} />
        </SpeechSectionBlock>
      )}
    </>
  )
}

/** One lesson in speech: its story, its practice, and what to remember of it. */
export default function SpeechLessonDetailPage({ courseId, lessonId, fromTask = false }: Lesson & { fromTask?: boolean }) {
  // Runs whether or not the load below succeeds, and does nothing unless `fromTask` is set.
  useKeyPointTask(courseId, lessonId, fromTask)
  // The requests run in turn, so a failing one keeps those after it from starting. The class
  // history comes last; the plot section depends on it.
  const load = useFetch(async () => {
    await lessonModel.getLesson(lessonId)
    await lessonHomeworkModel.getHomework(lessonId)
    await userLessonModel.getLesson(courseId, lessonId)
    await testModel.getTestRecord(courseId, lessonId)
    await appointmentHistoryModel.getAppointmentHistoryByLessonId(lessonId, AppId.Speech)
  })
  useFreshHomework({ courseId, lessonId, appId: AppId.Speech })
  // May be undefined before the lesson is loaded, so the sections wait for it and the name is read
  // with `?.`.
  const lesson = lessonModel.useLesson(lessonId)
  // The title stays empty until the load is ready. A course without a colour of its own gets the
  // general page colour.
  return (
    <BasePage
      backgroundProps={{ color: COURSE_PAGE_THEME[courseId] ?? theme.page_color }}
      navBarProps={{ title: load.ready ? getLessonName(lesson?.name) : '', titleStyle: styles.title, fixed: false }}
      load={load}
    >
      <View style={styles.card}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          {lesson && <LessonSections courseId={courseId} lessonId={lessonId} lesson={lesson} />}
        </ScrollView>
      </View>
    </BasePage>
  )
}

/**
 * The card takes the height left by the bar and hides what overflows, so the scrolling text is cut
 * at its edges. The inner padding belongs to the content and scrolls with it.
 */
const styles = StyleSheet.create({
  title: { fontSize: size(32) },
  card: { flex: 1, width: size(1016), marginBottom: size(48), alignSelf: 'center', overflow: 'hidden', ...theme.panel },
  content: { paddingTop: size(48), paddingHorizontal: size(80), paddingBottom: size(16) },
})
