import { act, fireEvent, render, screen } from '@testing-library/react'
import { tokenModel } from '@/core/account/tokenModel'
import { CourseSeriesId } from '@/core/constants/courses'
import { AppId } from '@/core/constants/subjects'
import { appointmentModel } from '@/core/models/appointmentModel'
import { courseListModel } from '@/core/models/courseListModel'
import { enterClassRetryModel } from '@/core/models/enterClassRetryModel'
import { membershipsModel } from '@/core/models/membershipsModel'
import { userModel } from '@/core/models/userModel'
import { STORAGE_CONFIRM_ENTER_CLASSROOM, storage } from '@/core/storage'
import { setCountryByStorage, setLanguage } from '@/i18n'
import { navigation } from '@/testing/navigation'
import { answerWith } from '@/testing/school'
import { lessonPlansModel, recommendPlansModel } from '../../camps/plansModels'
import { OverlayHost } from '../../components/overlay'
import { AppointmentArea } from '.'

const { Base, Art, Reading, DailySpelling } = CourseSeriesId
const now = () => Math.floor(Date.now() / 1000)

/** A class that begins in so many seconds. Camps are known by their series. */
const book = (seriesId: CourseSeriesId, inSeconds = 3000, facts = {}) => ({
  id: seriesId,
  appId: seriesId === Reading || seriesId === DailySpelling ? AppId.Reading : AppId.English,
  beginAt: now() + inSeconds,
  endAt: now() + inSeconds + 1800,
  course: { id: 4, seriesId, name: '英语 L4', nameEn: 'English L4' },
  lesson: { id: 5, name: '12', chapterIndex: 1, chapterName: '大海', books: [] },
  roomTypeV2: { id: 2 },
  ...facts,
})
const plan = (inSeconds: number, isAllow = true) => ({
  isAllow,
  plans: [-9000, inSeconds].map((from) => ({
    beginAt: now() + from,
    endAt: now() + from + 1800,
    lessons: [{ id: 71, name: 'Ten Red Apples', courseId: 302, books: [{ id: 9 }] }],
    trialLessons: [],
  })),
})

type Day = { classes?: object[]; plans?: object; clockAhead?: number; replies?: object }
const open = async ({ classes = [], plans = {}, clockAhead = 0, replies = {} }: Day) => {
  const profile = { id: 1, timestamp: now() - clockAhead, userApps: { [AppId.Reading]: { level: 1 } } }
  const school = answerWith({
    '/s/user': { body: profile },
    '/s/graphql': { body: { data: { incomingAppointments: classes } } },
    '/s/memberships': { body: { serverTime: 1, expiredAt: 2, trialExpiredAt: null, status: 0 } },
    '/s/receptions/v2/plans': { body: plans },
    ...replies,
  })
  tokenModel.sync({ access_token: 'a', refresh_token: 'r', expires_in: 0 })
  await userModel.getUserInfo()
  await membershipsModel.getMembership(AppId.Reading)
  await recommendPlansModel.getTodayPlans(302)
  const area = render(
    <>
      <AppointmentArea />
      <OverlayHost />
    </>,
  )
  await act(async () => void (await appointmentModel.getAppointment()))
  return { ...school, ...area }
}
const rest = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)))
const press = async (name: string, index = 0) => {
  fireEvent.click(screen.getAllByRole('button', { name })[index]!)
  await rest()
}

beforeAll(() => setLanguage('cn'))
beforeEach(() => {
  navigation.navigate.mockClear()
  setCountryByStorage('CN')
})
afterEach(() =>
  act(async () => {
    for (const model of [tokenModel, appointmentModel, recommendPlansModel, lessonPlansModel, enterClassRetryModel]) model.clear()
  }),
)

const [course, readingCamp, spellingCamp, parentsApp] = ['英语 L4', '每日绘本伴读', '英语每日拼读', '使用卓沃家长端']
const englishOnly = 'English L4'
const known = [course, englishOnly, readingCamp, spellingCamp, parentsApp]
test.each([
  ['nothing but the way to book', {}, [parentsApp]],
  ['a class by the only name of its course', { classes: [book(Base, 3000, { course: { nameEn: englishOnly } })] }, [englishOnly]],
  ['a class and a camp', { classes: [book(DailySpelling), book(Base)] }, [course, spellingCamp]],
  ['three kinds', { classes: [book(DailySpelling), book(Reading), book(Base)] }, [course, readingCamp, spellingCamp]],
  ['a recommended camp', { plans: plan(3000) }, [readingCamp]],
  ['no camp that is over today', { plans: plan(-8000) }, [parentsApp]],
  ['no camp that is closed', { plans: plan(3000, false) }, [parentsApp]],
  ['no reading class of another kind', { classes: [{ ...book(Base), appId: AppId.Reading }] }, [parentsApp]],
])('the area shows %s', async (_, day, expected) => {
  const { container } = await open(day)
  const text = container.textContent ?? ''
  expect(known.filter((part) => text.includes(part)).sort((a, b) => text.indexOf(a) - text.indexOf(b))).toEqual(expected)
})

test('on a tablet that is a day behind, a class that begins now is today', async () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(new Date('2026-12-23T12:00').getTime())
  await open({ classes: [book(Base, 86_400)], clockAhead: -86_400 })
  expect(screen.queryByText('今天')).not.toBeNull()
  clock.mockRestore()
})

test('what was shown stays when a reload fails; a visitor is shown the way in', async () => {
  setCountryByStorage('KR')
  await open({ replies: { '/s/graphql': [{ body: { data: { incomingAppointments: [] } } }, { isLost: true }] } })
  expect(screen.queryByText('约课为空')).not.toBeNull()
  await act(() => appointmentModel.getAppointment().catch(() => {}) as Promise<void>)
  expect(screen.queryByText('约课为空')).not.toBeNull()
  await act(async () => tokenModel.clear())
  fireEvent.click(screen.getByText('点击登录查看更多信息哦'))
  expect(navigation.navigate).toHaveBeenCalledWith('LoginPage')
})

const lessonPage = ['LessonDetailPage', { courseId: 4, lessonId: 5, unitIndex: 2, seriesId: Base }]
const spellingPage = ['LessonDetailPage', { courseId: 4, lessonId: 5 }]
const piano = { appId: AppId.Piano }
test.each([
  ['a class 10 minutes before', { classes: [book(Base, 599)] }, undefined],
  ['a class 11 minutes before', { classes: [book(Base, 660)] }, ['上课前10分钟', '课程详情', lessonPage]],
  ['a piano class 11 minutes before', { classes: [book(Base, 660, piano)] }, ['上课前10分钟', '我知道啦']],
  ['a class 11 minutes before, on a tablet 5 minutes slow', { classes: [book(Base, 660)], clockAhead: -300 }, undefined],
  ['a booked camp 5 minutes before', { classes: [book(DailySpelling, 299)] }, undefined],
  ['a booked camp 6 minutes before', { classes: [book(DailySpelling, 360)] }, ['上课前5分钟', '课程详情', spellingPage]],
])('at the door of %s', async (_, day, refusal) => {
  await open(day)
  await press('进教室')
  expect(enterClassRetryModel.get().visible).toBe(!refusal)
  if (!refusal) return
  const [text, offer, page] = refusal as [string, string, unknown[]?]
  expect(screen.getByRole('alertdialog').textContent).toContain(text)
  await press(offer)
  expect(navigation.navigate.mock.calls).toEqual(page ? [page] : [])
})

test('a recommended camp class is booked at the door, after one question a day', async () => {
  const path = '/s/receptions/v2/appointments'
  const isOver = { status: 400, body: { code: 'reception.progress.student.schedule.exceed.limit.exception' } }
  const { asked, count } = await open({ plans: plan(240), replies: { [path]: [isOver, { body: {} }] } })
  await press('进教室')
  fireEvent.click(screen.getByRole('checkbox'))
  await press('取消')
  expect(count(path)).toBe(0)

  await press('进教室')
  expect(asked.filter((request) => request.path === path).map(({ body }) => body)).toEqual([{ courseId: 302, lessonId: 71 }])
  expect(count('/s/receptions/v2/plans')).toBe(2)
  expect(enterClassRetryModel.get().visible).toBe(false)

  const classes = [book(Art, 100), book(DailySpelling, 100), book(Reading, 240)]
  const list = { body: { data: { incomingAppointments: classes } } }
  const { count: countAnew } = answerWith({ [path]: { body: {} }, '/s/graphql': [{ isLost: true }, list] })
  await press('进教室')
  // It is booked, though the line breaks before the door opens.
  await press('刷新重试')
  expect(countAnew(path)).toBe(1)
  expect(enterClassRetryModel.get()).toEqual({ visible: true, appointmentId: Reading })
  await storage.remove(STORAGE_CONFIRM_ENTER_CLASSROOM)
})

test('when the classes that the school has named are over, the daily reading stays with the next ones', async () => {
  const courses = { body: [{ id: 302, seriesId: Reading, level: 1 }] }
  const plans = [-8000, 3000].map((from) => ({ body: plan(from) }))
  await open({ replies: { '/courses': courses, '/s/receptions/v2/plans': plans } })
  expect(screen.queryByText(readingCamp)).toBeNull()
  await act(async () => void (await courseListModel.getCourseList()))
  expect(await screen.findByText(readingCamp)).not.toBeNull()
})
