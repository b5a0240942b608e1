import { range } from 'es-toolkit'
import { books } from '../../../art/books'
import { CourseId, CourseSeriesId } from '../../../src/core/constants/courses'
import { LessonStatus } from '../../../src/core/constants/lessons'
import { AppId, BusinessType } from '../../../src/core/constants/subjectIds'
import { day } from '../../core/clock'
import type { CreditPackage, Learner, OwnCourse } from '../../core/records'
import { course, learn, lesson, own } from '../courseBuilder'
import { toSentence, toSoundPath } from '../english/topics'
import { words } from '../english/words'
import { learns, looksLike } from '../people'
import type { Subject } from '../subjects'

// Two camps, with something new for each day: a picture book to read, or three words that sound alike.

const book = (name: string, picture: string, description: string) =>
  lesson('', name, description, '', { logoUri: `/media/${picture}.svg` })
/** One that the library has, too. */
const shelved = (key: string) => book(books[key]!.name, `book-cover/${key}`, books[key]!.summary)
/** The sentence has all three words. */
const spell = (name: string, picture: string, description: string, descriptionCN: string, sentence: string) =>
  lesson('', name, description, descriptionCN, { logoUri: `/media/${picture}.svg`, sentence })

/** What somebody does is shown by the starter course. A word that no picture shows stands on toy blocks. */
const getWordPicture = (word: string) => {
  const folder = word in words ? 'word' : ['hug', 'kick', 'run', 'sing'].includes(word) ? 'starter-word' : 'blocks'
  return `/media/${folder}/${word}.svg`
}

const readingWeeks = {
  'Week 1': [
    book('Hello, Sun', 'lesson/hello', 'Tuki says good morning to everybody. Who says it back?'),
    book('Where Is My Cat?', 'lesson/animals', 'Not in the box. Not on the bed. Then the hat says miaow.'),
    book('Grandma Is Coming', 'lesson/my_family', 'Quick, clean up! Grandma has a very big bag.'),
    book('Ten Red Apples', 'camp-cover/ten_red_apples', 'Ten apples go home in a bag. The bag has a hole.'),
    shelved('jump_pip'),
    book('Up, Up, Up', 'lesson/red_kite', 'The kite wants to see the moon. Tuki has to be in bed by eight.'),
    shelved('tuki_hides'),
  ],
  'Week 2': [
    book('Splash!', 'lesson/rainy_day', 'Red boots, big puddle. What could go wrong?'),
    book('Little Fish, Big Sea', 'lesson/flying_fish', 'The little fish looks for the end of the sea.'),
    book('My First Day', 'lesson/at_school', 'Ben does not know anybody. The boy beside him does not, either.'),
    book('Good Night, Moon Rabbit', 'lesson/space', 'Somebody up there has the light on. It is time to sleep!'),
    book('A Tent in the Garden', 'lesson/weekend', 'It is dark, and something is eating the biscuits.'),
    shelved('go_little_boat'),
    shelved('who_moved_the_snowman'),
  ],
  'Week 3': [
    shelved('hello_moon'),
    shelved('my_red_ball'),
    shelved('teddy_on_the_line'),
    shelved('ten_ducks'),
    book('The Cup Is Hot', 'camp-cover/cup_is_hot', 'Blow, Tuki, blow! Oh. Where has the milk gone?'),
    book('A Star for Ben', 'camp-cover/star_for_ben', 'Ben draws a star. At night it shines.'),
    book('Bring It Back, Dog!', 'camp-cover/bring_it_back', 'The dog brings a stick, a boot and a hat. Whose hat?'),
  ],
  'Week 4': [
    shelved('bus_is_full'),
    shelved('slow_race'),
    book('Is This My House?', 'camp-cover/is_this_my_house', 'Four red doors in a row. Behind one there is soup.'),
    book('The Cloud Who Was a Sheep', 'camp-cover/cloud_sheep', 'It says “baa”. Clouds do not say “baa”.'),
    book('Tick, Tock, Late!', 'camp-cover/tick_tock', 'The clock is asleep. Who wakes up the clock?'),
    book('A Hat for the Snowman', 'camp-cover/hat_for_the_snowman', 'Too small, too big, and one hat has a bird in it.'),
    book('The Leaf Boat', 'camp-cover/leaf_boat', 'A leaf, a stick and an ant who wants to be captain.'),
  ],
  'Week 5': [
    book('Whose Umbrella?', 'camp-cover/whose_umbrella', 'It is yellow, it is open, and it is walking by itself.'),
    book('The Gift That Moved', 'camp-cover/gift_that_moved', 'Do not shake it. It is shaking already.'),
  ],
}

/** The test of the level asks for eighty books, so each is read again later: along with the teacher, then alone. */
const readAgain = (weeks: Record<string, ReturnType<typeof book>[]>, count: number) => {
  const books = Object.values(weeks).flat()
  return Object.fromEntries(
    range(count).map((week) => [`Week ${week + 1}`, range(7).map((day) => books[(7 * week + day) % books.length]!)]),
  )
}

const spellingWeeks = {
  'Week 1': [
    spell('cat, hat, bat', 'camp-cover/bat_on_hat', 'Hear the short "a".', '听出短元音 a。', 'A bat is on my hat, says the cat.'),
    spell(
      'ten, pen, hen',
      'camp-cover/hen_with_pen',
      'Hear the short "e".',
      '听出短元音 e。',
      'My hen has a pen and can count to ten.',
    ),
    spell('pig, big, dig', 'camp-cover/pig_digs', 'Hear the short "i".', '听出短元音 i。', 'The big pig can dig.'),
    spell('dog, log, fog', 'camp-cover/dog_on_log', 'Hear the short "o".', '听出短元音 o。', 'A dog sits on a log in the fog.'),
    spell('sun, run, fun', 'lesson/red_kite', 'Hear the short "u".', '听出短元音 u。', 'We run in the sun, and it is fun.'),
    spell(
      'hat, hot, hut',
      'camp-cover/hut_in_hat',
      'One letter changes, and so does the word.',
      '只换一个字母，意思就变了。',
      'It is hot in a hat in a hut.',
    ),
    spell(
      'man, pan, van',
      'camp-cover/pan_in_van',
      'Read a whole sentence by its sounds.',
      '用学过的音，拼读整句话。',
      'The man has a pan in his van.',
    ),
  ],
  'Week 2': [
    spell('bag, tag, wag', 'camp-cover/bag_with_tag', 'End with "g".', '读清词尾的 g。', 'The tag on my bag can wag.'),
    spell('bed, red, fed', 'camp-cover/red_cat_in_bed', 'End with "d".', '读清词尾的 d。', 'The red cat is fed and goes to bed.'),
    spell('sit, hit, kit', 'lesson/songs', 'End with "t".', '读清词尾的 t。', 'Sit down, and do not hit my drum kit.'),
    spell(
      'pot, hot, dot',
      'camp-cover/hot_pot',
      'Start with "p", "h" and "d".',
      '分清词首的 p、h、d。',
      'The hot pot has a red dot.',
    ),
    spell(
      'cup, pup, up',
      'word-tile/cup',
      'Take a letter away and read what is left.',
      '拿走一个字母，再读一读。',
      'The pup looks up from a cup.',
    ),
    spell(
      'pet, net, wet',
      'camp-cover/pet_in_net',
      'Put three sounds together.',
      '把三个音连起来读。',
      'My pet is in the net, and it is wet.',
    ),
    spell(
      'bug, hug, rug',
      'starter-word/hug',
      'Read a whole sentence by its sounds.',
      '用学过的音，拼读整句话。',
      'The bug on the rug wants a hug.',
    ),
  ],
  'Week 3': [
    spell(
      'ship, shop, fish',
      'word-tile/fish',
      'Two letters, one sound: "sh".',
      '两个字母一个音：sh。',
      'The fish shop is on a ship.',
    ),
    spell(
      'chin, chip, lunch',
      'word-tile/burger',
      'Two letters, one sound: "ch".',
      '两个字母一个音：ch。',
      'After lunch there is a chip on my chin.',
    ),
    spell(
      'thin, bath, moth',
      'word-tile/moth',
      'Tongue between your teeth: "th".',
      '舌尖轻轻伸出来：th。',
      'A thin moth sits by the bath.',
    ),
    spell(
      'duck, sock, kick',
      'starter-word/duck',
      'At the end "k" likes company: "ck".',
      '词尾的 ck 只发一个音。',
      'Can a duck in a sock kick?',
    ),
    spell(
      'bell, hill, doll',
      'word-tile/mountain',
      'Two letters the same, one sound: "ll".',
      '两个 l 只读一次。',
      'The doll on the hill has a bell.',
    ),
    spell(
      'ring, sing, king',
      'starter-word/sing',
      'Through the nose: "ng".',
      '用鼻子发音：ng。',
      'The king has a ring and likes to sing.',
    ),
    spell('quick, quack, queen', 'word-tile/duck', 'Never alone: "qu".', 'q 和 u 总在一起：qu。', 'Quick, the queen says quack!'),
  ],
  'Week 4': [
    spell(
      'cake, lake, snake',
      'word-tile/cake',
      'A silent "e" makes the "a" say its name.',
      '词尾 e 不发音，a 读自己的名字。',
      'The snake eats cake at the lake.',
    ),
    spell(
      'kite, bike, five',
      'word-tile/kite',
      'A silent "e" makes the "i" say its name.',
      '词尾 e 不发音，i 读自己的名字。',
      'Five of us, one bike and one kite.',
    ),
    spell(
      'nose, rose, home',
      'word-tile/flower',
      'A silent "e" makes the "o" say its name.',
      '词尾 e 不发音，o 读自己的名字。',
      'I follow my nose home to the rose.',
    ),
    spell(
      'tree, bee, three',
      'word-tile/tree',
      'Two of them sound long: "ee".',
      '两个 e 读长音：ee。',
      'The bee in the tree counts to three.',
    ),
    spell(
      'rain, train, snail',
      'starter-word/rain',
      'Side by side: "ai".',
      '手拉手读一个音：ai。',
      'The snail takes the train in the rain.',
    ),
    spell(
      'boat, goat, coat',
      'word-tile/boat',
      'Side by side: "oa".',
      '手拉手读一个音：oa。',
      'The goat in the boat needs a coat.',
    ),
    spell(
      'moon, spoon, soon',
      'word-tile/moon',
      'Round lips: "oo". And a party to end with!',
      '嘴巴圆圆的：oo。最后开个毕业派对！',
      'Soon I will eat the moon with a spoon.',
    ),
  ],
}

const meanings: Record<string, string> = {
  cat: '猫',
  hat: '帽子',
  bat: '蝙蝠',
  ten: '数字十',
  pen: '钢笔',
  hen: '母鸡',
  pig: '猪',
  big: '大的',
  dig: '挖',
  dog: '狗',
  log: '木头',
  fog: '雾',
  sun: '太阳',
  run: '跑',
  fun: '乐趣',
  hot: '热的',
  hut: '小屋',
  man: '男人',
  pan: '平底锅',
  van: '面包车',
  bag: '包',
  tag: '标签',
  wag: '摇摆',
  bed: '床',
  red: '红色的',
  fed: '喂饱了',
  sit: '坐',
  hit: '打',
  kit: '一套用具',
  pot: '锅',
  dot: '圆点',
  cup: '杯子',
  pup: '小狗',
  up: '向上',
  pet: '宠物',
  net: '网',
  wet: '湿的',
  bug: '小虫子',
  hug: '拥抱',
  rug: '地毯',
  ship: '大船',
  shop: '商店',
  fish: '鱼',
  chin: '下巴',
  chip: '薯条',
  lunch: '午饭',
  thin: '瘦的',
  bath: '浴缸',
  moth: '飞蛾',
  duck: '鸭子',
  sock: '袜子',
  kick: '踢',
  bell: '铃铛',
  hill: '小山',
  doll: '娃娃',
  ring: '戒指',
  sing: '唱歌',
  king: '国王',
  quick: '快的',
  quack: '嘎嘎叫',
  queen: '女王',
  cake: '蛋糕',
  lake: '湖',
  snake: '蛇',
  kite: '风筝',
  bike: '自行车',
  five: '五',
  nose: '鼻子',
  rose: '玫瑰',
  home: '家',
  tree: '树',
  bee: '蜜蜂',
  three: '三',
  rain: '雨',
  train: '火车',
  snail: '蜗牛',
  boat: '船',
  goat: '山羊',
  coat: '大衣',
  moon: '月亮',
  spoon: '勺子',
  soon: '很快',
}

const readingTwo = {
  'Week 1': [
    shelved('secret_cake'),
    shelved('star_in_my_boot'),
    shelved('one_last_leaf'),
    shelved('night_train'),
    shelved('lighthouse_cat'),
    shelved('chalk_door'),
    shelved('whale_below'),
  ],
  'Week 2': [shelved('behind_the_clock'), shelved('mountain_with_eyes')],
}

const reading = (level: number, id: CourseId) => ({
  id,
  seriesId: CourseSeriesId.Reading,
  level,
  name: `绘本伴读 L${level}`,
  nameEn: `Picture Books L${level}`,
})
export const readingL1 = course(BusinessType.English, 7101, reading(1, CourseId.ReadingLevel1), readAgain(readingWeeks, 12))
export const readingL2 = course(BusinessType.English, 7201, reading(2, CourseId.ReadingLevel2), readingTwo)
/** Still being written. */
const readingL3 = course(BusinessType.English, 7301, { ...reading(3, CourseId.ReadingLevel3), published: false }, {})
const dailySpelling = course(
  BusinessType.English,
  7501,
  { id: 360, seriesId: CourseSeriesId.DailySpelling, level: 1, name: '每日拼读 L1', nameEn: 'Daily Spelling L1' },
  spellingWeeks,
)

const { Done } = LessonStatus
const online = { roomId: 820_001, roomTypeId: 2 }
const finish = (firstId: number, count: number) =>
  Array.from({ length: count }, (_, index) => learn(firstId + index, Done, online))

export const readingOne = own(readingL1, finish(7101, 3), true)
export const spelling = own(dailySpelling, finish(7501, 2), true)
const readSoMany = (count: number) => own(readingL1, finish(7101, count), true)

type Rights = { until?: number; trialUntil?: number; isFrozen?: boolean; credits?: CreditPackage[] }
const reader = (id: number, nickname: string, courses: OwnCourse[], rights: Rights, spellsUntil?: number) => ({
  ...looksLike(id % 2 ? 'girl' : 'boy'),
  ...learns(1, AppId.English, AppId.Reading),
  id,
  nickname,
  age: 7,
  diamonds: 40,
  courses,
  belongings: (now: number): Partial<Learner> => {
    const { until, trialUntil, isFrozen, credits = [] } = rights
    const toTime = (days?: number) => (days ? now + days * day : null)
    return {
      credits,
      memberships: {
        [AppId.Reading]: { expiredAt: toTime(until), trialExpiredAt: toTime(trialUntil), status: isFrozen ? 1 : 0 },
      },
      camps: spellsUntil ? [{ id: 44, type: 4, beginAt: now - 3 * day, endAt: now + spellsUntil * day }] : [],
    }
  },
})

export const campsSubject: Subject = {
  courses: [readingL1, readingL2, readingL3, dailySpelling],
  teach: (taught, { id }) =>
    id === dailySpelling.id
      ? {
          vocabulary: taught.name.split(', ').map((name, index) => ({
            id: taught.id * 10 + index,
            name,
            logoUri: getWordPicture(name),
            soundUri: toSoundPath(name),
            keynote: meanings[name],
            sentence: taught.sentence,
          })),
          dialogs: [{ logoUri: taught.logoUri, sentences: [toSentence(['Tuki', taught.sentence])] }],
        }
      : {},
  families: [
    {
      login: '13800000018',
      about:
        'China: four who read in the camp: Fifi, a member, who spells too, Titi, who tries it, Jiji with credits, and Bingbing, whose membership rests',
      account: { mobile: '8613800000018' },
      learners: [
        reader(102_611, 'Fifi', [readingOne, spelling], { until: 40.2 }, 5),
        reader(102_612, 'Titi', [readSoMany(80)], { trialUntil: 0.5 }),
        reader(102_613, 'Jiji', [readSoMany(79)], { credits: [{ appId: AppId.Reading, amount: 12 }] }),
        reader(102_614, 'Bingbing', [readingOne], { until: 30, isFrozen: true }),
      ],
    },
    {
      login: '13800000022',
      about: 'China: Xixi, who is new in the reading camp',
      account: { mobile: '8613800000022' },
      learners: [reader(102_615, 'Xixi', [own(readingL1, [], true)], {})],
    },
  ],
}
