import { FigurePartStatus, UserFigurePartStatus, ValidityType } from '@/core/constants/figureParts'
import type { FigurePart, UserFigurePart } from '@/core/models/figurePartsModels'
import { setCountryByStorage, setLanguage } from '@/i18n'
import { uploadNativeLog } from '@/platform/nativeLog'
import { Alert } from '../components/alert'
import { getProfileError } from '../components/profileForm'
import { ButtonType, getShownButtons, getSubPage } from './buttons'
import { createLogUpload } from './createLogUpload'
import { formatFigurePartList, HeadFrameStatus } from './headFrames'
import { canSaveProfile, getChecks } from './profileForm'

jest.mock('@/platform/nativeLog', () => ({ uploadNativeLog: jest.fn(), writeNativeLog: jest.fn() }))
beforeAll(() => setLanguage('en'))
beforeEach(() => setCountryByStorage('CN'))

test.each([
  ['CN', ButtonType.setting, ['system', 'accountAndSafe', 'language', 'clearCache']],
  ['HK', ButtonType.setting, ['system', 'language', 'clearCache']],
  ['CN', ButtonType.beginnerGuide, ['deviceCheck', 'contact']],
  ['KR', ButtonType.beginnerGuide, ['deviceCheck', 'contact', 'knowZarvo']],
])('%s, page %i: %j', (country, pageType, shown) => {
  setCountryByStorage(country)
  const titles = getShownButtons(getSubPage(pageType, false).buttons).map(({ title }) => title)
  expect(titles).toEqual(shown.map((name) => `userCenter:${name}`))
})

const fine = { localNickname: '莫莫', nickname: 'Momo', birthday: '2018-06-06', gender: 2 }

test.each([
  ['CN', {}, undefined],
  ['CN', { localNickname: '', nickname: '' }, 'survey:localNicknameToast'],
  ['CN', { localNickname: '莫莫莫莫莫', nickname: '' }, 'error:invalidLocalNickname2'],
  ['CN', { localNickname: 'abc', nickname: 'Mo mo' }, 'error:invalidNickname'],
  ['CN', { localNickname: 'abc', gender: 0 }, 'survey:genderToast'],
  ['CN', { localNickname: 'abc' }, 'error:invalidLocalNickname'],
  ['US', { localNickname: '' }, undefined],
  ['US', { birthday: '' }, 'survey:birthdayToast'],
])('a profile in %s with %j: %s', (country, changes, error) => {
  setCountryByStorage(country)
  expect(getProfileError({ ...fine, ...changes }, getChecks())).toBe(error)
})

test('a profile is saved when something has changed and nothing is missing', () => {
  expect(canSaveProfile(fine, fine)).toBe(false)
  expect(canSaveProfile({ ...fine, nickname: 'Mo' }, fine)).toBe(true)
  expect(canSaveProfile({ ...fine, localNickname: '' }, fine)).toBe(false)
  setCountryByStorage('US')
  expect(canSaveProfile({ ...fine, localNickname: '' }, fine)).toBe(true)
})

describe('sending the log', () => {
  const upload = jest.mocked(uploadNativeLog!)
  const show = jest.spyOn(Alert, 'show').mockImplementation(() => ({ isDestroy: false, sibling: { destroy: () => {} } }))
  beforeEach(() => {
    jest.useFakeTimers()
    show.mockClear()
  })
  afterEach(() => jest.useRealTimers())

  test.each([
    [0, 'happy'],
    [true, 'happy'],
    [1, 'despair'],
    ['', 'despair'],
    [new Error('no line'), 'despair'],
  ])('the answer %s makes %s', async (answer, type) => {
    upload.mockImplementation(async () => {
      if (answer instanceof Error) throw answer
      return answer
    })
    await createLogUpload(() => {}).send(7)
    expect(show.mock.calls).toEqual([[expect.objectContaining({ type })]])
  })

  test('nobody waits longer than five seconds, nor sends a second log meanwhile', async () => {
    upload.mockReset().mockReturnValue(new Promise(() => {}))
    const onLoading = jest.fn()
    const { send } = createLogUpload(onLoading)
    send(7)
    jest.advanceTimersByTime(4999)
    send(7)
    expect(onLoading.mock.calls).toEqual([[true]])
    jest.advanceTimersByTime(1)
    expect(onLoading).toHaveBeenLastCalledWith(false)
    send(7)
    expect(upload).toHaveBeenCalledTimes(2)
  })
})

describe('head frames', () => {
  const now = Date.now() / 1000
  const part: FigurePart = {
    id: 1,
    name: 'snow',
    thumbnailUri: '/snow.svg',
    images: [],
    status: FigurePartStatus.Valid,
    validityType: ValidityType.DayLimit,
    validityDays: 30,
    validityFinishAt: now + 100,
  }
  const own: UserFigurePart = { id: 9, partId: 1, status: UserFigurePartStatus.Received, isPutOn: false }
  const noon = (month: number, day: number) => new Date(2026, month - 1, day, 12).getTime() / 1000
  const { Unreceived, Useful, Used, Expired, Locked, Removed } = HeadFrameStatus

  test.each([
    ['not granted', {}, undefined, Locked, Used],
    ['granted', {}, { status: UserFigurePartStatus.Unreceived }, Unreceived, Used],
    ['received', {}, {}, Useful, Used],
    ['worn', {}, { isPutOn: true }, Used, Useful],
    ['lapsed', {}, { status: UserFigurePartStatus.Expired }, Expired, Used],
    ['worn and withdrawn', { validityFinishAt: now - 1 }, { isPutOn: true }, Removed, Used],
    ['without an end', { validityFinishAt: undefined }, {}, Useful, Used],
  ])('a frame %s', (_, facts, record, status, withoutFrame) => {
    const cards = formatFigurePartList([{ ...part, ...facts }], record ? [{ ...own, ...record }] : [])
    expect(cards.map((card) => card.status)).toEqual([withoutFrame, status])
  })

  test.each([
    [{}, {}, '使用天数：30 天'],
    [{ validityType: ValidityType.NoLimit }, {}, '使用时间：不限时间'],
    [{}, { validityStartAt: noon(2, 2), validityFinishAt: noon(5, 28) }, '使用时间：2026.02.02 - 2026.05.28'],
  ])('its time: %j, the learner’s own: %j', (facts, record, subtitle) => {
    expect(formatFigurePartList([{ ...part, ...facts }], [{ ...own, ...record }])[1]?.subtitle).toBe(subtitle)
  })
})
