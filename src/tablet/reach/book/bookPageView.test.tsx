import { fireEvent, render, screen } from '@testing-library/react'
import { MaterialTypeId, PluginId } from '@/core/constants/courseware'
import { eventEmitter } from '@/core/events'
import { BookPageView } from './BookPageView'
import type { PagePlugin } from './pages'

const { Image, Text, Container } = PluginId
const { ErrorChecking, PictureBook } = MaterialTypeId

/** On a screen as large as the canvas. */
const show = (kind: MaterialTypeId, onPicture: () => void, ...page: PagePlugin[]) =>
  render(<BookPageView page={page} kind={kind} isCurrent={false} width={2060} height={1166} onPicture={onPicture} />)
/** The box in which a text stands. */
const getBox = (text: string) => {
  let element: HTMLElement | null = screen.getByText(text)
  while (element && !element.style.left) element = element.parentElement
  return element!.style
}
const say = (text: string, facts: Partial<PagePlugin> = {}): PagePlugin => ({ pluginId: Text, words: [{ text }], ...facts })

test('an element lies where the editor put it, a text with room to spare, and one in a box is placed by its box', () => {
  const place = { x: 582, y: 60, width: 400, height: 100 }
  show(ErrorChecking, jest.fn(), say('Out', place), { pluginId: Container, ...place, plugins: [say('In', place)] })
  expect(getBox('Out')).toMatchObject({ left: '100px', bottom: '10px', width: '480px', height: '100px' })
  expect(getBox('In')).toMatchObject({ left: '382px', bottom: '10px' })
})

test("the teacher's part stays away, and the one picture that speaks does so for every text", () => {
  const played = jest.fn()
  const ignore = eventEmitter.on('EVENT_REACH_SENTENCE_PLAY', played)
  const picture = { pluginId: Image, logoUri: '/a.svg', soundUri: 'picture' }
  const onPicture = jest.fn()
  show(
    PictureBook,
    onPicture,
    say('Answers', { mark: 'teacher', linkIds: [7] }),
    say('Touch me', { id: 7, soundUri: 'own' }),
    picture,
  )
  expect(screen.queryByText('Answers')).toBeNull()
  fireEvent.click(screen.getByText('Touch me'))
  expect(played).toHaveBeenCalledWith({ soundUri: 'picture', audioDuration: [] })
  expect(onPicture).not.toHaveBeenCalled()
  ignore()
})

test('a page that shows no picture keeps nobody waiting for one', () => {
  const onPicture = jest.fn()
  show(
    ErrorChecking,
    onPicture,
    { pluginId: Container, plugins: [say('Hello', { mark: 'teacher', linkIds: [7] }), say('Hi')] },
    { pluginId: Image, id: 7, logoUri: '/answer.svg' },
  )
  expect(onPicture).toHaveBeenCalledTimes(1)
})
