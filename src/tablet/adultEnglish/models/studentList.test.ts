import { range } from 'es-toolkit'
import { answerWith } from '@/testing/school'
import { studentListModel } from './productModels'

test('many students come fifty at a time, and none twice', async () => {
  const students = range(1, 61).map((id) => ({ id }))
  const school = answerWith({ '/s/students/list': [{ body: students.slice(0, 50) }, { body: students.slice(50) }] })
  expect(await studentListModel.getStudentListInBatch([...range(1, 61), 3, 60])).toEqual(students)
  expect(school.asked.map(({ query }) => query.ids?.split(',').length)).toEqual([50, 10])
  expect(studentListModel.get()).toEqual(students)
})
