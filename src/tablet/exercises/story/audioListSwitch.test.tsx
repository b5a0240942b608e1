import { act, fireEvent, render, screen } from '@testing-library/react'
import { deviceBus } from '@/core/events'
import { AudioPlayer } from '@/core/sound/AudioPlayer'
import { setLanguage } from '@/i18n'
import { OverlayHost } from '../../components/overlay'
import { AudioListSwitch } from './AudioListSwitch'

test('a sound of the list plays when it is chosen, and only the end of the last one counts', async () => {
  setLanguage('en')
  let end: Parameters<AudioPlayer['play']>[2]
  const play = jest.spyOn(AudioPlayer.prototype, 'play').mockImplementation((_path, _onLoaded, onEnd) => {
    end?.(false)
    end = onEnd
  })
  const heard = jest.fn()
  const stopHearing = deviceBus.on('EVENT_AUDIO_LIST_PLAY_END', heard)
  render(
    <>
      <AudioListSwitch sounds={['/cat.mp3', '/bird.mp3']} />
      <OverlayHost />
    </>,
  )
  // A press that follows at once is the second half of a double tap.
  const wait = () => act(() => new Promise((resolve) => setTimeout(resolve, 400)))
  const choose = async (name: string) => {
    fireEvent.click(screen.getByRole('button'))
    await wait()
    fireEvent.click(screen.getByRole('menuitem', { name }))
    await wait()
  }
  await choose('Audio 1')
  await choose('Audio 2')
  expect(play.mock.calls.map(([path]) => path)).toEqual(['/cat.mp3', '/bird.mp3'])
  expect(screen.getByRole('button', { name: 'Audio 2' })).toBeTruthy()
  expect(heard).not.toHaveBeenCalled()
  act(() => end?.(true))
  expect(heard).toHaveBeenCalledTimes(1)
  stopHearing()
})
