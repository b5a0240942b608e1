/*
 * Checks the models that hold what belongs to a learner, and the course catalogue beside them,
 * against prepared replies of the school. The models live as long as the file runs, so state
 * passes from one test to the next unless something clears it; the logout test builds on that.
 */
import { answerWith } from '@/testing/school'
import { passportModel } from '../account/passportModel'
import { AppId, BusinessType } from '../constants/subjects'
import { coinModel } from './coinModel'
import { courseListModel } from './courseListModel'
import { membershipsModel } from './membershipsModel'
import { taskModel } from './taskModel'
import { userModel } from './userModel'

const now = new Date('2026-03-05T18:30:00').getTime() / 1000

beforeAll(() => jest.spyOn(console, 'log').mockImplementation(() => {}))

// The server's clock stands at 100, so 200 is still to come and 50 is past. An expiry of 200 with
// a trial until 150 reaches beyond the trial and counts as formal too; with 200 for both, it is a
// trial alone.
test.each([
  // expiredAt, trialExpiredAt, status, then what holds
  [200, 200, 0, ['isVip', 'isTrialVip']],
  [200, null, 0, ['isVip', 'isFormalVip']],
  [200, 150, 0, ['isVip', 'isFormalVip', 'isTrialVip']],
  [200, null, 1, ['isVipFrozen']],
  [50, 50, 0, []],
  [null, null, 0, ['isNewUser']],
])('a membership until %s, on trial until %s, of status %i', async (expiredAt, trialExpiredAt, status, holding) => {
  answerWith({ '/s/memberships': { body: { serverTime: 100, expiredAt, trialExpiredAt, status } } })
  await membershipsModel.getMembership(AppId.Reading)
  const questions = ['isVip', 'isFormalVip', 'isTrialVip', 'isVipFrozen', 'isNewUser'] as const
  expect(questions.filter((question) => membershipsModel[question](AppId.Reading))).toEqual(holding)
  // Nothing was asked about Piano, and an unknown membership answers no to all five, even to being
  // new.
  expect(questions.filter((question) => membershipsModel[question](AppId.Piano))).toEqual([])
})

test('one subject keeps its courses while another loads its own', async () => {
  answerWith({ '/courses': [{ body: [{ id: 4 }] }, { body: [{ id: 276 }] }] })
  await courseListModel.getCourseList()
  await courseListModel.getCourseList(true, BusinessType.Math)
  expect([courseListModel.getCourses(), courseListModel.getCourses(BusinessType.Math)]).toMatchObject([
    [{ id: 4 }],
    [{ id: 276 }],
  ])
})

test('whoever logs out leaves nothing behind, even when the school cannot be reached; the catalogue stays', async () => {
  answerWith({
    '/courses': { body: [{ id: 4 }] },
    '/s/zcoins/conis': { body: { totalLeft: 80 } },
    '/s/tasks/studentTasks': { body: { result: [] } },
  })
  // `false` turns the throttle off, so the catalogue is asked for again although the test before
  // has just loaded it.
  await Promise.all([courseListModel.getCourseList(false), coinModel.getCoins(), taskModel.getList()])
  // No reply is prepared for logging out. The failure is swallowed here, since what counts is that
  // the models are emptied all the same.
  await passportModel.logout().catch(() => {})
  expect(coinModel.get()).toEqual({})
  // The memberships were loaded by the table of tests above, so an empty state shows that they
  // were cleared.
  expect(membershipsModel.get()).toEqual({})
  expect(courseListModel.getCourses()).toMatchObject([{ id: 4 }])
})

test('a profile from the last reply keeps the difference between the clocks', async () => {
  jest.useFakeTimers({ now: now * 1000 })
  answerWith({ '/s/user': { body: { id: 1, timestamp: now - 90 } } })
  await userModel.getUserInfo(true)
  jest.setSystemTime((now + 60) * 1000)
  await userModel.getUserInfo(true)
  // The first reply was 90 seconds behind the clock. Working the difference out again from that
  // same reply a minute later would give 150.
  expect(userModel.get().timestampDiff).toBe(90)
  jest.useRealTimers()
})

// A name is sent to the same path as the profile, so its reply stands between the two profiles; a
// picture has a path of its own.
test.each([
  ['a new name', () => userModel.updateInfo({ nickname: 'Momo' }), { body: {} }],
  ['a new name that nobody heard to have arrived', () => userModel.updateInfo({ nickname: 'Momo' }), { isLost: true }],
  ['a new picture', () => userModel.updateAvatar('/small.png', '/large.png'), undefined],
])('after %s the profile is not taken from an older reply', async (_, change, reply) => {
  userModel.clear()
  const profiles = [{ nickname: 'Mo' }, { nickname: 'Momo' }].map((body) => ({ body }))
  answerWith({ '/s/user': reply ? [profiles[0]!, reply, profiles[1]!] : profiles, '/s/user/avatar': { body: {} } })
  await userModel.getUserInfo(true)
  await change().catch(() => {})
  // The throttle is on, so the old profile with Mo would come back here if the change had not made
  // the kept reply void.
  await userModel.getUserInfo(true)
  expect(userModel.get().nickname).toBe('Momo')
})
