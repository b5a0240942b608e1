import { at, box, type Drawing, path, within } from '../shapes'
import { type Picture, picture } from '../svg'
import { type Book, pageSize, text } from './record'

// Books of which only the beginning can be read: one page, with the cover beside it.

const papers = ['#FDE9C9', '#DDF3E4', '#DCEBFB', '#F6E0EA', '#E6E1F7']

/** A card that lies a little askew, and its shadow. */
const openBeside = (cover: Picture, paper: string, turn: number): Picture => {
  const scale = Math.min(830 / cover.height, 740 / cover.width)
  const [width, height] = [cover.width * scale, cover.height * scale]
  const frame = box(-width / 2, -height / 2, width, height, 40, paper)
  const card: Drawing = [
    ...box(-width / 2 + 14, -height / 2 + 20, width, height, 40, '#23395B', 0.14),
    ...within(frame, at(-width / 2, -height / 2, cover.drawing, { scale })),
  ]
  return picture(pageSize.width, pageSize.height, [
    ...box(0, 0, pageSize.width, pageSize.height, 0, paper),
    ...path('M0 960 C500 900 1300 1060 2001 940 L2001 1125 L0 1125 Z', '#FFFFFF', 0.5),
    ...at(1350, 552, card, { turn }),
  ])
}

const size = 62
export const openBook = ({ cover, ...book }: Omit<Book, 'pages'>, index: number): Book => {
  const sentences = book.summary.match(/.+?[.!?](?=\s|$)/g)!.map((sentence) => sentence.trim())
  const picture = openBeside(cover, papers[index % papers.length]!, index % 2 ? 2 : -2)
  const placed = text({ x: 300, y: 330, width: 620, size }, sentences.map(breakLines))
  return { ...book, cover, pages: [{ picture, sentences: placed }] }
}
/** Lines of much the same width, which stand beside the cover. */
function breakLines(sentence: string) {
  const width = sentence.length / Math.ceil(sentence.length / 18) + 2
  const lines: string[] = []
  for (const word of sentence.split(' ')) {
    const longer = `${lines.at(-1) ?? ''} ${word}`.trim()
    if (lines.length && longer.length <= width) lines[lines.length - 1] = longer
    else lines.push(word)
  }
  return lines.join('\n')
}
