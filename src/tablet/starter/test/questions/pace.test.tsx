/*
 * Plays question pages through in simulated time and checks when sounds start, when a page reports
 * its end and with how many stars. The mocked player writes each start into `mockHeard`, `wait`
 * moves the clock, and `ask` draws a page with the shared `inputs`, whose mock functions collect
 * the results. Clock, list and functions are shared by the tests, so they are reset before each
 * one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { TestQuestionType } from '@/core/constants/tests'
import type { StarterQuestion, StarterTemplateInputs } from '../types'
import { MultiSelectionPage } from './MultiSelectionPage'
import { PartPage } from './PartPage'
import { SceneSelectionPage } from './SceneSelectionPage'
import { WordPage } from './WordPage'

/** What has been heard, and when. Every sound lasts a second, unless it hangs on the line. */
const mockHeard: [path: string, time: number][] = []
jest.mock('@/core/sound/AudioPlayer', () => ({
  AudioPlayer: class {
    end?: (isFinished: boolean) => void
    play(path: string, _: unknown, onEnd?: (isFinished: boolean) => void) {
      mockHeard.push([path, Date.now()])
      this.end = onEnd
      // By then this sound may have been stopped or another one started; the comparison keeps an
      // old timer from ending the new sound.
      if (path !== 'hangs') setTimeout(() => this.end === onEnd && this.stop(true), 1000)
    }
    stop(isFinished = false) {
      const { end } = this
      this.end = undefined
      end?.(isFinished)
    }
    pause() {}
    resume() {}
    destroy() {
      this.stop()
    }
    /**
     * The place never moves on, so `useSoundCue` takes a sound that outlasts `longestSilence` for
     * one that hangs, and destroys it.
     */
    getCurrentTime = async () => 0
  },
}))
// The second page of a row: a browser takes no notice of how far the row has moved.
jest.mock('@/core/utils/scenes', () => ({
  ...jest.requireActual('@/core/utils/scenes'),
  getViewPosition: async () => ({ pageX: 1112, pageY: 0, width: 100, height: 100 }),
}))
jest.mock('../starterTestSounds', () => ({ correctSound: jest.fn(), incorrectSound: jest.fn() }))

beforeEach(() => {
  // The clock starts at 0, so the times in `mockHeard` are milliseconds since the test began.
  jest.useFakeTimers({ now: 0 })
  jest.clearAllMocks()
  mockHeard.length = 0
})
afterEach(() => jest.useRealTimers())

/** In small steps: what is drawn meanwhile starts what follows. */
const wait = async (time: number) => {
  // Time passes in whole steps of 50 ms, so other values are rounded up: 120 would pass 150.
  for (let passed = 0; passed < time; passed += 50) await act(async () => jest.advanceTimersByTime(50))
}
const countWord = (word: string) => mockHeard.filter(([path]) => path === word).length

const inputs = {
  questionIndex: 0,
  isCurrentQuestion: true,
  isPause: false,
  goNextQuestion: jest.fn(),
  onQuestionFinish: jest.fn(),
  onSaveTest: jest.fn(),
  onTestPause: jest.fn(),
}
/**
 * `pause` draws the same template again with an equal question, so its state lives on and only
 * `isPause` changes.
 */
const ask = (Template: (inputs: StarterTemplateInputs) => React.ReactNode, question: Partial<StarterQuestion>) => {
  const view = (isPause = false) => (
    <Template {...inputs} isPause={isPause} question={{ id: 7, type: TestQuestionType.Part, ...question }} />
  )
  const { rerender } = render(view())
  return { pause: (isPause: boolean) => rerender(view(isPause)) }
}

// In the first row 200, 1000 of sound and 1000 of rest make 2200, and 1000 and 1500 more make
// 4700. In the last, 500 + 5000 + 1000 + 5000 + 1500 make 13000, each 5000 being `longestSilence`.
test.each([
  ['is heard twice, and leads on after 4.7 seconds', 'duck.mp3', [200, 2200], 4700],
  ['that has no sound keeps nobody', '', [], 3000],
  ['whose sound hangs on the line keeps nobody for long', 'hangs', [200], 13_000],
])('a word %s', async (_, soundUri, times, end) => {
  ask(WordPage, { statement: 'duck', soundUri })
  await wait(end - 100)
  expect(inputs.goNextQuestion).not.toHaveBeenCalled()
  await wait(200)
  expect(inputs.goNextQuestion.mock.calls).toEqual([[{ testId: 7, starCount: 3 }]])
  expect(mockHeard.map(([, time]) => time)).toEqual(times)
})

test('a word that is touched near the end is heard out before the next one comes', async () => {
  ask(WordPage, { statement: 'duck', soundUri: 'duck.mp3' })
  await wait(4500)
  // The touch at 4500 replaces the rest that would end at 4700: the sound ends at 5500, and 1500
  // later, at 7000, the page leads on.
  fireEvent.click(screen.getByRole('button'))
  await wait(2400)
  expect(inputs.goNextQuestion).not.toHaveBeenCalled()
  await wait(200)
  expect(inputs.goNextQuestion).toHaveBeenCalledTimes(1)
})

test('things are asked for one by one; a pause holds the reminder, and the worst thing counts', async () => {
  const option = (id: number, word: string) => ({
    id,
    word,
    soundUri: word,
    correct: false,
    areas: [{ x: id, y: 0, width: 9, height: 9 }],
  })
  const { pause } = ask(PartPage, { soundUri: 'intro', options: [option(1, 'ball'), option(2, 'cat')] })
  const touch = (name: string) => fireEvent.click(screen.getByRole('button', { name }))
  touch('ball')
  // Half a second, the instruction, and a second to think.
  await wait(2500)
  expect(mockHeard).toEqual([
    ['intro', 500],
    ['ball', 2500],
  ])

  // Heard to its end, it comes again after ten seconds. Four have passed when the pause begins.
  await wait(5000)
  pause(true)
  await wait(60_000)
  pause(false)
  // Six of the ten seconds are left, so 5.9 are too few and 6.1 are enough.
  await wait(5900)
  expect(countWord('ball')).toBe(1)
  await wait(200)
  expect(countWord('ball')).toBe(2)

  // Two wrong touches while the ball is asked for. The `cat` straight after the ball comes too
  // early to find the cat, which is asked for later.
  touch('cat')
  await wait(500)
  touch('cat')
  touch('ball')
  touch('cat')
  await wait(2100)
  expect(countWord('cat')).toBe(1)
  touch('cat')
  await wait(1900)
  expect(inputs.onQuestionFinish).not.toHaveBeenCalled()
  await wait(200)
  expect(inputs.onQuestionFinish.mock.calls).toEqual([[{ testId: 7, starCount: 1 }]])
})

test('a question whose instruction hangs on the line opens after some seconds, not counting a pause', async () => {
  const ball = { id: 1, word: 'ball', soundUri: 'ball', correct: false, areas: [{ x: 0, y: 0, width: 9, height: 9 }] }
  const { pause } = ask(PartPage, { soundUri: 'hangs', options: [ball] })
  await wait(2500)
  pause(true)
  await wait(60_000)
  pause(false)
  // 2500 before the pause and 2900 after it make 5400, short of the 500 of delay and 5000 of
  // silence; 200 more go past them.
  await wait(2900)
  expect(countWord('ball')).toBe(0)
  await wait(200)
  expect(countWord('ball')).toBe(1)
})

const duck = (id: number, word: string) => ({
  id,
  word,
  soundUri: word,
  logoUri: 'duck',
  correct: false,
  point: { x: 100 * id, y: 0 },
  away: { x: 0, y: 90 },
})
const ducks = [duck(1, 'one'), duck(2, 'two')]

test.each([
  ['asked for in their order, with a wrong one on the way', {}, ['two', 'one', 'one', 'two'], 2],
  ['touched in any order', { optionPlaySequence: 'random' }, ['two', 'two', 'one'], 3],
  // Of two animations of the scene, one has got lost.
  ['leaving a scene that plays along', { lottieUri: 'pond.json', lottiePoint: { x: 0, y: 0 } }, ['one', 'two'], 3],
])('objects %s', async (_, question, touches, starCount) => {
  ask(SceneSelectionPage, { optionMoveMode: 'straight', options: ducks, ...question })
  await wait(600)
  for (const name of touches) {
    expect(inputs.onQuestionFinish).not.toHaveBeenCalled()
    const object = screen.queryAllByRole('button', { name })[0]
    // An object that was found may be gone from the page, and then there is nothing to touch.
    if (object) fireEvent.click(object)
    await wait(1000)
  }
  expect(inputs.onQuestionFinish.mock.calls).toEqual([[{ testId: 7, starCount }]])
})

test('what is asked for is heard at once, though the last word is not over yet', async () => {
  ask(SceneSelectionPage, { optionMoveMode: 'straight', options: ducks })
  await wait(2000)
  fireEvent.click(screen.getAllByRole('button', { name: 'one' })[0]!)
  // This is shorter than the second a sound lasts, so a word begun by the touch is still being
  // heard.
  await wait(950)
  expect(countWord('two')).toBe(1)
})

test('what is chosen flies over its own page, and the next thing is asked for', async () => {
  const option = (id: number, word: string) => ({ id, word, soundUri: word, logoUri: word, correct: true })
  ask(MultiSelectionPage, { optionScale: 1, options: [option(1, 'apple'), option(2, 'egg')] })
  await wait(600)
  await act(async () => fireEvent.keyDown(screen.getAllByRole('button', { name: 'apple' })[0]!, { key: 'Enter' }))
  // Every view measures at 1112, so the flight begins at 0 when it is counted from its page, not
  // from the window.
  expect(screen.getByTestId('flight').style.left).toBe('0px')
  await wait(1000)
  expect(screen.queryByTestId('flight')).toBeNull()
  expect(countWord('egg')).toBe(1)
})
