import { act, render } from '@testing-library/react'
import { eventEmitter } from '@/core/events'
import { SentenceAudioController } from './SentenceAudioController'

// What is read, and how its reading is told to go on.
const mockReadings: { path: string; from?: number; until?: number; onTime(time: number): void; onEnd(isRead: boolean): void }[] =
  []
const mockStop = jest.fn()
jest.mock('@/core/sound/readAloud', () => ({
  readAloud: (path: string, reading: object) => {
    mockReadings.push({ path, ...reading } as (typeof mockReadings)[0])
    return mockStop
  },
}))
jest.mock('@/core/models/bookFiles', () => ({ getReachFilePath: (address: string) => address }))

const sounds = [
  { soundUri: 'a', spans: [[0, 1] as [number, number], [1, 2] as [number, number]] },
  { soundUri: 'b', spans: [] },
]
const heard = jest.fn()
eventEmitter.on('EVENT_REACH_SENTENCE_HIGHLIGHT', heard)
const touch = (soundUri: string, ...audioDuration: [number, number] | []) =>
  eventEmitter.emit('EVENT_REACH_SENTENCE_PLAY', { soundUri, audioDuration })
const getPaths = () => mockReadings.splice(0).map(({ path }) => path)
/** The last reading ends, or breaks off. */
const end = (isRead = true) => act(() => mockReadings.at(-1)?.onEnd(isRead))

beforeEach(() => {
  mockReadings.length = 0
  heard.mockClear()
})

test('a page is read once before a touch counts; then a span is read alone, and a whole sentence goes on with the page', () => {
  const { unmount } = render(<SentenceAudioController sounds={sounds} readsOn={false} />)
  touch('b')
  mockReadings[0]!.onTime(0.5)
  mockReadings[0]!.onTime(0.6)
  mockReadings[0]!.onTime(1.5)
  expect(heard.mock.calls.map(([{ base }]) => base)).toEqual([
    [0, 1],
    [1, 2],
  ])
  end()
  end()
  expect(getPaths()).toEqual(['a', 'b'])

  touch('a', 1, 2)
  expect(mockReadings[0]).toMatchObject({ path: 'a', from: 1, until: 2 })
  end()
  expect(getPaths()).toEqual(['a'])
  touch('b')
  end()
  expect(getPaths()).toEqual(['b', 'a'])
  unmount()
  expect(mockStop).toHaveBeenCalled()
})

test('a picture book is read on from what is touched; whoever leaves the app ends the reading', () => {
  render(<SentenceAudioController sounds={sounds} readsOn />)
  end(false)
  touch('a')
  touch('a')
  end()
  end()
  expect(getPaths()).toEqual(['a', 'a', 'b'])
  touch('unknown')
  expect(getPaths()).toEqual([])
})
