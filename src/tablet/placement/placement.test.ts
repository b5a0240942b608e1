import { AppId } from '@/core/constants/subjects'
import { setCountryByStorage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { bezierCalculate } from './curve'
import { getEnglishCurve } from './PlacementResultSection'
import { setLevel } from './placementModels'
import { toTextbookAnswer } from './TextbookStep'
import { guessGrade } from './UserInfoStep'

test.each([
  ['two series and others', [2, 0, 0, 21], 20, ' abc ', { answer4: '2,21,20', otherTextbooks: 'abc' }],
  ['not known, whatever was chosen', [2, 0, 0, 0], 0, 'abc', { answer4: '0' }],
  ['one book', [0, 9, 0, 0], undefined, '', { answer4: '9', otherTextbooks: '' }],
  ['nothing', [0, 0, 0, 0], undefined, '', undefined],
])('textbooks: %s', (_, books, special, text, answer) => {
  expect(toTextbookAnswer(books, special, text)).toEqual(answer)
})

test.each([
  ['', AppId.English, 0],
  ['2018-06-06', AppId.English, 5],
  ['2018-06-06', AppId.Math, 2],
  ['2023-06-06', AppId.English, 0],
  ['1990-06-06', AppId.English, 0],
])('whoever was born on %j is first offered, in subject %i, year %i', (birthday, appId, grade) => {
  jest.useFakeTimers({ now: new Date('2026-12-23T12:00') })
  expect(guessGrade(birthday, appId)).toBe(grade)
  jest.useRealTimers()
})

test.each([
  ['CN', true, 1, { level: 0, total: 13, fromStarter: true }],
  ['CN', false, 3, { level: 3, total: 13, fromStarter: true }],
  ['US', true, 1, { level: 0, total: 13, fromStarter: true }],
  ['US', false, 3, { level: 3, total: 12, fromStarter: false }],
])('the English curve in %s, from the starter course %p, at level %i', (country, isFromStarter, level, curve) => {
  setCountryByStorage(country)
  expect(getEnglishCurve(isFromStarter, level)).toEqual(curve)
})

test('the curve passes through its ends, and goes on before them', () => {
  const heights = bezierCalculate(
    [
      { x: 0, y: 192 },
      { x: 270, y: 100 },
      { x: 380, y: 30 },
    ],
    [-30, 0, 380],
  ).map(({ y }) => Math.round(y))
  expect(heights).toEqual([202, 192, 30])
})

test.each([
  ['has been taken without an answer', 7, { id: 7 }, true],
  ['is another one than the school has taken', 4, { id: 7 }, false],
  ['stands in the profile without a placement', 7, {}, false],
])('a level that is refused and %s', async (_, level, record, isSet) => {
  const refusal = { status: 400, body: { code: 'final.level.already.finished' } }
  answerWith({ '/s/placement': [refusal, { body: record }], '/s/user': { body: { id: 1, level: 7 } } })
  const outcome = await setLevel(level).then(
    () => true,
    ({ businessCode }) => businessCode,
  )
  expect(outcome).toBe(isSet || 'final.level.already.finished')
})
