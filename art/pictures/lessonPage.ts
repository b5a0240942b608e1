/*
 * Draws the pictures of a lesson's page: the tall cover column, the signs on its buttons and tabs,
 * and the wider headers and hints. Both covers run through `cover`, which lays sky, clouds and far
 * land first, then the things it is given, then the near land with a pale strip along its crest.
 * The things can therefore hide the far land but are hidden by the near one. `board` is one of
 * those things, and its place in the list decides what hangs behind it and what stands before it.
 */
import { color } from '../palette'
import { bush, cloud, firTree, hill, roundTree } from '../pieces/nature'
import { openBook, sparkle, star, talk } from '../pieces/things'
import { bird, cat, dog, house } from '../pieces/world'
import { at, box, type Drawing, dot, down, line, oval, path, scatter, within } from '../shapes'
import { picture } from '../svg'
import { tuki } from '../tuki'
import { reading, waving } from '../tuki/poses'

/**
 * Applies to the covers alone; the other pictures state their own size. The hills' last points at
 * 487 and the board's right side at 473, which is 487 - 14, are written out and must follow a
 * change of the width.
 */
const [width, height] = [487, 834]

/** The board that carries a lesson's name and aim; its upper edge is bent like the name. */
const board = (top: number, bottom: number, wood: string, woodDeep: string): Drawing => {
  // Returns the closed outline of the board, grown by `edge` on every side. Using one function for
  // wood and paper keeps their bends parallel, so the visible frame stays even.
  const outline = (edge: number) => {
    // For the board from 184 to 492, an edge of 0 gives the sides 14 and 473, and an edge of 8
    // gives 6 and 481 with a height from 176 to 500. A margin of 6 units remains on either side of
    // the column, which is the most that `edge` can still grow before the wood is cut.
    const [left, right, upper, lower] = [14 - edge, 473 + edge, top - edge, bottom + edge]
    // Runs clockwise from the left side. The long curve starts and ends at `upper` + 22 with its
    // handles at `upper` - 8, so its middle rises to half a unit above `upper`: for 184 that is a
    // bend from 206 up to 183.5. The side begins at `upper` + 66 and ends at `lower` - 34, so a
    // board must be more than 100 high or its sides would cross; the two used here are 308 and
    // 218.
    return `M${left} ${upper + 66}C${left} ${upper + 36} ${left + 12} ${upper + 28} ${left + 36} ${upper + 22}C${left + 140} ${upper - 8} ${right - 140} ${upper - 8} ${right - 36} ${upper + 22}C${right - 12} ${upper + 28} ${right} ${upper + 36} ${right} ${upper + 66}L${right} ${lower - 34}C${right} ${lower - 12} ${right - 12} ${lower} ${right - 34} ${lower}L${left + 34} ${lower}C${left + 12} ${lower} ${left} ${lower - 12} ${left} ${lower - 34}Z`
  }
  // The dark copy lies 7 lower and comes first, so only its lower rim shows, as the thickness of
  // the wood. The paper must come last, as either layer of wood would cover it. The whole board
  // thus reaches 15 below `bottom`, to 507 for a bottom of 492.
  return [...at(0, 7, path(outline(8), woodDeep)), ...path(outline(8), wood), ...path(outline(0), '#FFFDF7')]
}

/** The whole left column of a lesson's page. The board's words are the app's. */
const cover = (sky: readonly [string, string], far: string, near: string, things: Drawing) =>
  picture(width, height, [
    ...box(0, 0, width, height, 0, down(0, 640, ...sky)),
    ...at(150, 128, cloud(color.white, 0.9), { scale: 0.9 }),
    ...at(392, 84, cloud(color.white, 0.85), { scale: 1.1 }),
    ...hill('0,640 120,608 260,634 487,596', height, far),
    ...things,
    ...hill('0,742 150,730 330,746 487,732', height, color.white, 0.5),
    ...hill('0,750 150,738 330,754 487,740', height, near),
  ])

/** Small and white, for coloured buttons. */
const sign = (drawing: Drawing) => picture(32, 32, at(16, 16, drawing))
/** Beside the title of a tab. */
const tab = (ground: string, drawing: Drawing, scale = 0.2) =>
  picture(32, 32, [...dot(16, 16, 15, ground), ...at(16, 16, drawing, { scale })])

/**
 * The table below is evaluated as the module loads, so this constant has to stand above it.
 */
const { white } = color

/**
 * In `cover`, the two wooden lines start at y 490, behind the board, which hides their upper ends;
 * Tuki comes after the board, so the raised hands lie in front of it. The phonics board ends
 * higher, at 330, and leaves room for the animals, whose feet at 714 stay above the near land's
 * crest. `flower` is one petal turned five times by 72 degrees, with the middle painted last to
 * cover the inner ends. In `playback`, the darker bar reaches 3 units lower and shows as a rim, so
 * it must be painted first.
 */
export const lessonPage = {
  cover: cover(['#8FDBFF', '#E3F7FF'], '#8FE3C0', '#5CC8F7', [
    ...at(66, 662, firTree(), { scale: 1.5 }),
    ...at(430, 640, roundTree(), { scale: 1.4 }),
    ...line('M120 490L112 560M367 490L375 560', 9, color.woodDeep),
    ...board(184, 492, color.woodLight, color.wood),
    ...at(
      129,
      510,
      tuki({
        eyes: 'happy',
        mouth: 'open',
        left: { raise: 150, bend: -20, hand: 'open' },
        right: { raise: 150, bend: -20, hand: 'open' },
      }),
      { scale: 0.96 },
    ),
  ]),
  /** Phonics lessons have a name and no aim. */
  cover_phonics: cover(['#A9CDF0', '#E8F3FD'], '#BFD9F2', '#8DB8E0', [
    ...at(420, 650, roundTree('#9CC7EA', '#7FB0DA'), { scale: 1.5 }),
    ...board(112, 330, '#FFD98A', '#F0B94E'),
    ...at(112, 714, cat(), { scale: 2 }),
    ...at(374, 714, dog(), { scale: 2 }),
    ...at(250, 520, bird(), { scale: 1.7 }),
    ...at(160, 436, talk(92, 62, white, color.red)),
    ...at(392, 470, talk(92, 62, white, color.leaf)),
  ]),

  tab_word: tab(color.skySoft, openBook(), 0.2),
  tab_sentence: tab(color.leafSoft, at(0, 4, talk(92, 66, color.leaf, white)), 0.2),
  tab_story: tab(color.grapeSoft, at(0, 36, house(color.cream, color.grape, color.grapeDeep)), 0.21),
  tab_strengthen: tab(color.honeySoft, star(), 0.2),

  before_test: sign([
    ...line('M-8 -9L3 -9C7 -9 9 -7 9 -3L9 9L-4 9C-7 9 -8 7 -8 5Z', 2.8, white),
    ...line('M-3 -3L4 -3M-3 3L2 3', 2.6, white),
  ]),
  after_test: sign([...line('M-10 10L-8 3L5 -10L10 -5L-3 8Z', 2.8, white), ...line('M3 10L10 10', 2.6, white)]),

  grammar: picture(32, 32, [...box(1, 1, 30, 30, 9, color.sky), ...line('M9 22L16 9L23 22M11.5 18L20.5 18', 3, white)]),
  culture: picture(32, 32, [
    ...box(1, 1, 30, 30, 9, color.honey),
    ...line('M16 7C28 7 28 25 16 25C4 25 4 7 16 7ZM16 7C11 11 11 21 16 25C21 21 21 11 16 7M7.5 16L24.5 16', 2.2, white),
  ]),
  lamp: picture(48, 48, [
    ...dot(24, 24, 23, color.honeySoft),
    ...path('M24 8C34 8 40 16 37 24C35 29 31 30 30 35L18 35C17 30 13 29 11 24C8 16 14 8 24 8Z', color.sun),
    ...path('M24 12C18 12 14 16 14 21C15 17 19 14 24 12Z', white, 0.8),
    ...box(18, 36, 12, 6, 3, color.stoneDeep),
  ]),
  flower: picture(
    40,
    40,
    at(20, 20, [
      ...[0, 72, 144, 216, 288].flatMap((turn) => at(0, 0, oval(0, -9.5, 6.8, 8, '#FFB1C8'), { turn })),
      ...dot(0, 0, 5.5, color.sun),
    ]),
  ),
  lock: picture(40, 40, [
    ...dot(20, 20, 20, '#000000', 0.35),
    ...line('M14 19L14 14C14 6 26 6 26 14L26 19', 3, white),
    ...box(11, 18, 18, 13, 4, white),
    ...dot(20, 24, 2.2, color.ink),
  ]),
  playback: picture(188, 56, [
    ...box(0, 3, 188, 53, 26.5, '#3AA873'),
    ...box(0, 0, 188, 53, 26.5, color.leaf),
    ...dot(30, 26.5, 17, white, 0.28),
    ...path('M26 18C26 17 27 16 28.5 17L39 24.5C40.5 25.5 40.5 27.5 39 28.5L28.5 36C27 37 26 36 26 35Z', white),
  ]),

  /** Over a story that brings no picture of its own. */
  story_head: picture(529, 145, [
    ...within(box(0, 0, 529, 145, 16, ''), [
      ...box(0, 0, 529, 145, 0, down(0, 145, '#CFC4FF', '#F3F0FF')),
      ...at(90, 50, cloud(white, 0.85), { scale: 0.7 }),
      ...at(452, 40, cloud(white, 0.8), { scale: 0.6 }),
      ...hill('0,116 150,102 340,118 529,100', 145, '#BDB2FF'),
      ...at(196, 8, tuki({ eyes: 'happy', ...reading() }), { scale: 0.57 }),
      ...at(120, 116, bush('#A596FA', '#8E7BFF'), { scale: 0.7 }),
      ...at(400, 112, bush('#A596FA', '#8E7BFF'), { scale: 0.8 }),
      ...scatter('160,40 350,34 384,74', sparkle(color.sunLight), { scale: 0.5 }),
    ]),
  ]),
  /** Where two people talk and nobody drew them. */
  dialog: picture(529, 230, [
    ...box(0, 0, 529, 230, 0, down(0, 230, '#BDEBFF', '#EAF9FF')),
    ...hill('0,190 160,172 340,192 529,170', 230, color.leafLight),
    ...at(104, 60, tuki({ mouth: 'open', look: [6, 0], left: waving }), { scale: 0.7 }),
    ...at(392, 206, dog(), { scale: 1.9 }),
    ...at(300, 62, talk(88, 60, white, color.sky)),
  ]),

  guide_bubble: picture(240, 110, [
    ...path('M176 34L214 4C218 1 221 4 219 8L206 44Z', color.sky),
    ...box(0, 24, 240, 86, 30, color.sky),
    ...path('M30 32C60 29 120 29 150 32C110 34 60 36 22 46C22 38 24 33 30 32Z', white, 0.3),
  ]),
  guide_corner: picture(12, 12, line('M1.5 11L1.5 6C1.5 3 3 1.5 6 1.5L11 1.5', 3, white)),
  hint_arrow: picture(48, 22, [...line('M3 15C14 4 28 4 41 11', 2.8, color.sky), ...line('M34 4L42 11.5L32 16', 2.8, color.sky)]),
}
