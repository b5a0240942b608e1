import { act, renderHook } from '@testing-library/react'
import { range } from 'es-toolkit'
import * as files from '../files'
import { sharedAudioPlayer } from './sharedAudioPlayer'
import { getSecondsLeft, useVoice } from './useVoice'

test('three seconds count down twice a second', () => {
  expect(range(7).map((tick) => Math.round(getSecondsLeft(3, tick)))).toEqual([3, 3, 2, 2, 1, 1, 0])
})

test('a voice that comes late does not speak in place of the one that was asked for since', async () => {
  const come: Record<string, () => void> = {}
  jest.spyOn(files, 'getLocalCopy').mockImplementation(
    ({ id }) =>
      new Promise((resolve) => {
        come[id] = () => resolve(`/files/${id}`)
      }),
  )
  jest.spyOn(sharedAudioPlayer, 'getFileDuration').mockImplementation(async (path) => path.length)
  const play = jest.spyOn(sharedAudioPlayer, 'play').mockImplementation()
  const [first, second] = ['https://school.test/a.mp3', 'https://school.test/b.mp3']
  const { result, rerender } = renderHook((url: string) => useVoice(url), { initialProps: first })
  rerender(second)
  await act(async () => come[files.base64Encode(second)]?.())
  await act(async () => come[files.base64Encode(first)]?.())
  act(() => void result.current.toggle())
  expect(play.mock.calls.map(([path]) => path)).toEqual([`/files/${files.base64Encode(second)}`])
  expect(result.current.isPlaying).toBe(true)
})

test.each([
  ['and speaks', undefined, 1],
  ['and does not interrupt what is heard by then', () => {}, 0],
])('a voice that could not be had is fetched again by a press, %s', async (_, heard, times) => {
  jest.spyOn(files, 'getLocalCopy').mockRejectedValueOnce(new TypeError('Failed to fetch')).mockResolvedValue('/files/a.mp3')
  const play = jest.spyOn(sharedAudioPlayer, 'play').mockReset()
  const { result } = renderHook(() => useVoice('https://school.test/a.mp3'))
  await act(async () => {})
  sharedAudioPlayer.lastPlayEndCb = heard
  await act(async () => void result.current.toggle())
  expect(play).toHaveBeenCalledTimes(times)
})
