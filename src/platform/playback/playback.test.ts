import { loadSound } from './index.web'

const made: HTMLAudioElement[] = []
globalThis.Audio = function Audio() {
  const audio = document.createElement('audio')
  made.push(audio)
  return audio
} as unknown as typeof Audio

test('a sound speaks through an element that a touch has unlocked, and the next one is not disturbed by it', async () => {
  jest.spyOn(HTMLMediaElement.prototype, 'pause').mockImplementation()
  const play = jest.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue()
  document.body.click()
  const unlocked = [...made]
  const first = loadSound('/one.mp3', () => {})
  first.play()
  const used = play.mock.contexts[0] as HTMLAudioElement
  expect(unlocked).toContain(used)
  first.release()

  const second = loadSound('/two.mp3', () => {})
  second.setVolume(0.5)
  first.setVolume(0)
  first.play()
  second.play()
  expect(play.mock.contexts.at(-1)).toBe(used)
  expect(play.mock.contexts.at(-2)).not.toBe(used)
  expect(used.volume).toBe(0.5)
})
