import { act, render, renderHook } from '@testing-library/react'
import { OverlayHost } from '../components/overlay'
import { VideoPage } from '../components/videoPage'
import { useTextbookVideos } from './useTextbookVideos'

jest.mock('../components/videoPlayer', () => ({ VideoPlayer: () => null }))

test('a class that takes a film away gives the list its pictures back', async () => {
  render(<OverlayHost />)
  const film = { name: 'Duck Weather', videoUri: '/duck.mp4' }
  const { result } = renderHook(() => useTextbookVideos([film], true))
  await act(async () => result.current.watch(film))
  expect(result.current.isWatching).toBe(true)
  await act(async () => VideoPage.dismiss())
  expect(result.current.isWatching).toBe(false)
})
