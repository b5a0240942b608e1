import { newTablet, openApp, resetSchool, takePicture } from './app'
import { press } from './steps'

openApp(undefined, { hasDevices: true })
beforeEach(() => resetSchool('family'))

test('whoever tests the devices hears, speaks and looks, learns what is wrong, and has done the task', async () => {
  const { page, close } = await newTablet({ learner: 'Momo', path: '/open/DeviceTestPage' })
  await takePicture(page, 'device-begin')
  await press(page, '开始检测')
  // Too soon: it was meant for the page before.
  await page.getByRole('button', { name: '能', exact: true }).dispatchEvent('click')
  await page.waitForTimeout(1000)
  await page.getByText('你能清晰地听到播放的声音吗？').waitFor()
  await takePicture(page, 'device-speaker')
  await press(page, '能')
  const bars = page.getByTestId('microphone-level')
  await bars.waitFor()
  await page.waitForFunction(() => {
    const tracks = [...document.querySelectorAll('[data-testid="microphone-level"] > div > div')]
    return tracks.some(({ clientHeight }) => clientHeight > 20)
  })
  await page.waitForTimeout(1000)
  await takePicture(page, 'device-microphone')
  await press(page, '不能')
  await page.getByText('请对准摄像头').waitFor()
  await page.waitForTimeout(1200)
  await takePicture(page, 'device-camera')
  await press(page, '能')
  await page.getByText('很遗憾，设备检测未通过！').waitFor()
  await takePicture(page, 'device-result')
  await press(page, '常见问题')
  await press(page, /麦克风无声音/)
  await page.getByText('看不到麦克风选项').waitFor()
  await takePicture(page, 'device-problems')
  await press(page, '返回')
  await press(page, '退出')
  await page.getByTestId('learner').waitFor()
  await close()
})
