import type { Page } from 'playwright-core'
import { newTablet, openApp, resetSchool, takePicture } from './app'
import { saySentence } from './speech'
import { logOut, press } from './steps'

openApp(saySentence('can_you_play_on_monday'))
beforeEach(() => resetSchool('family'))

const reading = '/open/TestPage?courseId=4&lessonId=1407&testType=1'
const getColor = (page: Page, word: string) =>
  page.getByText(word, { exact: true }).evaluate((element) => getComputedStyle(element).color)
const [green, red] = ['rgb(139, 212, 102)', 'rgb(255, 111, 127)']

/** Whether so many recordings lie on the tablet. Runs in the page. */
const countRecordings = async (expected: number) => {
  const wait = <T>(request: IDBRequest<T>) =>
    new Promise<T>((resolve) => {
      request.onsuccess = () => resolve(request.result)
    })
  const database = await wait(indexedDB.open('files', 1))
  const paths = await wait(database.transaction('files').objectStore('files').getAllKeys())
  database.close()
  return paths.filter((path) => String(path).startsWith('/files/recordings/')).length === expected
}

test('a sentence read well is green and leads on, another one is red and stays', async () => {
  const { page, close } = await newTablet({ learner: 'Momo', path: reading })
  await press(page, '朗读')
  await press(page, '录音')
  await page.getByRole('img', { name: '5/5' }).waitFor()
  expect(await getColor(page, 'Monday')).toBe(green)
  // The first reading on a tablet explains the colours, and waits until that is read.
  await page.getByText('表示读得很棒').waitFor()
  await takePicture(page, 'reading')
  // What lies beside the card is still there to be touched.
  await press(page, '我的录音')
  await press(page, '我知道啦')

  await page.getByText('piano').waitFor()
  await press(page, '录音')
  await press(page, '我的录音')
  expect(await getColor(page, 'piano')).toBe(red)
  await page.waitForTimeout(3500)
  expect(await page.getByText('piano').isVisible()).toBe(true)
  expect(await page.getByText('表示读得很棒').count()).toBe(0)
  await close()
})

test('whoever leaves is heard no longer, and leaves no voice behind', async () => {
  const { page, close } = await newTablet({ learner: 'Momo' })
  await page.addInitScript(() => {
    const { mediaDevices } = navigator
    const open = mediaDevices.getUserMedia.bind(mediaDevices)
    mediaDevices.getUserMedia = async (wish) => {
      const stream = await open(wish)
      Object.assign(window, { microphone: stream.getTracks()[0] })
      return stream
    }
  })
  await page.goto(new URL(reading, page.url()).href)
  await press(page, '朗读')
  await press(page, '录音')
  await page.getByRole('button', { name: '停止' }).waitFor()
  await page.keyboard.press('Escape')
  await page.waitForFunction(() => (window as unknown as { microphone: MediaStreamTrack }).microphone.readyState === 'ended')
  await page.waitForFunction(countRecordings, 1)

  await page.goto(new URL('/', page.url()).href)
  await logOut(page)
  await page.waitForFunction(countRecordings, 0)
  await close()
})
