import { AppId } from '@/core/constants/subjects'
import { ArtTaskId, MathK12TaskId, SpeculativeTaskId, SpeechTaskId, TaskId } from '@/core/constants/tasks'
import { TestType } from '@/core/constants/tests'
import { appointmentModel } from '@/core/models/appointmentModel'
import { formatStudentTasks, type StudentTask } from '@/core/models/studentTasks'
import { setCountryByStorage, setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { canEnterClassroom, enterExercise, testLoader } from '../../classroom'
import { Alert } from '../../components/alert'
import type { Navigation } from '../../routes'
import { doTask } from './doTask'

jest.mock('../../classroom', () => ({
  canEnterClassroom: jest.fn(),
  enterExercise: jest.fn(),
  testLoader: { show: jest.fn(async () => [{}]) },
}))

const navigate = jest.fn()
const run = async (taskId: number, params: StudentTask['params'], appId = AppId.English) => {
  const record = { id: 1, taskId, task: { maxBonus: 0 }, params, appId } as StudentTask
  doTask(formatStudentTasks([record])[0]!, { navigate } as unknown as Navigation)
  await new Promise((resolve) => setTimeout(resolve))
}

beforeAll(() => setLanguage('cn'))
beforeEach(() => {
  jest.clearAllMocks()
  setCountryByStorage('CN')
})

test.each([
  [TaskId.UniteTest, { lessonId: 5 }, 'TestPage', { testType: TestType.Unit, lessonId: 5 }],
  [SpeculativeTaskId.Practice, { courseId: 286 }, 'TestPageV2', { pageColor: '#C2D4FF', courseId: 286 }],
  [SpeechTaskId.Practice, { courseId: 242 }, 'TestPageV2', { pageColor: '#98D46C' }],
  [SpeechTaskId.Practice, { courseId: 9999 }, 'TestPageV2', { pageColor: undefined }],
  [ArtTaskId.Comments, { roomId: 8 }, 'LessonDetailPage', { defaultTabKey: 2, creationStatusData: expect.anything() }],
])('task %i with %o opens %s', async (taskId, params, page, expected) => {
  await run(taskId, params)
  expect(navigate.mock.calls).toEqual([[page, expect.objectContaining(expected)]])
})

test.each([
  [MathK12TaskId.Preview, true, 'pre'],
  [MathK12TaskId.Practice, false, 'after'],
])('math task %i starts its exercise once there is one', async (taskId, isPreview, exerciseType) => {
  await run(taskId, { lessonId: 43 })
  expect(testLoader.show).toHaveBeenCalledWith(43, isPreview)
  expect(enterExercise).toHaveBeenCalledWith({ exerciseType, lessonId: 43 })

  jest.mocked(testLoader.show).mockRejectedValueOnce(undefined)
  await run(taskId, { lessonId: 44 })
  await run(taskId, {})
  expect(enterExercise).toHaveBeenCalledTimes(1)
})

test.each([
  ['23', 3],
  ['10', 1],
  ['11', 2],
  ['会飞的鱼', 1],
])('whoever comes too early for lesson %s is shown unit %i', async (name, unitIndex) => {
  const booked = { id: 1, roomId: 8, beginAt: 0, lesson: { id: 5, name }, course: { id: 4, seriesId: 1 } }
  answerWith({ '/s/graphql': { body: { data: { incomingAppointments: [booked] } } } })
  await appointmentModel.getAppointment()
  await run(TaskId.HaveClassOnTime, { roomId: 9 })
  expect(canEnterClassroom).not.toHaveBeenCalled()

  jest.mocked(canEnterClassroom).mockImplementationOnce((_, onTooEarly) => onTooEarly?.())
  const alert = jest.spyOn(Alert, 'show').mockImplementation()
  await run(TaskId.HaveClassOnTime, { roomId: 8 })
  const { content, buttons } = alert.mock.lastCall![0]
  expect(content).toContain('10分钟')
  buttons?.[1]?.onPress?.()
  expect(navigate).toHaveBeenCalledWith('LessonDetailPage', { courseId: 4, lessonId: 5, seriesId: 1, unitIndex })
})
