/*
 * Loads what one lesson needs and shows its picture behind an intro card and the exercise buttons.
 * The results of the requests are not passed on by hand: the page reads the lesson from its model,
 * the card reads the recordings from theirs, and a press on a button looks up course list and
 * progress.
 */
import { StyleSheet } from 'react-native'
import { FIREBASE_SCREEN_LESSON_DETAIL } from '@/core/analytics'
import { COURSE_PAGE_THEME } from '@/core/constants/pageColors'
import { appointmentModel } from '@/core/models/appointmentModel'
import { lessonModel } from '@/core/models/lessonModel'
import { lessonRecordModel } from '@/core/models/lessonRecordModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { userModel } from '@/core/models/userModel'
import { useFetch } from '@/core/useFetch'
import { getWholeUrl } from '@/core/utils'
import { BasePage } from '../components/page'
import { Picture } from '../components/picture'
import { theme } from '../components/theme'
import { useFreshProgress } from '../courses/useFreshProgress'
import { MathLessonIntroCard } from './MathLessonIntroCard'
import { MathTestButtonGroup } from './MathTestButtonGroup'

/** One lesson in math: its picture, what it is for, and its exercises. */
export default function MathLessonDetailPage({ courseId, lessonId }: { courseId: number; lessonId: number }) {
  // Promise.all rejects as soon as one of the six requests fails, so the load succeeds only when
  // all have. A later press depends on this: openLessonExercise reads the course list and the
  // progress without fetching them, and would take a course missing from the list for one that is
  // not studied.
  const load = useFetch(() =>
    Promise.all([
      lessonModel.getLesson(lessonId),
      userLessonModel.getLesson(courseId, lessonId),
      appointmentModel.getAppointment(true),
      userModel.getUserInfo(true),
      lessonRecordModel.getLessonRecord(lessonId),
      // Tells whether the exercises are open to the learner.
      userCourseListModel.getCourseList(),
    ]),
  )
  useFreshProgress(courseId, lessonId)
  const lesson = lessonModel.useLesson(lessonId)
  // With || an empty HD address falls back to the ordinary cover too. If both are empty, no
  // picture is drawn and the colour alone remains.
  const cover = lesson?.coverHDUri || lesson?.coverUri
  // The double negation turns an empty cover into false, since React Native does not accept a bare
  // string outside a text element. A lesson with review set gets the single test button instead of
  // the pair.
  return (
    <BasePage
      backgroundProps={{ color: COURSE_PAGE_THEME[courseId] ?? theme.page_color }}
      renderBackgroundImage={() =>
        load.ready &&
        !!cover && (
          <Picture
            source={{ uri: getWholeUrl(cover) }}
            resizeMode="cover"
            contentPosition="top center"
            style={StyleSheet.absoluteFill}
          />
        )
      }
      load={load}
      firebaseScreen={FIREBASE_SCREEN_LESSON_DETAIL}
    >
      {lesson && (
        <>
          <MathLessonIntroCard lesson={lesson} />
          <MathTestButtonGroup courseId={courseId} lessonId={lessonId} isUnit={!!lesson.review} />
        </>
      )}
    </BasePage>
  )
}
