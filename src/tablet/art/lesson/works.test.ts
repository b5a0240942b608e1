import { RESOURCE_URL } from '@/core/config'
import { WORKS_STATUS } from '@/core/constants/lessons'
import { uploadFileModel } from '@/core/models/uploadFileModel'
import { userModel } from '@/core/models/userModel'
import { sharedAudioPlayer } from '@/core/sound/sharedAudioPlayer'
import { setLanguage } from '@/i18n'
import { files } from '@/platform/files'
import { answerWith } from '@/testing/school'
import { creationCommentModel } from './creationModels'
import { fitPainting, getReasonLines, readCoordinate } from './reviewRules'
import { createSubmitting, findUnsentWork, type Work } from './submitWork'

beforeAll(() => setLanguage('en'))

test('reasons are numbered as they come, and known ones are told to a child', () => {
  expect(getReasonLines('拍摄不全,有人', '少一只眼睛')).toEqual([
    '1.提交的作品不完整，老师看不到全部画面。',
    '2.有人',
    '3.少一只眼睛',
  ])
  expect(getReasonLines('a,,b')).toEqual(['1.a', '3.b'])
  expect(getReasonLines()).toEqual([])
})

test('a painting fits into its room, and a note finds its place', () => {
  const room = { width: 418, height: 399 }
  expect(fitPainting(1000, 500, room)).toEqual({ width: 418, height: 209 })
  expect(fitPainting(300, 800, room)).toEqual({ width: 149.625, height: 399 })
  expect(fitPainting(200, 150, room)).toEqual({ width: 200, height: 150 })
  expect([readCoordinate('0.5,0.25'), readCoordinate()]).toEqual([
    { x: 0.5, y: 0.25 },
    { x: 0, y: 0 },
  ])
})

const work = { roomId: 7, lessonId: 5, teacherId: 3, courseId: 2, paintingName: '我的猫', paintingStyle: 1 }
const rest = { painting: 'https://school.test/cat.jpg', paintingIntro: '' }
const submitWork = (work: Work, seen = {}) => createSubmitting(seen)(work)
const [first, later] = ['/s/progress/paintings/room/7', '/s/progress/paintings/rooms/7']
const { STUDENT_SUBMIT, COMMENT_READY, RESUBMIT } = WORKS_STATUS
/** Whoever only looks sends nothing along. */
const listSent = ({ asked }: ReturnType<typeof answerWith>) => asked.filter(({ body }) => body)

test('a new work brings its files along, the next version only what has changed', async () => {
  const upload = jest
    .spyOn(uploadFileModel, 'uploadFile')
    .mockImplementation(async (key, { uri }) => `https://x.test/${key}/${uri.slice(uri.lastIndexOf('/') + 1)}`)
  jest.spyOn(sharedAudioPlayer, 'getFileDuration').mockResolvedValue(300)
  const known = { body: { status: STUDENT_SUBMIT } }
  const school = answerWith({ [first]: [{ body: {} }, { body: {} }, known], [later]: { body: {} } })
  const files = { painting: '/files/cut.jpg', paintingIntro: '/files/sound.mp3' }
  await submitWork({ ...work, ...files })
  await submitWork({ ...work, ...files, painting: '/files/other.jpg' })
  expect(upload).toHaveBeenCalledTimes(3)
  const sent = listSent(school)
  expect(sent.map(({ path }) => path)).toEqual([first, later])
  expect(sent[0]?.body).toEqual({
    ...work,
    painting: expect.stringMatching(/images\/cut.jpg$/),
    paintingIntro: expect.stringMatching(/voices\/sound.mp3$/),
    paintingIntroDuration: 120_000,
  })
  expect(creationCommentModel.get().status).toBe(STUDENT_SUBMIT)
})

test('a work still arrives when another lesson opens meanwhile, and stays out of that one', async () => {
  const school = answerWith({ [first]: { body: {} } })
  const answer = globalThis.fetch
  globalThis.fetch = (...question) => {
    creationCommentModel.clear()
    return answer(...question)
  }
  expect(await submitWork({ ...work, ...rest })).toBe(true)
  expect(listSent(school)).toHaveLength(1)
  expect(creationCommentModel.get()).toEqual({})
})

test.each([
  ['has arrived', { status: STUDENT_SUBMIT, painting: rest.painting }, []],
  ['has not', {}, [first]],
  ['is there in an earlier version', { status: STUDENT_SUBMIT, painting: '/dog.jpg' }, [later]],
])('after a lost answer, a work that %s', async (_, found, sentAgain) => {
  const lost = { isLost: true }
  const school = answerWith({
    [first]: [{ body: {} }, lost, lost, { body: found }, { body: found }, { body: {} }],
    [later]: { body: {} },
  })
  const submit = createSubmitting({})
  await expect(submit({ ...work, ...rest })).rejects.toThrow()
  expect(await submit({ ...work, ...rest })).toBe(true)
  const [, ...again] = listSent(school)
  expect(again.map(({ path }) => path)).toEqual(sentAgain)
})

const toMend = { status: RESUBMIT, painting: '/cat.jpg', reason: '拍摄不全' }
test.each([
  ['a review', { status: COMMENT_READY }, {}, undefined],
  ['reasons to mend the work', toMend, {}, undefined],
  ['reasons that were read', toMend, toMend, { painting: '/cat.jpg' }],
  ['another painting, and a new introduction', { status: STUDENT_SUBMIT, painting: '/dog.jpg' }, {}, { painting: '/dog.jpg' }],
])('the school has by now: %s', async (_, found, news, sent) => {
  jest.spyOn(sharedAudioPlayer, 'getFileDuration').mockResolvedValue(3)
  jest.spyOn(uploadFileModel, 'uploadFile').mockResolvedValue(`${RESOURCE_URL}/new.mp3`)
  const school = answerWith({ [first]: { body: found }, [later]: { body: {} } })
  const seen = { status: STUDENT_SUBMIT, painting: '/cat.jpg', ...news }
  const own = { painting: `${RESOURCE_URL}/cat.jpg`, paintingIntro: '/files/new.mp3' }
  expect(await submitWork({ ...work, ...own }, seen)).toBe(!!sent)
  expect(listSent(school).map(({ body }) => body)).toMatchObject(sent ? [{ ...sent, paintingIntro: '/new.mp3' }] : [])
})

test('an introduction that is taken back after it was handed in is gone', async () => {
  const spoken = { painting: '/cat.jpg', paintingIntro: '/cat.mp3' }
  jest.spyOn(sharedAudioPlayer, 'getFileDuration').mockResolvedValue(3)
  jest.spyOn(uploadFileModel, 'uploadFile').mockResolvedValue(`${RESOURCE_URL}/cat.mp3`)
  const school = answerWith({
    [first]: [{ body: {} }, { body: {} }, { body: { status: STUDENT_SUBMIT, ...spoken } }],
    [later]: { body: {} },
  })
  const own = { ...work, painting: `${RESOURCE_URL}/cat.jpg` }
  const submit = createSubmitting({})
  await submit({ ...own, paintingIntro: '/files/cat.mp3' })
  await submit({ ...own, paintingIntro: '' })
  expect(listSent(school).map(({ body }) => body)).toMatchObject([spoken, { ...spoken, paintingIntro: '' }])
})

test('nothing is posted when a file could not be stored, or when another child has come meanwhile', async () => {
  const upload = jest.spyOn(uploadFileModel, 'uploadFile').mockResolvedValue(undefined)
  const school = answerWith({ [first]: { body: {} }, '/s/user': { body: { id: 2 } } })
  const lost = { ...work, ...rest, painting: '/files/lost.jpg' }
  await expect(submitWork(lost)).rejects.toThrow()
  upload.mockResolvedValue(rest.painting)
  const answer = globalThis.fetch
  globalThis.fetch = async (...question) => {
    globalThis.fetch = answer
    await userModel.getUserInfo()
    return answer(...question)
  }
  expect(await submitWork(lost)).toBe(false)
  expect(listSent(school)).toEqual([])
})

test('a work that could not be handed in is found again as long as its files are there and the school has no newer one', async () => {
  const upload = jest.spyOn(uploadFileModel, 'uploadFile').mockResolvedValue(undefined)
  answerWith({ [first]: { body: {} } })
  creationCommentModel.clear()
  const [painting, paintingIntro] = ['/files/recordings/cat.jpg', '/files/recordings/cat.mp3']
  const unsent = { ...work, painting, paintingIntro }
  for (const path of [painting, paintingIntro]) await files.write(path, new Uint8Array(1))
  await expect(submitWork(unsent)).rejects.toThrow()
  expect(await findUnsentWork(7)).toEqual([painting, paintingIntro])
  expect(await findUnsentWork(8)).toBeUndefined()
  await files.remove(paintingIntro)
  expect(await findUnsentWork(7)).toBeUndefined()
  await files.write(paintingIntro, new Uint8Array(1))
  creationCommentModel.keep({ ...work, ...rest, paintingIntroDuration: 0 })
  expect(await findUnsentWork(7)).toBeUndefined()

  creationCommentModel.clear()
  upload.mockResolvedValue(rest.painting)
  await submitWork(unsent)
  creationCommentModel.clear()
  expect(await findUnsentWork(7)).toBeUndefined()
})
