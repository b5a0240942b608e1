import { pick } from 'es-toolkit'
import { PianoSeries } from '../../src/core/constants/piano'
import { AppId } from '../../src/core/constants/subjectIds'
import type { PianoBookSummary, PianoScore } from '../../src/tablet/piano/pianoModels'
import { course, lesson, own } from './courseBuilder'
import { lessons } from './lessons'
import { looksLike } from './people'
import type { Subject } from './subjects'

// The piano library: thirty books of old melodies, and pieces for six examinations.

/** Pieces stand as their name and who made them. */
type Pieces = Record<string, string>
type Book = { name: string; picture: string; level: number; pieces: Pieces }
const book = (name: string, picture: string, level: number, pieces: Pieces): Book => ({ name, picture, level, pieces })

const books = {
  启蒙: [
    book('小手找朋友', 'little_star', 1, { 小星星: '法国民歌', 玛丽有只小羊羔: '美国儿歌', 两只老虎: '法国儿歌' }),
    book('过桥划小船', 'little_boat', 1, { 伦敦桥: '英国儿歌', 划小船: '美国儿歌', 小蜜蜂: '德国儿歌' }),
    book('给孩子们的拜厄', 'pencil', 1, { '拜厄 第 12 首': '拜厄', '拜厄 第 16 首': '拜厄', '拜厄 第 29 首': '拜厄' }),
    book('睡前五分钟', 'lullaby', 1, { 摇篮曲: '勃拉姆斯', 月光下: '法国民歌' }),
    book('节日里的琴声', 'gift', 2, { 铃儿响叮当: '皮尔彭特', 圣诞树: '德国民歌', 平安夜: '格鲁伯' }),
    book('帽子上的羽毛', 'off_we_go', 2, { 杨基歌: '美国民歌', '噢，苏珊娜': '福斯特' }),
    book('布谷鸟来做客', 'spring', 2, { 布谷鸟: '德国儿歌', 小鸟都来了: '德国民歌' }),
  ],
  进步: [
    book('给孩子们的哈农', 'clock', 2, { '哈农 第 1 首': '哈农', '哈农 第 2 首': '哈农', '哈农 第 5 首': '哈农' }),
    book('车尔尼小步走', 'hills', 2, {
      '车尔尼 作品 599 第 11 首': '车尔尼',
      '车尔尼 作品 599 第 19 首': '车尔尼',
      '车尔尼 作品 599 第 45 首': '车尔尼',
    }),
    book('巴赫家的小本子', 'notebook', 3, { G大调小步舞曲: '佩措尔德', g小调小步舞曲: '佩措尔德', 风笛舞曲: '佚名' }),
    book('欢乐颂和它的朋友', 'joy', 2, { 欢乐颂: '贝多芬', G大调苏格兰舞曲: '贝多芬' }),
    book('莫扎特六岁啦', 'cake', 3, { F大调小步舞曲: '莫扎特', 降B大调快板: '莫扎特' }),
    book('农夫唱着歌回家', 'farm', 3, { 快乐的农夫: '舒曼', 士兵进行曲: '舒曼', 旋律: '舒曼' }),
    book('玩具箱音乐会', 'balloon', 4, {
      木头士兵进行曲: '柴可夫斯基',
      古老的法国歌曲: '柴可夫斯基',
      那不勒斯小曲: '柴可夫斯基',
    }),
    book('小奏鸣曲第一步', 'first_snow', 4, { C大调小奏鸣曲: '克莱门蒂', F大调小奏鸣曲: '克莱门蒂' }),
    book('波尔卡，跳起来', 'ball', 4, { 波尔卡舞曲: '格林卡', 安娜波尔卡: '约翰·施特劳斯' }),
  ],
  名曲: [
    book('天鹅和糖果', 'frog_concert', 5, { 四小天鹅: '柴可夫斯基', 糖果仙子之舞: '柴可夫斯基' }),
    book('咚咚锵，进行曲', 'drum', 6, { 土耳其进行曲: '莫扎特', 军队进行曲: '舒伯特' }),
    book('一年有十二首歌', 'calendar', 7, {
      '三月-云雀之歌': '柴可夫斯基',
      '六月-船歌': '柴可夫斯基',
      '十一月-雪橇': '柴可夫斯基',
    }),
    book('肖邦的小客厅', 'rain_song', 6, { a小调圆舞曲: '肖邦', '玛祖卡 作品 68 第 3 首': '肖邦', A大调前奏曲: '肖邦' }),
    book('转圈圈的勃拉姆斯', 'leaf', 7, {
      '圆舞曲op39 no.9': '勃拉姆斯',
      '圆舞曲op39 no.15': '勃拉姆斯',
      '匈牙利舞曲 第 5 首': '勃拉姆斯',
    }),
    book('你追我赶的声部', 'express', 8, { '二部创意曲 第 1 首': '巴赫', '三部创意曲 第 1 首': '巴赫' }),
    book('奏鸣曲大冒险', 'adventure', 8, { 降E大调奏鸣曲: '海顿', C大调奏鸣曲: '莫扎特' }),
    book('给一位朋友的信', 'letter', 5, { 致爱丽丝: '贝多芬', 威尼斯船歌: '门德尔松' }),
  ],
  民歌: [
    book('茉莉花开', 'jasmine', 3, { 茉莉花: '江苏民歌', 采茶扑蝶: '福建民歌' }),
    book('黄土坡上的歌', 'plateau', 5, { 信天游: '陕北民歌', 绣荷包: '山西民歌' }),
    book('小桥流水', 'umbrella', 4, { 紫竹调: '江南民歌', 无锡景: '江苏民歌' }),
    book('草原上的风', 'kite', 4, { 牧歌: '内蒙古民歌', 森吉德玛: '内蒙古民歌' }),
    book('猜猜我是谁', 'fish', 3, { 猜调: '云南民歌', 放马山歌: '云南民歌' }),
    book('敲锣打鼓过大年', 'lantern', 2, { 凤阳花鼓: '安徽民歌', 老八板: '民间乐曲' }),
  ],
}

/** Those that have been engraved. All others are still being written down. */
const pages: Record<string, string | undefined> = {
  摇篮曲: 'lullaby',
  平安夜: 'silent_night silent_night_2',
  '噢，苏珊娜': 'oh_susanna',
  小鸟都来了: 'birds',
  小星星: 'little_star',
  玛丽有只小羊羔: 'marys_lamb',
  两只老虎: 'brother_john',
  伦敦桥: 'london_bridge',
  小蜜蜂: 'lightly_row',
  月光下: 'by_moonlight',
  铃儿响叮当: 'sleigh_bells',
  杨基歌: 'yankee_doodle',
  布谷鸟: 'cuckoo',
  欢乐颂: 'ode_to_joy',
  G大调小步舞曲: 'minuet',
  茉莉花: 'jasmine',
}

type LibraryScore = Required<PianoScore> & { composer: string }
export type LibraryBook = PianoBookSummary & { series: PianoSeries; collections: number[]; scores: LibraryScore[] }

let lastBookId = 0
const publish = (series: PianoSeries, collections: number[], { name, picture, pieces }: Book): LibraryBook => {
  lastBookId += 1
  const bookId = lastBookId
  const scores = Object.entries(pieces).map(([name, composer], index) => ({
    id: bookId * 100 + index,
    name,
    composer,
    bookId,
    scoreUris: (pages[name] ?? 'being_written').split(' ').map((file) => `/media/piano-score/${file}.svg`),
  }))
  return { id: bookId, name, logoUri: `/media/piano-book/${picture}.svg`, published: true, series, collections, scores }
}

const everything = { id: 20, name: '全部' }
const themes = Object.keys(books).map((name, index) => ({ id: 21 + index, name }))
const comingSoon = { id: 29, name: '即将上新' }
const examinations = ['一、二级', '三、四级', '五、六级', '七、八级'].map((name, index) => ({ id: 11 + index, name }))

/** What each series is sorted into. */
export const collections: Partial<Record<PianoSeries, { id: number; name: string }[]>> = {
  [PianoSeries.Base]: [everything, ...themes, comingSoon],
  [PianoSeries.Test]: examinations,
}

const allBooks = Object.values(books).flat()
export const library = [
  ...Object.values(books).flatMap((members, index) =>
    members.map((member) => publish(PianoSeries.Base, [everything.id, themes[index]!.id], member)),
  ),
  ...[...'一二三四五六'].map((grade, index) => {
    const pieces = Object.assign({}, ...allBooks.filter(({ level }) => level === index + 1).map(({ pieces }) => pieces))
    const collection = examinations[Math.floor(index / 2)]!
    return publish(PianoSeries.Test, [collection.id], book(`钢琴考级 ${grade}级`, `grade_${index + 1}`, index + 1, pieces))
  }),
]

const { littleStar } = lessons
const practice = course(
  '',
  littleStar.id,
  { ...pick(littleStar.course, ['id', 'seriesId', 'name', 'nameEn']), level: 1 },
  { '': [lesson('songs', littleStar.name)] },
)

export const pianoSubject: Subject = {
  courses: [practice],
  families: [
    {
      login: '13800000017',
      about: 'China: Mimi, who plays the piano, and Toni, who would like to',
      account: { mobile: '8613800000017' },
      learners: [
        {
          id: 102_601,
          nickname: 'Mimi',
          localNickname: '咪咪',
          age: 8,
          diamonds: 60,
          level: 2,
          userApps: { [AppId.English]: { level: 2, vip: 1 }, [AppId.Piano]: { level: 1, vip: 1 } },
          courses: [own(practice, [], true)],
          nextClass: littleStar,
          ...looksLike('girl'),
        },
        { id: 102_602, nickname: 'Toni', localNickname: '彤彤', age: 6, diamonds: 0, level: 2, ...looksLike('boy') },
      ],
    },
  ],
}
