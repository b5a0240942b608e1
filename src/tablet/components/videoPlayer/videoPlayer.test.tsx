import { act, fireEvent, render, screen } from '@testing-library/react'
import { setLanguage } from '@/i18n'
import { getConnectionType, onConnected } from '@/platform/network'
import type { VideoSurfaceProps } from '@/platform/video/types'
import { OverlayHost } from '../overlay'
import { VideoPlayer, type VideoPlayerProps } from '.'
import { formatTime, getRestingTime } from './rules'

jest.mock('@/platform/network', () => ({ getConnectionType: jest.fn(async () => 'wifi'), onConnected: jest.fn() }))

// A surface that plays nothing and does as it is told.
const mockSeek = jest.fn()
let mockSurface: VideoSurfaceProps
jest.mock('@/platform/video', () => ({
  VideoSurface: (surface: VideoSurfaceProps) => {
    mockSurface = surface
    Object.assign(surface.ref as object, { current: { seek: mockSeek } })
    return null
  },
}))

beforeAll(() => setLanguage('en'))
beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'log').mockImplementation()
  mockSeek.mockClear()
})
afterEach(() => jest.useRealTimers())

const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms))
const load = (duration: number) => act(async () => mockSurface.onLoad({ duration }))
const playTo = (currentTime: number) =>
  act(async () => mockSurface.onProgress({ currentTime, playableDuration: currentTime + 5, seekableDuration: 0 }))
const end = () => act(async () => mockSurface.onEnd())

const show = async (props: Partial<VideoPlayerProps>) => {
  const element = (more?: Partial<VideoPlayerProps>) => (
    <>
      <VideoPlayer url="/b.mp4" isFullScreen {...props} {...more} />
      <OverlayHost />
    </>
  )
  const { rerender } = render(element())
  await wait(0)
  return { change: (more: Partial<VideoPlayerProps>) => act(async () => rerender(element(more))) }
}

test('a playlist goes on from where it was opened, and each video is reported with its own length', async () => {
  const onPlayFinish = jest.fn()
  const onPlayEnd = jest.fn()
  await show({ seriesVideoUri: ['/a.mp4', '/b.mp4', '/c.mp4'], timeOffset: 4.8, onPlayFinish, onPlayEnd })
  await load(10.5)
  expect(mockSeek).toHaveBeenLastCalledWith(4)
  await playTo(9.9)
  await end()
  expect(onPlayFinish).toHaveBeenLastCalledWith(10, 9, '/b.mp4')
  expect(mockSurface).toMatchObject({ url: '/c.mp4', isPaused: false })
  fireEvent.keyDown(document, { key: 'Escape' })
  expect(onPlayFinish).toHaveBeenLastCalledWith(0, 0, '/c.mp4')
  expect(onPlayEnd).not.toHaveBeenCalled()
})

test('the controls go three seconds after the last touch, and stay while the video is paused', async () => {
  await show({})
  await load(90)
  const isShown = () => getComputedStyle(screen.getByLabelText(/Play|Pause/).parentElement as HTMLElement).opacity === '1'
  const touch = async (way = 0) => {
    const finger = (pageX: number) => ({ identifier: 1, pageX, pageY: 400 })
    fireEvent.touchStart(screen.getByLabelText('Video'), { changedTouches: [finger(300)], touches: [finger(300)] })
    await wait(700)
    fireEvent.touchEnd(screen.getByLabelText('Video'), { changedTouches: [finger(300 + way)], touches: [] })
    await wait(0)
  }
  await wait(2999)
  expect(isShown()).toBe(true)
  await wait(1)
  expect(isShown()).toBe(false)
  await touch(60)
  expect(isShown()).toBe(false)
  await touch()
  expect(isShown()).toBe(true)
  fireEvent.click(screen.getByLabelText('Pause'))
  await wait(9000)
  expect(isShown()).toBe(true)
  await touch()
  expect(isShown()).toBe(false)
})

test('what was skipped does not count as watched', async () => {
  const triggerEvent = jest.fn()
  await show({ triggerTime: 60, triggerEvent })
  await load(200)
  await playTo(20)
  // Five steps of ten seconds.
  for (let i = 0; i < 5; i += 1) fireEvent.keyDown(screen.getByRole('slider'), { key: 'ArrowRight' })
  expect(mockSeek).toHaveBeenLastCalledWith(70)
  await playTo(110)
  expect(triggerEvent).not.toHaveBeenCalled()
  await playTo(110.5)
  await playTo(111)
  expect(triggerEvent).toHaveBeenCalledTimes(1)
})

test('a video that is held stays so, whatever else would let it play', async () => {
  jest.mocked(getConnectionType).mockResolvedValueOnce('metered')
  const { change } = await show({ forcePause: true })
  fireEvent.click(screen.getByText('Confirm'))
  await wait(0)
  expect(mockSurface.isPaused).toBe(true)
  await change({ url: '/c.mp4', forcePause: true })
  expect(mockSurface).toMatchObject({ url: '/c.mp4', isPaused: true })
  await change({ url: '/c.mp4', forcePause: false })
  expect(mockSurface.isPaused).toBe(false)
})

test('whoever does not want to play a film without Wi-Fi sees it stand still, and can still begin', async () => {
  jest.mocked(getConnectionType).mockResolvedValueOnce('metered')
  await show({})
  expect(mockSurface.isPaused).toBe(false)
  fireEvent.click(screen.getByText('Cancel'))
  await wait(9000)
  expect(mockSurface.isPaused).toBe(true)
  fireEvent.click(screen.getByLabelText('Play'))
  expect(mockSurface.isPaused).toBe(false)
})

test('a broken video is told once, and goes on where it broke off', async () => {
  await show({ url: '/b.mp4?sign=1' })
  await load(90)
  await playTo(33.3)
  await act(async () => mockSurface.onError({ message: 'gone' }))
  await act(async () => mockSurface.onError({ message: 'gone' }))
  expect(screen.getAllByText('Playback Error')).toHaveLength(1)
  fireEvent.click(screen.getByText('Replay'))
  await wait(0)
  expect(mockSurface.url).toMatch(/^\/b\.mp4\?sign=1&timeStamp=\d+$/)
  await load(90)
  expect(mockSeek).toHaveBeenLastCalledWith(33)
})

test('a video that was opened without a line plays when the line is back', async () => {
  jest.mocked(getConnectionType).mockResolvedValueOnce('none')
  await show({})
  await act(async () => mockSurface.onError({ message: 'offline' }))
  expect(screen.getAllByRole('alertdialog')).toHaveLength(1)
  await act(async () => jest.mocked(onConnected).mock.lastCall?.[0]())
  expect(screen.queryByRole('alertdialog')).toBeNull()
  expect(mockSurface.url).toContain('timeStamp=')
})

test('a card starts large, gives way to a tap, grows while it plays, and rests on a picture at its end', async () => {
  await show({ isFullScreen: false, containerStyle: { width: 764, height: 430 } })
  await load(90)
  const tap = () => fireEvent.keyDown(screen.getByLabelText('Video'), { key: 'Enter' })
  expect(mockSurface.fit).toBe('contain')
  tap()
  await wait(300)
  expect(mockSurface.fit).toBe('cover')
  await playTo(1)
  await wait(3999)
  expect(mockSurface.fit).toBe('cover')
  await wait(1)
  expect(mockSurface.fit).toBe('contain')
  await end()
  await wait(400)
  expect(mockSurface).toMatchObject({ fit: 'cover', isPaused: true })
  expect(mockSeek).toHaveBeenLastCalledWith(90 * 0.18)
  fireEvent.click(screen.getByLabelText('Play'))
  expect(mockSeek).toHaveBeenLastCalledWith(0)
})

test('the next video plays on a card that stays small, from its beginning', async () => {
  const { change } = await show({ isFullScreen: false, containerStyle: { width: 764, height: 430 } })
  await load(90)
  fireEvent.keyDown(screen.getByLabelText('Video'), { key: 'Enter' })
  await wait(300)
  await end()
  await change({ url: '/c.mp4' })
  await wait(200)
  expect(mockSurface).toMatchObject({ url: '/c.mp4', fit: 'cover', isPaused: false })
  expect(mockSeek).not.toHaveBeenCalled()
})

test.each([
  [59.4, '00:59'],
  [59.6, '01:00'],
  [3725, '62:05'],
])('%f seconds read %s', (seconds, text) => expect(formatTime(seconds)).toBe(text))

test('a short video rests nearer to its beginning', () => expect(getRestingTime(20)).toBeCloseTo(0.4))
