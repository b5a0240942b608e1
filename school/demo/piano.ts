import { pick } from 'es-toolkit'
import { PianoSeries } from '../../src/core/constants/piano'
import { AppId } from '../../src/core/constants/subjectIds'
import type { PianoBookSummary, PianoScore } from '../../src/tablet/piano/pianoModels'
import { course, lesson, own } from './courseBuilder'
import { lessons } from './lessons'
import { learns, looksLike } from './people'
import type { Subject } from './subjects'

// The piano library: thirty books of old melodies and of small pieces in the manner of great ones, and pieces for six
// examinations.

/** Pieces stand as their name; then who made them, their file, and of how many pages when it is more than one. */
type Pieces = Record<string, string>
type Book = { name: string; picture: string; level: number; pieces: Pieces }
const book = (name: string, picture: string, level: number, pieces: Pieces): Book => ({ name, picture, level, pieces })

const books = {
  启蒙: [
    book('小手找朋友', 'little_star', 1, {
      小星星: '法国民歌 little_star',
      玛丽有只小羊羔: '美国儿歌 marys_lamb',
      两只老虎: '法国儿歌 brother_john',
    }),
    book('过桥划小船', 'little_boat', 1, {
      伦敦桥: '英国儿歌 london_bridge',
      划小船: '美国儿歌 row_boat',
      小蜜蜂: '德国儿歌 lightly_row',
    }),
    book('给孩子们的拜厄', 'pencil', 1, {
      '五指散步（仿拜厄）': '仿拜厄 five_fingers',
      '两只手说悄悄话（仿拜厄）': '仿拜厄 talking_hands',
      '小圆舞曲（仿拜厄）': '仿拜厄 little_waltz',
    }),
    book('睡前五分钟', 'lullaby', 1, { 摇篮曲: '勃拉姆斯 lullaby', 月光下: '法国民歌 by_moonlight' }),
    book('节日里的琴声', 'gift', 2, {
      铃儿响叮当: '皮尔彭特 sleigh_bells',
      圣诞树: '德国民歌 christmas_tree 2',
      平安夜: '格鲁伯 silent_night 2',
    }),
    book('帽子上的羽毛', 'feather', 2, { 杨基歌: '美国民歌 yankee_doodle', '噢，苏珊娜': '福斯特 oh_susanna' }),
    book('布谷鸟来做客', 'spring', 2, { 布谷鸟: '德国儿歌 cuckoo', 小鸟都来了: '德国民歌 birds' }),
  ],
  进步: [
    book('给孩子们的哈农', 'clock', 2, {
      '哈农 第 1 首': '哈农 hanon',
      '两步一回头（仿哈农）': '仿哈农 two_ahead',
      '青蛙跳荷叶（仿哈农）': '仿哈农 little_frog',
    }),
    book('车尔尼小步走', 'hills', 2, { '小溪（仿车尔尼）': '仿车尔尼 brook 2', '跳房子（仿车尔尼）': '仿车尔尼 hopscotch' }),
    book('巴赫家的小本子', 'notebook', 3, { G大调小步舞曲: '佩措尔德 minuet 2', 'C大调前奏曲（选段）': '巴赫 prelude 2' }),
    book('欢乐颂和它的朋友', 'joy', 2, { 欢乐颂: '贝多芬 ode_to_joy', '欢乐颂，左手来唱': '贝多芬 ode_left' }),
    book('莫扎特六岁啦', 'cake', 3, {
      '生日小步舞曲（仿莫扎特）': '仿莫扎特 birthday_minuet',
      A大调奏鸣曲主题: '莫扎特 andante',
    }),
    book('农夫唱着歌回家', 'farm', 3, { 王老先生有块地: '美国民歌 macdonald', 山谷里的农夫: '美国儿歌 dell' }),
    book('玩具箱音乐会', 'balloon', 4, {
      '木头士兵进行曲（仿柴可夫斯基）': '仿柴可夫斯基 wooden_soldiers 2',
      黄鼠狼蹦出来: '英国儿歌 weasel',
    }),
    book('小奏鸣曲第一步', 'first_snow', 4, {
      'C大调小奏鸣曲（仿克莱门蒂）': '仿克莱门蒂 sonatina 2',
      '小回旋曲（仿克莱门蒂）': '仿克莱门蒂 rondo 2',
    }),
    book('波尔卡，跳起来', 'ball', 4, { '波尔卡舞曲（仿施特劳斯）': '仿施特劳斯 polka', 康康舞: '奥芬巴赫 can_can 2' }),
  ],
  名曲: [
    book('天鹅和糖果', 'swan', 5, {
      '四小天鹅（仿柴可夫斯基）': '仿柴可夫斯基 four_swans 2',
      天鹅湖主题: '柴可夫斯基 swan_lake',
      '糖果小精灵（仿柴可夫斯基）': '仿柴可夫斯基 sugar_drops',
    }),
    book('咚咚锵，进行曲', 'drum', 6, { 土耳其进行曲: '莫扎特 turkish_march 2', '军队进行曲（仿舒伯特）': '仿舒伯特 parade' }),
    book('一年有十二首歌', 'calendar', 7, {
      '六月-船歌（仿柴可夫斯基）': '仿柴可夫斯基 barcarolle 2',
      '十一月-雪橇（仿柴可夫斯基）': '仿柴可夫斯基 sleigh_ride',
    }),
    book('肖邦的小客厅', 'rain_song', 6, {
      '夜曲 作品 9 第 2 首（选段）': '肖邦 nocturne',
      '玛祖卡（仿肖邦）': '仿肖邦 mazurka',
    }),
    book('转圈圈的勃拉姆斯', 'leaf', 7, {
      '圆舞曲op39 no.9（仿勃拉姆斯）': '仿勃拉姆斯 falling_leaf',
      '匈牙利舞曲（仿勃拉姆斯）': '仿勃拉姆斯 hungarian_dance',
    }),
    book('你追我赶的声部', 'express', 8, { 卡农: '帕赫贝尔 canon 2', '三部创意曲（仿巴赫）': '仿巴赫 three_voices' }),
    book('奏鸣曲大冒险', 'adventure', 8, {
      'C大调奏鸣曲（选段）': '莫扎特 sonata_c 2',
      惊愕交响曲主题: '海顿 surprise',
      '降E大调奏鸣曲（仿海顿）': '仿海顿 sonata_e_flat 2',
    }),
    book('给一位朋友的信', 'letter', 5, { 致爱丽丝: '贝多芬 for_elise 2', 友谊地久天长: '苏格兰民歌 auld_lang_syne' }),
  ],
  民歌: [
    book('茉莉花开', 'jasmine', 3, { 茉莉花: '江苏民歌 jasmine', '采茶扑蝶（仿福建民歌）': '仿福建民歌 tea_pickers' }),
    book('黄土坡上的歌', 'plateau', 5, {
      '信天游（仿陕北民歌）': '仿陕北民歌 over_the_hills',
      '羊儿回家（仿陕北民歌）': '仿陕北民歌 sheep_come_home',
    }),
    book('小桥流水', 'umbrella', 4, {
      '小桥流水（仿江南小调）': '仿江南小调 little_bridge',
      '采莲小曲（仿江南小调）': '仿江南小调 lotus_song',
    }),
    book('草原上的风', 'kite', 4, {
      '牧歌（仿内蒙古民歌）': '仿内蒙古民歌 grassland',
      '小马驹（仿内蒙古民歌）': '仿内蒙古民歌 little_horse',
    }),
    book('猜猜我是谁', 'fish', 3, {
      '猜谜歌（仿云南民歌）': '仿云南民歌 riddle',
      '围着火堆跳（仿云南民歌）': '仿云南民歌 fire_dance',
    }),
    book('敲锣打鼓过大年', 'lantern', 2, {
      '花鼓（仿安徽民歌）': '仿安徽民歌 flower_drum',
      '舞狮子（仿民间锣鼓）': '仿民间锣鼓 lion_dance',
    }),
  ],
}

type LibraryScore = Required<PianoScore> & { composer: string }
export type LibraryBook = PianoBookSummary & { series: PianoSeries; collections: number[]; scores: LibraryScore[] }

let lastBookId = 0
const publish = (series: PianoSeries, collections: number[], { name, picture, pieces }: Book): LibraryBook => {
  lastBookId += 1
  const bookId = lastBookId
  const scores = Object.entries(pieces).map(([name, piece], index) => {
    const [composer, file, pages = 1] = piece.split(' ')
    const scoreUris = Array.from({ length: +pages }, (_, page) => `/media/piano-score/${file}${page ? `_${page + 1}` : ''}.svg`)
    return { id: bookId * 100 + index, name, composer: composer!, bookId, scoreUris }
  })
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
        {
          id: 102_602,
          nickname: 'Toni',
          localNickname: '彤彤',
          age: 6,
          diamonds: 0,
          ...learns(2, AppId.English),
          ...looksLike('boy'),
        },
      ],
    },
  ],
}
