import { storage } from '@/core/storage'
import { setLanguage } from '@/i18n'
import { syncScript } from '@/platform/scriptUpdates'
import type { SyncStatus } from '@/platform/scriptUpdates/createSync'
import { answerWith } from '@/testing/school'
import { Alert } from '../components/alert'
import { Toast } from '../components/toast'
import { UpdateDialogBox } from '../components/updateDialogBox'
import { checkAppUpdate, syncCodePush } from '.'

jest.mock('@/core/config', () => ({ ...jest.requireActual('@/core/config'), IS_DEV: false }))
jest.mock('@/platform/scriptUpdates', () => ({ syncScript: jest.fn(), restartApp: jest.fn() }))

const path = '/public/versions/shell/toviaStudent'
const newest = (version: string) => ({ [path]: { body: { version, urls: ['http://school/app'], compulsory: 0 } } })
const toast = jest.spyOn(Toast, 'show').mockImplementation(() => {})
const dialog = jest.spyOn(UpdateDialogBox, 'show').mockImplementation(() => {})
const prompt = jest.spyOn(Alert, 'show').mockImplementation(() => ({ isDestroy: false, sibling: { destroy: () => {} } }))

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {})
  await setLanguage('cn')
})
beforeEach(() => {
  localStorage.clear()
  jest.clearAllMocks()
})

test.each([
  ['the installed shell is current', true, newest('4.1.0'), { scripts: 1, dialogs: 0, said: undefined }],
  ['there is a newer one', true, newest('4.1.10'), { scripts: 0, dialogs: 1, said: undefined }],
  ['the line is down', true, {}, { scripts: 0, dialogs: 0, said: '网络异常' }],
  ['the line is down at the start', false, {}, { scripts: 0, dialogs: 0, said: undefined }],
])('scripts are looked for only when %s', async (_, isManual, answers, { scripts, dialogs, said }) => {
  answerWith(answers)
  const onNewest = jest.fn((_: boolean, done: () => void) => done())
  await checkAppUpdate(isManual, onNewest)
  expect([onNewest.mock.calls.length, dialog.mock.calls.length, toast.mock.calls[0]?.[0]]).toEqual([scripts, dialogs, said])
})

const sync = async (isManual: boolean, ...statuses: SyncStatus[]) => {
  jest.mocked(syncScript).mockImplementation(async (onStatus) => {
    for (const status of statuses) onStatus(status)
  })
  const onDone = jest.fn()
  syncCodePush(isManual, onDone)
  // The questions to the device's memory are answered by then.
  await storage.getIdsForKey('')
  await new Promise((resolve) => setTimeout(resolve))
  return onDone.mock.calls.length
}

test.each([
  [true, 'upToDate', '当前已是最新版本'],
  [true, 'failed', '网络异常'],
  [false, 'upToDate', undefined],
  [false, 'failed', undefined],
] as const)('asked for: %s, %s: says %s', async (isManual, status, said) => {
  expect(await sync(isManual, 'checking', status)).toBe(1)
  expect(toast.mock.calls[0]?.[0]).toBe(said)
})

test('the first new script offers a restart at once, later ones once a day, a wanted one always', async () => {
  await sync(false, 'checking', 'installing', 'installed')
  expect(prompt).toHaveBeenCalledTimes(1)
  await sync(false, 'checking', 'installing', 'installed')
  expect(prompt).toHaveBeenCalledTimes(1)
  await sync(false, 'checking', 'installed')
  await sync(false, 'checking', 'installed')
  expect(prompt).toHaveBeenCalledTimes(2)
  await sync(true, 'checking', 'installed')
  expect(prompt).toHaveBeenCalledTimes(3)
})
