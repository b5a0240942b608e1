import type { TestInfo } from '@/core/models/testModel'

// What a homework asks, as the school's editor writes it down.

export enum TestStage {
  PreClass = 0,
  PostClass = 1,
}

export enum NodeBId {
  Page = 2,
  Image = 4,
  Label = 5,
  RichText = 6,
  Video = 11,
}

export enum NodeName {
  Title = 'title',
  QuestionText = 'question',
  QuestionVideo = 'questionVideo',
  QuestionImage = 'questionPic',
  TipText = 'tipText',
  Record = 'record',
}

export enum TestGameId {
  Writing = 'RD-A01',
  Speech = 'Speech-A01',
}

export type HomeworkEditorNode = {
  id: number
  bid: NodeBId
  name: string
  nodes?: HomeworkEditorNode[]
  texts?: { text: string }[]
  text?: string
  file?: { uri: string }
}

export type HomeworkTest = {
  id: number
  name: string
  stage: TestStage
  template?: { gameId?: string }
  editor?: { nodes?: HomeworkEditorNode[]; uris?: string[] }
  /** A picture to print and to work on. */
  form?: { data?: { dowloadImage?: { uri?: string } } }
}

export const getStageTests = ({ testv2 = [] }: Pick<TestInfo, 'testv2'>, stage: TestStage) =>
  (testv2 as HomeworkTest[]).filter((test) => test.stage === stage)

const withInner = (nodes: HomeworkEditorNode[] = []): HomeworkEditorNode[] =>
  nodes.flatMap((node) => [node, ...withInner(node.nodes)])

/** Missing where the app has no way to answer such a test. */
const getAnswerKinds = ({ template, editor }: HomeworkTest) => {
  const gameId = template?.gameId || TestGameId.Writing
  if (gameId === TestGameId.Speech) return ['recording', 'video'] as const
  if (gameId !== TestGameId.Writing) return undefined
  const asksForVoice = withInner(editor?.nodes).some(({ bid, name }) => bid === NodeBId.Image && name === NodeName.Record)
  return asksForVoice ? (['recording'] as const) : (['photo'] as const)
}

/** What stands on the card of a test. Files are named as the school names them. */
export const readExercise = (test: HomeworkTest) => {
  const nodes = (test.editor?.nodes ?? []).flatMap((page) => (page.bid === NodeBId.Page ? (page.nodes ?? []) : []))
  const find = (wanted: NodeName, ...bids: NodeBId[]) =>
    nodes.filter(({ name, bid }) => name === wanted && (!bids.length || bids.includes(bid)))
  const getFiles = (found: HomeworkEditorNode[]) => found.flatMap(({ file }) => file?.uri || [])
  return {
    title: find(NodeName.Title).at(-1)?.texts?.[0]?.text,
    pictures: getFiles(find(NodeName.QuestionImage, NodeBId.Image)),
    videos: getFiles(find(NodeName.QuestionVideo, NodeBId.Video)),
    lines: find(NodeName.QuestionText, NodeBId.RichText, NodeBId.Label).flatMap(({ bid, texts = [], text = '' }) =>
      bid === NodeBId.Label ? text : texts.map((line) => line.text?.replace(/[\r\n]/g, '') ?? ''),
    ),
    tips: find(NodeName.TipText, NodeBId.Label).flatMap(({ text }) => text || []),
    worksheet: test.form?.data?.dowloadImage?.uri,
    kinds: getAnswerKinds(test),
  }
}
export type Exercise = ReturnType<typeof readExercise>
