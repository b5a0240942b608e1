import { Dimensions } from 'react-native'
import { getCoverWindowSize, getScenePositionX, isLottieUri } from './scenes'

test.each([
  // the window, the scene that covers it, where the scene's middle lies in it
  [2048, 1536, (1536 * 1920) / 1080, 1536, 1024],
  [1536, 2048, (1536 * 1920) / 1080, 1536, 1024],
  [2560, 1600, (1600 * 1920) / 1080, 1600, 1280],
  [2400, 1080, 2400, 1350, 1200],
])('a window of %i × %i is covered', (width, height, coverWidth, coverHeight, middle) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 1, fontScale: 1 })
  const cover = getCoverWindowSize(1920, 1080)
  expect([cover.width, cover.height]).toEqual([expect.closeTo(coverWidth), expect.closeTo(coverHeight)])
  expect(getScenePositionX(0)).toBeCloseTo(middle)
})

test('an animation document is known by its path', () => {
  expect(['/a/wave.json?auth=1', '/a/wave.png?next=.json'].map(isLottieUri)).toEqual([true, false])
})
