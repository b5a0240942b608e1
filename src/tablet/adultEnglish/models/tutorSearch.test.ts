import { renderHook } from '@testing-library/react'
import { answerWith } from '@/testing/school'
import { recommendTeacherListModel } from './tutorSearch'

test('every search keeps its own tutors', async () => {
  const find = (id: number) => ({ body: { data: { recommendationTeachersV2: [{ teacher: { id } }] } } })
  const school = answerWith({ '/s/graphql': [find(31), find(32)] })
  await recommendTeacherListModel.getTeacherList({ lessonId: 7 })
  await recommendTeacherListModel.getTeacherList({ lessonId: 7, days: '6,7', roomTypeId: 2 })
  const { result } = renderHook(() => [
    recommendTeacherListModel.useTutors({ lessonId: 7 }),
    recommendTeacherListModel.useTutors({ roomTypeId: 2, days: '6,7', lessonId: 7 }),
  ])
  expect(result.current.map((tutors) => tutors?.map(({ teacher }) => teacher.id))).toEqual([[31], [32]])
  const variables = { lessonId: 7, days: '6,7', roomTypeId: 2, businessEntityId: 3, studentLocationId: 1, chapterId: 0 }
  expect(JSON.parse(school.asked[1]?.query.variables ?? '')).toEqual(variables)
})
