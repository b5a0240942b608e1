/** @jest-environment node */
import { artCourses } from './demo/art/courses'
import { findLessonInfo } from './demo/lessonContent'
import { createVisitor } from './visitor'

beforeEach(() => jest.spyOn(console, 'log').mockImplementation())

const work = (roomId: number) => ({
  roomId,
  lessonId: 2325,
  painting: '/upload/images/a.jpg',
  paintingName: '毛毛虫',
  paintingIntro: '',
})

test('a work belongs to a class that its learner was in, and is new only once', async () => {
  const { ask, signIn } = createVisitor()
  await signIn({ mobile: '8613800000015' })
  const send = async (path: string, roomId: number) =>
    (await ask('POST', `/s/progress/paintings/${path}/${roomId}`, { body: work(roomId) })).status
  const own = 822_425
  expect(await send('rooms', own)).toBe(404)
  expect(await send('room', own)).toBe(200)
  expect(await send('room', own)).toBe(400)
  expect(await send('rooms', own)).toBe(200)
  expect((await ask('GET', '/s/lessons/2325/studentWorkReview/latest')).body).toMatchObject({ roomId: own, status: 2 })

  // Another child of the family was never there, and one was ill.
  await signIn({ mobile: '8613800000015', subAccountId: 102_402 })
  expect(await send('room', own)).toBe(400)
  expect((await ask('GET', `/s/progress/paintings/room/${own}`)).body).toEqual({})
  await signIn({ mobile: '8613800000015', subAccountId: 102_404 })
  expect(await send('room', 845_000)).toBe(400)
})

test('what a teacher has seen hangs in the gallery, and a theatre opens with what a lesson took', async () => {
  const { ask, signIn } = createVisitor()
  await signIn()
  expect((await ask('GET', '/s/gallery/paintings')).body).toMatchObject({ total: 1 })
  const met: { categoryId: number }[] = (await ask('GET', '/s/gallery/materials')).body
  expect(met.map(({ categoryId }) => categoryId)).toEqual([223, 225])
})

test('any film answers with a picture of its beginning', async () => {
  const { ask } = createVisitor()
  const snapshot = { query: { 'x-oss-process': 'video/snapshot,t_280,f_jpg' } }
  for (const film of ['/ryv/art/cat_1.mp4', '/upload/videos/mine.mp4'])
    expect((await ask('GET', film, snapshot)).status).toBe(200)
})

test('every lesson has a picture of what it leads to, and films of how it is made', async () => {
  const { ask } = createVisitor()
  const lessons = artCourses.flatMap(({ chapters }) => chapters.flatMap((chapter) => chapter.lessons))
  const files = lessons.flatMap(({ id }) => {
    const { coverUri, demoUris = [] } = findLessonInfo(id)!
    return [coverUri!, ...demoUris.flat().map(({ uri }) => uri)]
  })
  const replies = await Promise.all([...new Set(files)].map(async (file) => [file, (await ask('GET', file)).status]))
  expect(replies.filter(([, status]) => status !== 200)).toEqual([])
})
