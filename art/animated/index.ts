/*
 * Gathers the films and series into one map from file name to content and writes nothing itself;
 * `draw.ts` compares and saves what it gets. A film becomes JSON under its own `name`, so
 * `loading` ends up in tuki-loading.json. A series becomes numbered PNG pictures in its folder,
 * twice as wide in pixels as in units: 1112 gives 2224.
 */
import { picture, toSvg } from '../svg'
import { hello } from './films/hello'
import { loading } from './films/loading'
import { read } from './films/read'
import { sing } from './films/sing'
import { skateboard } from './films/skateboard'
import { sleep } from './films/sleep'
import { wait } from './films/wait'
import { toLottie } from './lottie'
import { toPng } from './png'
import { book } from './series/book'
import { doubt } from './series/doubt'
import { encourage } from './series/encourage'
import { happy } from './series/happy'
import { kiss } from './series/kiss'

/**
 * A map holds one entry for each name, so of two films with the same `name` the later would
 * replace the earlier.
 */
const films = [loading, read, sing, skateboard, sleep, wait, hello]

const [companion, stage] = [
  [240, 240],
  [1112, 420],
] as const
/**
 * The place in `pictures` gives the number, so a drawing put in between renames the files of those
 * after it.
 */
const series = [
  { folder: 'test-book', size: companion, pictures: book },
  { folder: 'test-doubt', size: companion, pictures: doubt },
  { folder: 'test-kiss', size: companion, pictures: kiss },
  { folder: 'test-encourage', size: stage, pictures: encourage },
  { folder: 'test-happy', size: stage, pictures: happy },
]

/** The pictures of each series by name, like those that stand still. */
export const seriesPictures = Object.fromEntries(
  series.map(({ folder, size: [width, height], pictures }) => [
    folder,
    Object.fromEntries(pictures.map((drawing, index) => [`pic_${index + 1}`, picture(width, height, drawing)])),
  ]),
)

/** Everything that moves, by file name. */
export const animatedFiles = () =>
  new Map([
    ...films.map((film) => [`${film.name}.json`, Buffer.from(`${JSON.stringify(toLottie(film))}\n`)] as const),
    ...Object.entries(seriesPictures).flatMap(([folder, pictures]) =>
      // Tablets show two points for each unit.
      Object.entries(pictures).map(([name, one]) => [`${folder}/${name}.png`, toPng(toSvg(one), one.width * 2)] as const),
    ),
  ])
