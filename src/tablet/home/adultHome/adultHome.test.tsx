/*
 * Checks which tabs the adult tab bar shows and where they lead, for a visitor, a learner with
 * courses and a learner without a level. Profile and courses go through the real models, fed by
 * canned answers, so the tests cover the way from response to tab.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { tokenModel } from '@/core/account/tokenModel'
import { CourseSeriesId } from '@/core/constants/courses'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userModel } from '@/core/models/userModel'
import { setLanguage } from '@/i18n'
import { navigation } from '@/testing/navigation'
import { answerWith } from '@/testing/school'
import { AdultEnglishTabBar } from './AdultEnglishTabBar'

beforeAll(() => setLanguage('en'))
beforeEach(() => navigation.navigate.mockClear())

/**
 * The order counts: the answers must be in place before the models ask for them, and both loads
 * must finish before the bar is rendered.
 */
const open = async (profile: object, courses: object[]) => {
  answerWith({ '/s/user': { body: profile }, '/s/progress/courses': { body: courses } })
  tokenModel.sync({ access_token: 'a', refresh_token: 'r', expires_in: 0 })
  await userModel.getUserInfo()
  await userCourseListModel.getCourseList(false)
  render(<AdultEnglishTabBar />)
}
const getTabs = () => screen.getAllByRole('button').map(({ textContent }) => textContent)
const press = (name: string) => {
  fireEvent.click(screen.getByText(name))
  // Gives the arguments of the latest navigation, which are the page and its parameters.
  return navigation.navigate.mock.lastCall
}

const { Base, AdvancedEnglish } = CourseSeriesId
const always = ['Timetable', 'Lesson Credits', 'Following Teachers']

test('a visitor finds three sections, each behind the login', () => {
  tokenModel.clear()
  render(<AdultEnglishTabBar />)
  expect(getTabs()).toEqual(always)
  expect(press('Timetable')).toEqual(['LoginPage'])
})

test('courses show to those who have them, lessons alone with a teacher to those who take them', async () => {
  // Course 422 is enabled but not published: enough for its tab to show, yet the page opens
  // without a course id. Of the two Base courses, the active one is opened.
  const courses = [
    { id: 1, seriesId: Base, level: 1, published: true, enabled: true, active: true },
    { id: 2, seriesId: Base, level: 2, published: true, enabled: true, active: false },
    { id: 422, seriesId: AdvancedEnglish, level: 1, published: false, enabled: true, active: true },
  ]
  // With `oneOnOne` false, General 1v1 is missing although Base is enabled. Advanced 1v1 stays, as
  // it depends on its series only.
  await open({ id: 1, level: 3, oneOnOne: false }, courses)
  expect(getTabs()).toEqual(['General', 'Advanced 1v1', ...always])
  expect(press('General')).toEqual(['AdultEnglishCourseDetailPage', { courseId: 1, seriesId: Base, roomType: 2 }])
  const unpublished = { courseId: undefined, seriesId: AdvancedEnglish, roomType: 20 }
  expect(press('Advanced 1v1')).toEqual(['AdultEnglishCourseDetailPage', unpublished])
})

test('whoever has no level yet is asked for it first', async () => {
  // The tabs do not depend on the level; only the press does, and it leads to the survey.
  await open({ id: 1, level: 0, oneOnOne: true }, [{ id: 1, seriesId: Base, enabled: true }])
  expect(getTabs()).toEqual(['General', 'General 1v1', ...always])
  const survey = { seriesId: Base, roomType: 20, isAdultStyle: true }
  expect(press('General 1v1')).toEqual(['PlacementSurveyPage', survey])
})
