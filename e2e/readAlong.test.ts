import type { Page } from 'playwright-core'
import { failSchool, newTablet, openApp, takePicture } from './app'
import { playRecording } from './speech'
import { press } from './steps'

openApp(playRecording('e2e/samples/mum_jumps_in.mp3'))

const jumpPip = '/open/PictureBookCoverPage?id=40001'
const openBook = async (page: Page) => {
  await page.getByText('Will Pip jump in?').click()
  await page.getByTestId('book-loading').waitFor({ state: 'detached' })
}

/** Keeps the microphone where a test can ask for it. Runs in the page before the app does. */
const watchMicrophone = () => {
  const { mediaDevices } = navigator
  const open = mediaDevices.getUserMedia.bind(mediaDevices)
  mediaDevices.getUserMedia = async (wish) => {
    const stream = await open(wish)
    Object.assign(window, { microphone: stream.getTracks()[0] })
    return stream
  }
}
const isMicrophoneOff = () => (window as unknown as { microphone: MediaStreamTrack }).microphone.readyState === 'ended'

test('a page turns by itself when it has been read aloud, and the next one waits in silence', async () => {
  const { page, close } = await newTablet({ learner: 'Momo', path: jumpPip, prepare: watchMicrophone })
  await openBook(page)
  await page.getByTestId('listening').waitFor()
  await takePicture(page, 'listening')
  await page.getByRole('button', { name: '上一页' }).waitFor()
  // It is read first, and the microphone is off meanwhile.
  await page.waitForFunction(isMicrophoneOff)
  await page.getByTestId('listening').waitFor()
  await press(page, '关闭')
  await page.waitForFunction(isMicrophoneOff, undefined, { timeout: 1000 })
  await close()
})

test('a book opens although what listens has not come, and hears its reader from the next page on', async () => {
  await failSchool({ path: '/app/mobile_stream_model_0.1.1_1.ptl', status: 500, times: 9 })
  const { page, close } = await newTablet({ learner: 'Momo', path: jumpPip })
  await openBook(page)
  await failSchool()
  await press(page, '下一页')
  await page.getByTestId('listening').waitFor()
  await close()
})

test('a touched word is shown and spoken, and a book whose picture is missing can be asked for again', async () => {
  // The cover asks for it too.
  await failSchool({ path: '/media/book-page/jump_pip_0.svg', status: 500, times: 9 })
  const { page, close } = await newTablet({ learner: 'Momo', path: jumpPip })
  await page.getByText('Will Pip jump in?').click()
  await page.getByText('重新下载').waitFor()
  await failSchool()
  await page.getByText('重新下载').click()
  await page.getByTestId('book-loading').waitFor({ state: 'detached' })
  await page.getByRole('button', { name: 'jumps' }).click()
  await page.getByTestId('word-card').waitFor()
  await takePicture(page, 'word-card')
  await page.getByTestId('word-card').waitFor({ state: 'detached' })
  await close()
})

test('who refuses the microphone reads on all the same, and is not asked again on each page', async () => {
  const { page, close } = await newTablet({
    learner: 'Momo',
    path: jumpPip,
    prepare: () => {
      const refuse = async () => {
        Object.assign(window, { questions: ((window as unknown as { questions?: number }).questions ?? 0) + 1 })
        throw new DOMException('refused', 'NotAllowedError')
      }
      navigator.mediaDevices.getUserMedia = refuse
      navigator.permissions.query = async () => ({ state: 'prompt' }) as PermissionStatus
    },
  })
  await openBook(page)
  await page.waitForFunction(() => (window as unknown as { questions?: number }).questions)
  await press(page, '下一页')
  await page.getByRole('button', { name: '上一页' }).waitFor()
  await page.getByTestId('listening').waitFor()
  expect(await page.evaluate(() => (window as unknown as { questions?: number }).questions)).toBe(1)
  await close()
})
