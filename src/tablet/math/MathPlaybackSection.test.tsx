/*
 * Checks the recorded classes of a lesson: their names and order, which one a press enters, and
 * how a locked one behaves before and after its time. Records are put straight into the model, a
 * mock of the classroom notes the video index that is entered, and the overlay host is rendered
 * alongside so that the alert can be found on the screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import type { LessonRecord } from '@/core/models/lessonRecordModel'
import { lessonRecordModel } from '@/core/models/lessonRecordModel'
import { setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { OverlayHost } from '../components/overlay'
import { MathPlaybackSection } from './MathPlaybackSection'

const mockEntered: (number | undefined)[] = []
// Jest lifts this call above the imports and lets the factory use outside variables only if their
// names begin with mock. The array is touched when a class is entered, by which time it exists.
jest.mock('../classroom', () => ({
  enterClassroom: ({ videoIndex }: { videoIndex?: number }) => mockEntered.push(videoIndex),
}))

beforeAll(() => setLanguage('en'))
beforeEach(() => {
  mockEntered.length = 0
})

/**
 * Months count from 0, so this is 31 March, noon in local time, in seconds as beginAt has it.
 */
const noon = new Date(2026, 2, 31, 12).getTime() / 1000
const record = (videoIndex: number, facts = {}) =>
  ({ id: 1, lessonId: 9, courseId: 278, videoIndex, teacherType: 1, unlocked: true, beginAt: noon, ...facts }) as LessonRecord
const show = (...records: LessonRecord[]) => {
  lessonRecordModel.setRecords(9, records)
  render(
    <>
      <MathPlaybackSection lessonId={9} />
      <OverlayHost />
    </>,
  )
}
const press = () => act(async () => void fireEvent.click(screen.getAllByRole('button')[0]!))

// Two or three recordings are named as parts, any other number here gets the plain name. For [3,
// 1, 2] the names follow the sorted order and the press enters 1.
test.each([
  [[5], ['智学课']],
  [
    [2, 1],
    ['智学课（上）', '智学课（下）'],
  ],
  [
    [3, 1, 2],
    ['智学课（上）', '智学课（中）', '智学课（下）'],
  ],
  [
    [1, 2, 3, 4],
    ['智学课', '智学课', '智学课', '智学课'],
  ],
])('recordings %p are called %p, the first part first', async (indexes, names) => {
  show(...indexes.map((index) => record(index)))
  expect(screen.getAllByRole('button').map((button) => button.textContent)).toEqual(names)
  await press()
  expect(mockEntered).toEqual([Math.min(...indexes)])
})

test('a locked class says when it opens, and once its time has come asks the school again', async () => {
  jest.useFakeTimers({ now: (noon - 60) * 1000 })
  show(record(1, { unlocked: false }))
  await press()
  expect(screen.getByText('Lesson for 智学课 will be unlocked on 2026年03月31日 12:00')).toBeTruthy()
  expect(mockEntered).toEqual([])

  jest.setSystemTime((noon + 60) * 1000)
  const reviews = '/s/appointments/reviews'
  answerWith({
    [reviews]: [{ status: 500 }, { body: { cn: { id: 1, unlocked: false } } }, { body: { cn: { id: 1, unlocked: true } } }],
  })
  // The presses meet the three answers in turn: a failure, a class still locked, and an open one.
  // Just the third press enters recording 1.
  for (const entered of [[], [], [1]]) {
    await press()
    expect(mockEntered).toEqual(entered)
  }
  jest.useRealTimers()
})
