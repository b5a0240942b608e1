import { act, render } from '@testing-library/react'
import { AnimatedImage, type ImageInfo } from '.'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const play = (imageInfo: ImageInfo, isLoop?: boolean) => {
  const events: string[] = []
  const toElement = (info: ImageInfo) => (
    <AnimatedImage
      imageInfo={info}
      isLoop={isLoop}
      lastImageEvent={() => events.push('cycle')}
      finishedEvent={() => events.push('faded')}
    />
  )
  const { rerender, unmount } = render(toElement(imageInfo))
  const wait = async (ms: number) => {
    await act(async () => jest.advanceTimersByTime(ms))
    return events.splice(0).join(' ')
  }
  return { wait, unmount, change: (info: ImageInfo) => rerender(toElement(info)) }
}

const imageList = [1, 2, 3]

test('played once it fades; the caller overrules the record', async () => {
  const { wait, unmount } = play({ imageList, duration: 200, isLoop: true }, false)
  expect([await wait(599), await wait(300)]).toEqual(['', 'cycle faded'])
  unmount()
  expect(await wait(2000)).toBe('')
})

test('it rests after each cycle and never fades', async () => {
  const { wait } = play({ imageList, duration: 100, spaceTime: 1000 })
  expect([await wait(300), await wait(1100), await wait(200)]).toEqual(['cycle', '', 'cycle'])
})

test('new frames begin at the first', async () => {
  const { wait, change } = play({ imageList, isLoop: true })
  await wait(250)
  change({ imageList: [4, 5, 6], isLoop: true })
  expect([await wait(299), await wait(1)]).toEqual(['', 'cycle'])
})
