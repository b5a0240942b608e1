import { type HomeworkEditorNode, type HomeworkTest, NodeBId, readExercise, TestGameId, TestStage } from './exercise'
import { createHomework, getAnswers } from './record'

const { Page, Image, Label, RichText, Video } = NodeBId
const node = (bid: NodeBId, name: string, content: Partial<HomeworkEditorNode> = {}): HomeworkEditorNode => ({
  id: 1,
  bid,
  name,
  ...content,
})
const write = (nodes: HomeworkEditorNode[], gameId?: string): HomeworkTest => ({
  id: 7,
  name: '',
  stage: TestStage.PostClass,
  template: { gameId },
  editor: { nodes: [node(Page, 'page', { nodes })] },
})

test('the card shows what the editor has put on the page, and nothing else', () => {
  const exercise = readExercise(
    write([
      node(Label, 'title', { texts: [{ text: 'Old' }] }),
      node(Label, 'title', { texts: [{ text: 'New' }, { text: 'more' }] }),
      node(Image, 'questionPic', { file: { uri: '/a.png' } }),
      node(Image, 'decoration', { file: { uri: '/b.png' } }),
      node(Video, 'questionVideo', { file: { uri: '/c.mp4' } }),
      node(RichText, 'question', { texts: [{ text: 'one\n' }, { text: 'two' }] }),
      node(Label, 'question', { text: 'three' }),
      node(Label, 'tipText', { text: 'slowly' }),
    ]),
  )
  expect(exercise).toMatchObject({
    title: 'New',
    pictures: ['/a.png'],
    videos: ['/c.mp4'],
    lines: ['one', 'two', 'three'],
    tips: ['slowly'],
  })
})

const record = node(Image, 'record')
test.each([
  ['a photo', [], undefined, ['photo']],
  [
    'a voice, however deep it is asked for',
    [node(Label, 'a', { nodes: [node(Label, 'b', { nodes: [record] })] })],
    undefined,
    ['recording'],
  ],
  ['a voice or a video', [record], TestGameId.Speech, ['recording', 'video']],
  ['nothing that this app knows', [], 'Maze-B07', undefined],
])('an exercise asks for %s', (_, nodes, gameId, kinds) => expect(readExercise(write(nodes, gameId)).kinds).toEqual(kinds))

test('answers are handed in by the order of their tests, with all that the school keeps with them, and none is empty', () => {
  const answers = getAnswers({
    testId: 9,
    lessonId: 1,
    subTests: [
      { testId: 12, result: 'b.jpg', seenAt: 5 },
      { testId: 9, result: 'a.jpg' },
      { testId: 10, result: '' },
      { testId: 11 },
    ],
  })
  const { tests, testSummary } = createHomework(answers, 61.9, { roomId: 3, teacherId: 4 })
  expect(testSummary).toEqual({ score: 100, category: '', seconds: 61 })
  expect(tests).toEqual({
    testId: 9,
    roomId: 3,
    teacherId: 4,
    subTests: [
      { testId: 9, result: 'a.jpg' },
      { testId: 12, result: 'b.jpg', seenAt: 5 },
    ],
  })
})
