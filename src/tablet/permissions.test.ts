/*
 * Runs the permission requests against replaced platform modules, so that each case decides what
 * the tablet answers. The table looks only at whether the feature begins. The two cases after it
 * render the overlay host, where the dialogs appear, and press buttons by their text. The mocks
 * are shared, so each case sets the answers of check anew.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { createElement } from 'react'
import { setLanguage } from '@/i18n'
import { permissions } from '@/platform/permissions'
import { OverlayHost } from './components/overlay'
import { requestCameraPermission, requestPhotoLibraryPermission } from './permissions'
import { pickPhoto } from './pickPhoto'

jest.mock('@/platform/permissions', () => ({
  permissions: { check: jest.fn(), request: jest.fn(), openSettings: jest.fn() },
}))
jest.mock('@/platform/imagePicker', () => ({
  imagePicker: { takePhoto: async () => 'taken.jpg', choosePhoto: async () => 'chosen.jpg' },
}))
const { check, request, openSettings } = permissions as unknown as Record<string, jest.Mock>

beforeAll(() => setLanguage('cn'))

test.each([
  // the camera's status, what the learner answers, the photo library's status, whether the feature begins
  ['granted', undefined, 'granted', true],
  ['denied', 'granted', 'granted', true],
  ['denied', 'denied', 'granted', false],
  ['granted', undefined, 'denied', false],
])('camera %s, answered %s, photos %s: begins %p', async (camera, answer, photos, begins) => {
  check!.mockImplementation(async (permission) => (permission === 'camera' ? camera : photos))
  // Only the camera's answer varies. A photo library that is merely denied is asked for as well,
  // and refuses here.
  request!.mockImplementation(async (permission) => (permission === 'camera' ? answer : 'denied'))
  const onGranted = jest.fn()
  await requestCameraPermission(onGranted)
  expect(onGranted).toHaveBeenCalledTimes(begins ? 1 : 0)
})

test('whoever refused for good is shown the way to the settings and not asked again', async () => {
  check!.mockResolvedValue('blocked')
  // The table above has already called request, so the count starts afresh for the check at the
  // end.
  request!.mockClear()
  render(createElement(OverlayHost))
  await act(() => requestCameraPermission(() => {}))
  screen.getByText('打开平板电脑设置 - 找到卓沃学生端 - 开启摄像头权限')
  await act(async () => void fireEvent.click(screen.getByText('去设置')))
  expect(openSettings).toHaveBeenCalled()
  expect(request).not.toHaveBeenCalled()
})

test('a tablet that refuses the camera still has its album', async () => {
  check!.mockImplementation(async (permission) => (permission === 'camera' ? 'blocked' : 'granted'))
  const onPicked = jest.fn()
  render(createElement(OverlayHost))
  // The first turn ends at the blocked camera and picks nothing; the second needs the library
  // alone. One call is left, with the chosen picture.
  for (const way of ['拍照', '从相册选择']) {
    await act(async () => pickPhoto({ requestPermission: requestPhotoLibraryPermission, onPicked, onUnreadable: () => {} }))
    await act(async () => void fireEvent.click(screen.getByText(way)))
  }
  expect(onPicked.mock.calls).toEqual([['chosen.jpg']])
})
