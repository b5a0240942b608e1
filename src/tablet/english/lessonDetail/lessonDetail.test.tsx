/*
 * Checks the parts of the lesson page against school answers and sounds made up here: the way into
 * a class, the page's colour, the cutting of sentences and stories, the order of spoken sentences,
 * and the matching of recordings to reviews. The tests with school data first set the answers,
 * then let the models fetch, and only then render or compare. The sound player is replaced by one
 * whose sounds end when a test says so.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { CourseId, CourseSeriesId } from '@/core/constants/courses'
import { appointmentModel } from '@/core/models/appointmentModel'
import type { LessonInfo } from '@/core/models/lessonModel'
import { lessonRecordModel } from '@/core/models/lessonRecordModel'
import { userModel } from '@/core/models/userModel'
import { STORAGE_SENTENCES_GUIDE, storage } from '@/core/storage'
import { setCountryByStorage, setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { CoverInfo } from './CoverInfo'
import { getPageColor } from './lessonLook'
import { SentenceTab } from './SentenceTab'
import { cutStory } from './StoryTab'
import { splitByWord } from './WordRow'

// Sounds that last until a test ends them.
const mockHeard: string[] = []
/**
 * It does nothing at first, so that the very first play has something to call.
 */
let mockEnd = (_isFinished: boolean) => {}
// Jest lifts this call above the imports and lets its factory use only outer variables whose names
// begin with mock. Both are touched only inside play, by which time they have their values.
jest.mock('@/core/sound/audioDownloadPlayer', () => ({
  audioDownloadPlayer: {
    play: (uri: string, onEnd: (isFinished: boolean) => void, onStart: () => void) => {
      // The sound before is ended as unfinished while mockEnd still belongs to it; after the
      // assignment below its callback would be lost.
      mockEnd(false)
      mockHeard.push(uri)
      mockEnd = onEnd
      onStart()
    },
  },
}))

beforeAll(() => setLanguage('cn'))

const { Base, Phonics } = CourseSeriesId
const course = { id: CourseId.BaseLevel4, seriesId: Base, level: 4 }
const lesson: LessonInfo = { id: 9, name: '7', descriptionCN: '学会买苹果', chapter: { id: 1, course } }

// Entry opens 600 seconds before the start by the school's clock. With the device 60 seconds
// ahead, a start 540 seconds away on the device is 600 away for the school and may be entered,
// while 541 makes 601 and may not. The undefined of the last row stands for no button at all.
test.each([
  ['in 601 seconds', 601, 2, 0, false],
  ['in 600 seconds', 600, 2, 0, true],
  ['in 600 seconds by the clock of the school', 540, 2, 60, true],
  ['in 601 seconds by the clock of the school', 541, 2, 60, false],
  ['in a class room of the town', 60, 15, 0, undefined],
])('a class that begins %s', async (_, seconds, roomTypeId, clockAhead, mayEnter) => {
  const now = 1_772_733_600
  // The school counts in seconds and the fake clock in milliseconds.
  jest.useFakeTimers({ now: now * 1000 })
  const booked = { id: 1, beginAt: now + seconds, lesson: { id: 9 }, roomTypeV2: { id: roomTypeId }, course }
  answerWith({
    '/s/user': { body: { id: 1, timestamp: now - clockAhead } },
    '/s/graphql': { body: { data: { incomingAppointments: [booked] } } },
  })
  await userModel.getUserInfo()
  await appointmentModel.getAppointment()
  const { container } = render(<CoverInfo lesson={lesson} tips={[]} />)
  await act(async () => void fireEvent.load(container.querySelector('img')!))
  expect(screen.getByText('学会买苹果')).toBeTruthy()
  const entry = screen.queryByRole('button', { name: '进教室' })
  // Without a button entry is null and the whole expression stays null. As toBe tells null from
  // undefined, the table's undefined is turned into null as well.
  expect(entry && !entry.hasAttribute('disabled') && entry.getAttribute('aria-disabled') !== 'true').toBe(mayEnter ?? null)
})
// The fake clock would otherwise stay on for the tests that follow.
afterEach(() => jest.useRealTimers())

test('a cover that does not load leaves the way into the class', async () => {
  const { container } = render(<CoverInfo lesson={{ ...lesson, coverUri: '/gone.png' }} tips={[]} />)
  await act(async () => void fireEvent.error(container.querySelector('img')!))
  // The image is looked up again, so that the load reaches whichever one stands there after the
  // error.
  await act(async () => void fireEvent.load(container.querySelector('img')!))
  expect(screen.getByText('Lesson 7')).toBeTruthy()
  expect(screen.getByText('学会买苹果')).toBeTruthy()
})

// A theme colour counts only along with a cover from the school. In TR a lesson with an English
// name gets a drawn cover, so its theme colour is passed over. SightWords belongs to the Phonics
// series here but is not treated as a phonics lesson.
test.each([
  ['CN', {}, '#9BD5F3'],
  ['CN', { themeColor: '#123456' }, '#9BD5F3'],
  ['CN', { themeColor: '#123456', coverUri: '/a.png' }, '#123456'],
  ['TR', { themeColor: '#123456', coverUri: '/a.png', nameEn: 'Apples' }, '#9BD5F3'],
  ['CN', { chapter: { id: 1, course: { ...course, seriesId: Phonics } } }, '#7BA3CA'],
  ['CN', { chapter: { id: 1, course: { ...course, seriesId: Phonics, id: CourseId.SightWords } } }, '#9BD5F3'],
])('in %s, a lesson with %j lies on %s', (country, facts, color) => {
  // The country has to be set first, because getPageColor asks for it on each call.
  setCountryByStorage(country)
  expect(getPageColor({ ...lesson, ...facts })).toBe(color)
})

// Pieces at odd places are the matches, which is why a sentence that begins with the word yields
// an empty piece first. Matching ignores case and keeps the sentence's own spelling. The dot in
// "Mr." is a plain dot, or "Mrs" would match too.
test.each([
  ['Apples are red. I eat an apple.', 'apple', ['', 'Apple', 's are red. I eat an ', 'apple', '.']],
  ['Mr. Mrs', 'Mr.', ['', 'Mr.', ' Mrs']],
  ['No word here', '', ['No word here']],
])('in "%s" the word "%s" is marked', (sentence, word, pieces) => {
  expect(splitByWord(sentence, word)).toEqual(pieces)
})

// Two markers make three pieces, the first one empty. Line breaks next to a marker leave the text
// and become the room flags, and the asterisks are dropped.
test('a story is cut where its pictures go', () => {
  const piece = (text: string, hasRoomAbove = false, hasRoomBelow = false) => ({ text, hasRoomAbove, hasRoomBelow })
  expect(cutStory('[storyTrPic]\n*One day*\n[storyTrPic]The end')).toEqual([
    piece(''),
    piece('One day', true, true),
    piece('The end'),
  ])
})

test('a picture says all sentences in turn, until another one speaks', async () => {
  // Stored before rendering, so the tab finds this guide's key already set.
  await storage.save({ key: STORAGE_SENTENCES_GUIDE, data: true })
  const talk = (...uris: string[]) => ({
    sentences: uris.map((soundUri) => ({ name: 'Ben', sentence: `Say ${soundUri}`, soundUri })),
  })
  render(<SentenceTab lesson={{ ...lesson, dialogs: [talk('a', 'b'), talk('c')] }} />)
  const [first, second] = screen.getAllByRole('button', { name: '点击可播放音频哦' })
  const press = (picture: HTMLElement) => act(async () => void fireEvent.click(picture))
  await press(first!)
  // A second press while "a" is sounding adds nothing; "b" follows only once "a" has ended as
  // finished.
  await press(first!)
  await act(async () => mockEnd(true))
  expect(mockHeard).toEqual(['a', 'b'])
  // Starting "c" ends "b" as unfinished, which stops the first picture's turn. Pressed again, that
  // picture begins anew with "a".
  await press(second!)
  await press(first!)
  expect(mockHeard).toEqual(['a', 'b', 'c', 'a'])
})

test('a recording belongs to the review of its kind of teacher', async () => {
  const record = (teacherType: number, videoIndex: number) => ({ teacherType, videoIndex, lessonId: 9 })
  // There is a review for cn only. The recording of teacher type 0 finds none and is left out,
  // while both of type 1 share review 5.
  answerWith({
    '/s/appointments/reviews': { body: { cn: { id: 5 } } },
    '/s/roomRecords/lessonRooms': { body: { 9: [record(0, 0), record(1, 1), record(1, 2)] } },
  })
  await lessonRecordModel.getLessonRecord(9)
  expect(lessonRecordModel.get()[9]).toEqual([1, 2].map((videoIndex) => ({ id: 5, teacherType: 1, videoIndex })))
})
