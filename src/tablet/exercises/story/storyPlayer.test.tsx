import { act, fireEvent, render, screen } from '@testing-library/react'
import { TestComboType } from '@/core/constants/tests'
import type { TestCombo } from '@/core/models/testModel'
import { StoryPlayer } from './StoryPlayer'

// Recordings of ten seconds, played by the test's clock. One with "missing" in its path cannot be played.
const mockHeard: string[] = []
jest.mock('@/platform/playback', () => ({
  loadSound: (path: string, onLoaded: (error?: Error) => void) => {
    let startedAt = 0
    queueMicrotask(() => onLoaded(path.includes('missing') ? new Error('missing') : undefined))
    return {
      play: () => {
        startedAt = Date.now()
        mockHeard.push(path)
      },
      stop: () => {},
      release: () => {},
      getDuration: () => 10,
      getPosition: () => (Date.now() - startedAt) / 1000,
    }
  },
}))
jest.mock('@/platform/shippedSounds', () => ({ findShippedSound: async (name: string) => name }))

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'log').mockImplementation()
  mockHeard.length = 0
})
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

const show = (combo: Partial<TestCombo>, isSwitchCombo = false) => {
  const onStart = jest.fn()
  const story = { id: 1, category: 'listening', tests: [], type: TestComboType.SoundStoryBookCombo, ...combo }
  render(<StoryPlayer combo={story} onStoryProgress={() => {}} isAdultStyle={false} {...{ isSwitchCombo, onStart }} />)
  return onStart
}

test.each([
  [false, 500, 2700],
  [true, 1800, 4000],
])('after a switch: %s, the task is said after %i ms and the story begins after %i', async (isSwitch, intro, story) => {
  show({ storyCards: [{ text: 'One', soundUri: '/one' }, { text: 'Two' }] }, isSwitch)
  await wait(intro - 1)
  expect(mockHeard).toEqual([])
  await wait(1)
  expect(mockHeard).toEqual([expect.stringContaining('audio_test')])
  await wait(story - intro - 1)
  expect(mockHeard).toHaveLength(1)
  await wait(1)
  expect(mockHeard[1]).toBe('/one')
})

test.each([
  ['/song', 9600, 200],
  ['/missing', 2600, 200],
])('the questions about %s are closed after %i ms and open %i ms later', async (soundUri, tooEarly, later) => {
  const onStart = show({ type: TestComboType.AudioCombo, soundUri })
  const press = () => fireEvent.click(screen.getByRole('button', { name: 'startAnswer' }))
  await wait(tooEarly)
  press()
  expect(onStart).not.toHaveBeenCalled()
  await wait(later)
  press()
  expect(onStart).toHaveBeenCalledTimes(1)
  // The next press is no second half of this one.
  await wait(400)
})
