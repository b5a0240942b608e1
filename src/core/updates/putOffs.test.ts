import { getUpdateOffer, putUpdateOff } from './putOffs'

const realTimers = ['setTimeout', 'setInterval', 'setImmediate', 'queueMicrotask', 'nextTick'] as const
beforeEach(() => {
  localStorage.clear()
  jest.useFakeTimers({ doNotFake: [...realTimers] })
})
afterEach(() => jest.useRealTimers())

const offerOnDay = (day: number, isCompulsory: boolean) => {
  jest.setSystemTime(new Date(2027, 0, day, 12))
  return getUpdateOffer(isCompulsory)
}

test('a compulsory update can be put off on two days, and is forced from the third', async () => {
  for (const day of [1, 2]) {
    expect(await offerOnDay(day, true)).toEqual({ isDue: true, isForced: false })
    await putUpdateOff()
    expect((await offerOnDay(day, true)).isDue).toBe(false)
  }
  expect(await offerOnDay(3, true)).toEqual({ isDue: true, isForced: true })
  expect(await offerOnDay(9, true)).toEqual({ isDue: true, isForced: true })
})

test('an optional update is offered until somebody has put it off', async () => {
  expect(await offerOnDay(1, false)).toEqual({ isDue: true, isForced: false })
  expect((await offerOnDay(2, false)).isDue).toBe(true)
  await putUpdateOff()
  expect((await offerOnDay(9, false)).isDue).toBe(false)
})
