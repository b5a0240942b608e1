import { getPetAnimation } from './petAnimation'

afterEach(() => jest.useRealTimers())

test.each([
  ['08:59', 'sleep'],
  ['09:00', 'sing'],
  ['12:00', 'skateboard'],
  ['17:00', 'read'],
  ['21:00', 'sleep'],
])('at %s Tuki plays %s', (time, name) => {
  jest.useFakeTimers({ now: new Date(`2024-03-15T${time}`) })
  const { animation, sound } = getPetAnimation()
  expect(animation).toHaveProperty('nm', name)
  expect(sound).toBe(`/app/student-resource/tuki/${name}.mp3`)
})
