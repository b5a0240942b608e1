import { IS_DEV, POSTER_CLASS_GUIDE } from '@/core/config'
import { ExerciseType } from '@/core/constants/classroom'
import { COURSE_PAGE_THEME } from '@/core/constants/pageColors'
import { AppId } from '@/core/constants/subjects'
import { ActionType, TASK_VIDEO_TRIGGER_SECONDS } from '@/core/constants/tasks'
import { TestType } from '@/core/constants/tests'
import { deviceBus, TaskEventType } from '@/core/events'
import { appIdModel } from '@/core/models/appIdModel'
import { appointmentModel } from '@/core/models/appointmentModel'
import type { TaskItem } from '@/core/models/studentTasks'
import { taskModel } from '@/core/models/taskModel'
import { formatField } from '@/i18n'
import { canEnterClassroom, enterExercise, testLoader } from '../../classroom'
import { offerLesson } from '../../classroom/tooEarly'
import { VideoPage } from '../../components/videoPage'
import type { Navigation } from '../../routes'

type Params = TaskItem['actionParams']

const getPageColor = ({ appId, courseId }: Params) =>
  appId === AppId.Speech && courseId ? COURSE_PAGE_THEME[courseId] : '#C2D4FF'

const openPage = ({ actionResult, actionParams }: TaskItem, navigation: Navigation) => {
  // Which parameters a page takes goes with its name; the table of tasks has both.
  const navigate = navigation.navigate as (page: string | number, params: object) => void
  if (actionResult === 'TestPageV2') return navigate(actionResult, { ...actionParams, pageColor: getPageColor(actionParams) })
  // Whoever develops the placement tries it for the subject at hand.
  const isTrial = IS_DEV && actionParams.appId !== undefined
  navigate(actionResult, isTrial ? { ...actionParams, appId: appIdModel.get().appId } : actionParams)
}

const playVideo = ({ videoUrl, actionResult }: TaskItem) => {
  const url = videoUrl?.[formatField('url')] ?? videoUrl?.urlOther ?? String(actionResult)
  const triggerEvent = async () => {
    await taskModel.fulfilVideoTask(url, TASK_VIDEO_TRIGGER_SECONDS)
    deviceBus.emit('EVENT_TASK_LIST_UPDATE', TaskEventType.WatchVideo)
  }
  VideoPage.show({
    url,
    poster: POSTER_CLASS_GUIDE,
    triggerTime: TASK_VIDEO_TRIGGER_SECONDS,
    triggerEvent: () => void triggerEvent().catch(() => {}),
  })
}

/** Lessons are numbered through a course, ten to a unit. */
const getUnitIndex = (lessonName: string) => Math.ceil(Number(lessonName) / 10) || 1

const enterClass = ({ roomId }: Params, navigation: Navigation) => {
  const appointment = roomId && appointmentModel.get().find((booked) => booked.roomId === roomId)
  if (!appointment) return
  const { course, lesson } = appointment
  const params = { courseId: course.id, lessonId: lesson.id, seriesId: course.seriesId, unitIndex: getUnitIndex(lesson.name) }
  canEnterClassroom(appointment, () => offerLesson({ openLesson: () => navigation.navigate('LessonDetailPage', params) }))
}

const exerciseTypes: Partial<Record<TestType, ExerciseType>> = {
  [TestType.Preview]: ExerciseType.Preview,
  [TestType.Normal]: ExerciseType.Review,
}
const startExercise = async ({ lessonId, testType }: Params) => {
  if (!lessonId) return
  await testLoader.show(lessonId, testType === TestType.Preview)
  const exerciseType = testType !== undefined && exerciseTypes[testType]
  if (exerciseType) enterExercise({ exerciseType, lessonId })
}

/** Brings the learner to where a task is done. */
export const doTask = (task: TaskItem, navigation: Navigation) => {
  const { actionType, actionParams } = task
  if (actionType === ActionType.Navigation) openPage(task, navigation)
  if (actionType === ActionType.Video) playVideo(task)
  if (actionType === ActionType.EnterClassroom) enterClass(actionParams, navigation)
  // The loader has told the learner why nothing opens.
  if (actionType === ActionType.EnterTest) startExercise(actionParams).catch(() => {})
}
