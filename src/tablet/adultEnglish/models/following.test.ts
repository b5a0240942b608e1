import { answerWith } from '@/testing/school'
import { teacherModel } from './tutorModels'

const path = '/s/recommendations/orbix/teachers/7/follow'
const info = { data: { teacher: { id: 7, follow: { following: 10, isFollowed: false } } } }
const followed = { data: { teacher: { id: 7, follow: { following: 11, isFollowed: true } } } }

test.each([
  ['is taken, whatever becomes of the list', { body: {} }, true, { following: 11, isFollowed: true }],
  ['meets the limit', { status: 400, body: { code: 'followed.limit' } }, false, { following: 10, isFollowed: false }],
  ['fails', { status: 500, body: {} }, 'failure', { following: 10, isFollowed: false }],
  ['is taken without an answer', { isLost: true }, true, { following: 11, isFollowed: true }, { body: followed }],
])('a follow that %s', async (_, reply, outcome, follow, next: object = { status: 500 }) => {
  answerWith({ [path]: reply, '/s/graphql': [{ body: info }, next, { status: 500 }] })
  await teacherModel.fetchTeacherInfo(7)
  expect(await teacherModel.followTeacher(7).catch(() => 'failure')).toBe(outcome)
  expect(teacherModel.get()[7]?.follow).toEqual(follow)
})
