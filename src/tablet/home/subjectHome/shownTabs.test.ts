import { CourseSeriesId } from '@/core/constants/courses'
import { AppId } from '@/core/constants/subjects'
import type { UserCourse } from '@/core/models/userCourseListModel'
import type { UserProfile } from '@/core/models/userModel'
import { setCountryByStorage } from '@/i18n'
import { getShownTabs } from './shownTabs'
import { getTabItems } from './tabs'

const course = (seriesId: CourseSeriesId, level: number, more: Partial<UserCourse> = {}) =>
  ({ seriesId, level, name: `L${level}`, published: true, enabled: true, active: false, ...more }) as UserCourse

const { English, Art, Speech, Speculative } = AppId
const { Reach, Starter, AdvancedEnglish, MathK12 } = CourseSeriesId

const getTitles = (appId: AppId, profile: Partial<UserProfile>, courses: UserCourse[]) =>
  getShownTabs(getTabItems(appId, true), { profile, courses, appId }).map(({ name, abbreviation, tail }) =>
    [abbreviation ?? name.split(':')[1], tail].filter(Boolean).join(' '),
  )
const at = (appId: AppId, level: number) => ({ level, userApps: { [appId]: { level, vip: 0 } } })

beforeEach(() => setCountryByStorage('CN'))

test.each([
  ['the starter course has a letter', English, { level: -1 }, [], 'majorCourse S'],
  ['a course that is not open hides', English, at(English, 2), [course(Reach, 2, { enabled: false })], undefined],
  ['the course of the own level counts', English, at(English, 2), [course(Reach, 2), course(Reach, 5)], 'reachCourse L2'],
  ['without one the current course does', English, at(English, 4), [course(Reach, 1), course(Reach, 2)], 'reachCourse L2'],
  [
    'the starter course that is studied',
    English,
    {},
    [course(Starter, 1, { active: true }), course(Starter, 2)],
    'starterCourse L1',
  ],
  ['an advanced course shows while it is studied', English, {}, [course(AdvancedEnglish, 1)], undefined],
  ['', English, {}, [course(AdvancedEnglish, 1, { active: true, published: false })], 'advancedEnglish'],
  ['an abbreviation replaces the title', AppId.Math, at(AppId.Math, 1), [course(MathK12, 1, { abbreviation: 'G1' })], 'G1'],
  ['three subjects show before a course is open', AppId.Math, {}, [], 'course'],
  ['', Speech, {}, [], 'course'],
  ['', Speculative, {}, [], 'course'],
  ['a painter is no further than the course', Art, at(Art, 5), [course(CourseSeriesId.Art, 3)], 'course L3'],
  ['', Art, at(Art, 2), [course(CourseSeriesId.Art, 3)], 'course L2'],
])('%s %i', (_, appId, profile, courses, title) => {
  const titles = getTitles(appId, profile, courses)
  const plain = ['majorCourse', 'tabName', 'title', 'minorCourse', 'imageGallery']
  if (title) expect(titles).toContain(title)
  else expect(titles.filter((shown) => !plain.includes(shown.split(' ')[0]!))).toEqual([])
})

test.each([
  ['CN', 8],
  ['HK', 8],
  ['TR', 4],
  ['OTHERS', 4],
  ['KR', 3],
])('English in %s has %i sections', (country, count) => {
  setCountryByStorage(country)
  expect(getTabItems(English, true)).toHaveLength(count)
  expect(getTabItems(English, false)).toHaveLength(2)
})
