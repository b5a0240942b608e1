/*
 * Mounts a button that plays by itself and checks what the device bus hears when the sound ends,
 * is left or is silenced.
 */
import { act, render } from '@testing-library/react'
import { deviceBus } from '@/core/events'
import { sharedAudioPlayer } from '@/core/sound/sharedAudioPlayer'
import { SoundButton } from './SoundButton'

type View = ReturnType<typeof render>

test.each<[string, (view: View, end: () => void) => void, boolean[]]>([
  ['is over', (_, end) => end(), [true]],
  ['is left', ({ unmount }) => unmount(), [false]],
  ['is silenced', ({ rerender }) => rerender(<SoundButton soundUri="/cat.mp3" disabled />), []],
])('what everybody hears when a sound %s', async (_, happen, expected) => {
  let end: (isFinished: boolean) => void = () => {}
  jest.spyOn(sharedAudioPlayer, 'play').mockImplementation((_path, _onLoaded, onEnd) => {
    end = onEnd!
  })
  jest.spyOn(sharedAudioPlayer, 'destroy').mockImplementation(() => end(false))
  const heard: boolean[] = []
  const stopHearing = deviceBus.on('EVENT_AUDIO_PLAY_END', (isFinished) => heard.push(isFinished))
  const view = render(<SoundButton soundUri="/cat.mp3" autoPlay />)
  // Autoplay goes through a timer even with no delay, so play has not been called right after
  // rendering.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)))
  act(() => happen(view, () => end(true)))
  expect(heard).toEqual(expected)
  stopHearing()
})
