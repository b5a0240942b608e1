/*
 * Plays whole visits to a lesson against the real storage: each reads the kept state, applies
 * touches and switch changes in order, saves after every step and collects the hints. Later visits
 * in a test therefore see what earlier ones left behind.
 */
import { storage } from '@/core/storage'
import { getHints, readKeyWords, saveKeyWords, showAll, touchWord } from './keyWords'

// Visits build on one another within a test, so each test has to start with an empty device.
beforeEach(() => localStorage.clear())

const lesson = { id: 7, chapterId: 2, wordIds: [1, 2, 3], isFinished: false }

/** Opens the lesson, does what is asked, and tells what the device keeps of it. */
const visit = async (changes: (number | boolean)[], facts = {}) => {
  let words = await readKeyWords({ ...lesson, ...facts })
  const hints = [getHints(words)]
  // A number touches that word, a boolean sets the switch.
  for (const change of changes) {
    const next = typeof change === 'number' ? touchWord(words, change) : showAll(words, change)
    saveKeyWords(words, next)
    words = next
    hints.push(getHints(words))
  }
  return { ...words, hints }
}
const none = { breathes: false, pointsAtSwitch: false }

test('a new learner is led from the first word to the switch, once', async () => {
  // The first touch brings touches to 1, which points at the switch; the second ends the hint and
  // notes it, so lesson 8 starts without any.
  const { hints } = await visit([1, 2])
  expect(hints).toEqual([{ breathes: true, pointsAtSwitch: false }, { breathes: false, pointsAtSwitch: true }, none])
  expect((await visit([], { id: 8, wordIds: [9] })).hints).toEqual([none])
})

test('open words stay open in the whole unit, and all of them together turn the switch on', async () => {
  await visit([1, 2])
  const again = await visit([])
  expect([again.opened, again.showsAll]).toEqual([[1, 2], false])
  expect((await visit([3])).showsAll).toBe(true)
  expect(await storage.load('vocabularyChapterLesson', '2')).toEqual([7])
})

test('hiding the words closes those of this lesson only', async () => {
  await visit([4, 5], { id: 8, wordIds: [4, 5, 6] })
  // Opened goes from [4, 5] to [4, 5, 1], and hiding takes away 1, 2 and 3, which leaves lesson
  // 8's words.
  const { opened, showsAll } = await visit([1, true, false])
  expect([opened, showsAll]).toEqual([[4, 5], false])
  expect(await storage.load('vocabularyChapterLesson', '2')).toEqual([])
})

test('a finished lesson shows its words and no hints; one without a unit keeps nothing', async () => {
  // Touches in a finished lesson do not use up the hint, so isHintDue is still true after two of
  // them.
  const finished = await visit([1, 2], { isFinished: true })
  expect([finished.showsAll, finished.isHintDue, ...finished.hints]).toEqual([true, true, none, none, none])
  // Should it have to be learned again, its words are still there.
  expect((await visit([])).showsAll).toBe(true)
  const lost = { chapterId: undefined }
  await visit([1, 2, 3], lost)
  expect((await visit([], lost)).opened).toEqual([])
})
