import { act, render } from '@testing-library/react'
import { CardImageCarousel } from './CardImageCarousel'

afterEach(() => jest.useRealTimers())

test('the pictures take turns while their card is the current one', () => {
  jest.useFakeTimers()
  const carousel = (props: { active: boolean; updateImageIndex?: number }) => (
    <CardImageCarousel images={[1, [2, 3], 4]} {...props} />
  )
  const { container, rerender } = render(carousel({ active: true }))
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))
  const getShown = () => {
    wait(500)
    const slides = [...(container.firstElementChild?.children ?? [])].slice(0, 3) as HTMLElement[]
    return slides.map(({ style }) => style.opacity || '1').join(' ')
  }
  expect(getShown()).toBe('1 0 0')
  wait(4500)
  expect(getShown()).toBe('0 1 0')
  wait(9500)
  expect(getShown()).toBe('1 0 0')
  wait(4500)
  rerender(carousel({ active: false }))
  expect(getShown()).toBe('1 0 0')
  rerender(carousel({ active: true, updateImageIndex: 2 }))
  expect(getShown()).toBe('0 0 1')
})
