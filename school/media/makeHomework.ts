// Makes what the demo learners hand in as homework, and what teachers say to it: `npx tsx school/media/makeHomework.ts`.
// Needs ffmpeg, espeak-ng, a Chromium named in CHROMIUM, and two handwritings:
// `npm install --no-save @fontsource/zcool-kuaile @fontsource/long-cang`.
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { chromium, type Page } from 'playwright-core'
import { color } from '../../art/palette'
import { cat } from '../../art/pieces/animals/cat'
import { round } from '../../art/pieces/childrensHands/line'
import { crayon, crayonIn, felt } from '../../art/pieces/childrensHands/tools'
import { room } from '../../art/pieces/classes/grounds'
import { figure } from '../../art/pieces/figures'
import { lin } from '../../art/pieces/figures/cast'
import { each } from '../../art/pieces/landscape/chance'
import { at, box, type Drawing, line, mirror } from '../../art/shapes'
import { run, scratchFile, writeSound } from '../../art/sounds/files'
import { inRoom, rate, type Samples, trim } from '../../art/sounds/samples'
import { sayChinese } from '../../art/sounds/speech'
import { picture, toSvg } from '../../art/svg'
import { height, width, writeFilm } from './film'

const folder = join(__dirname, 'app/homework')

// Pages of paper

type Word = [text: string, x: number, y: number, size: number, hand?: 'child' | 'teacher' | 'print']
const red = '#E0463C'
const hands = {
  child: "font-family: 'child'; fill: #2F4A8C",
  teacher: `font-family: 'teacher'; fill: ${red}`,
  print: `font-family: 'Noto Sans CJK SC'; fill: ${color.ink}`,
}
const readFont = (name: string) =>
  readFileSync(require.resolve(`@fontsource/${name}/files/${name}-chinese-simplified-400-normal.woff2`)).toString('base64')

type Sheet = { size: [number, number]; drawing: Drawing; words: Word[] }
const toPage = ({ size: [width, height], drawing, words }: Sheet) => {
  const texts = words.map(
    ([text, x, y, size, hand = 'print']) => `<text x="${x}" y="${y}" style="font-size: ${size}px; ${hands[hand]}">${text}</text>`,
  )
  return toSvg(picture(width, height, drawing)).replace('</svg>', `${texts.join('')}</svg>`)
}

const createPrinter = async () => {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM })
  const page: Page = await browser.newPage()
  const faces = [
    ['child', 'zcool-kuaile'],
    ['teacher', 'long-cang'],
  ].map(([name, font]) => `@font-face { font-family: '${name}'; src: url(data:font/woff2;base64,${readFont(font!)}) }`)
  const print = async (name: string, [width, height]: [number, number], body: string) => {
    await page.setViewportSize({ width, height })
    await page.setContent(`<style>${faces.join('')} body { margin: 0; overflow: hidden }</style>${body}`)
    await page.evaluate(() => document.fonts.ready)
    const isPhoto = name.endsWith('.jpg')
    await page.screenshot({ path: join(folder, name), ...(isPhoto && { type: 'jpeg' as const, quality: 72 }) })
  }
  return {
    print: (name: string, sheet: Sheet) => print(name, sheet.size, toPage(sheet)),
    /** The page as it lies on a table. A hand that slips gets half of it. */
    photograph: (name: string, sheet: Sheet, slip = 0) => {
      const [width, height] = sheet.size
      const table = 'background: linear-gradient(100deg, #C89B6C, #B98657 30%, #CDA377 60%, #B58355)'
      const lies = `position: absolute; left: 60px; top: ${60 + slip}px; transform: rotate(${slip ? 5 : -1.2}deg)`
      const shade = 'filter: drop-shadow(0 10px 14px rgba(50, 30, 10, 0.45))'
      const body = `<div style="position: absolute; inset: 0; ${table}"></div><div style="${lies}; ${shade}">${toPage(sheet)}</div>`
      return print(name, [width + 120, height + 120], body)
    },
    close: () => browser.close(),
  }
}

// The map of the race

const ink = (d: string, width = 3.5) => line(d, width, color.ink)
const way = 'M160 840C160 700 170 640 270 640C400 640 450 700 560 640C720 550 740 420 640 360C520 290 380 380 250 290'
const flag = (chequered: boolean): Drawing => [
  ...ink('M0 0L0 -92L62 -74L0 -54'),
  ...(chequered ? ink('M20 -86L20 -60M40 -80L40 -67M0 -73L62 -74') : []),
]
const tree = ink('M-12 0L-9 -54M12 0L9 -54M-9 -52C-58 -50 -66 -104 -30 -112C-34 -160 34 -160 30 -112C66 -104 58 -50 9 -52Z')
const bridge = ink(
  'M-70 0C-40 -44 40 -44 70 0M-58 22C-34 -18 34 -18 58 22M-36 -28L-36 -46M0 -34L0 -54M36 -28L36 -46M-40 -46L40 -46',
)
const carrot = ink('M-9 0L0 34L9 0ZM0 0L0 -16M-3 0L-12 -13M3 0L12 -13')
const raceMap: Sheet = {
  size: [840, 1188],
  drawing: [
    ...box(0, 0, 840, 1188, 0, color.white),
    ...line(way, 62, color.ink),
    ...line(way, 55, color.white),
    ...at(60, 830, flag(false)),
    ...at(300, 572, tree),
    ...at(560, 650, bridge),
    ...each(3).flatMap((index) => at(700 + index * 34, 250 + (index % 2) * 16, carrot)),
    ...at(200, 250, flag(true)),
    ...line('M42 930L798 930', 2, color.stoneDeep),
  ],
  words: [
    ['龟兔赛跑路线图', 250, 92, 50],
    ['起点', 42, 872, 28],
    ['大树', 328, 570, 24],
    ['小桥', 534, 720, 24],
    ['胡萝卜地', 678, 330, 26],
    ['终点', 120, 250, 28],
    ['兔子睡着的地方：_________________', 60, 1000, 30],
    ['乌龟经过时，心里想：_______________', 60, 1064, 30],
    ['姓名：________　　日期：________', 60, 1140, 24],
  ],
}

const [green, grey] = ['#4FA84A', '#8C97A8']
const tortoise: Drawing = [
  ...crayonIn('-44,0 -40,-26 -20,-44 12,-46 36,-28 44,0', green, {}),
  ...crayon('-44,0 -40,-26 -20,-44 12,-46 36,-28 44,0', '#2F7D38', 5, { closed: true }),
  ...crayon('-18,-6 -12,-34', '#2F7D38', 4),
  ...crayon(round(60, -14, 15, 12), '#2F7D38', 5, { closed: true }),
  ...crayon('-28,2 -30,18', '#2F7D38', 7),
  ...crayon('26,2 28,18', '#2F7D38', 7),
  ...felt('56,-10 62,-6 68,-11', color.ink, 3),
]
const hare: Drawing = [
  ...crayonIn(round(0, -20, 46, 22), '#C9CFD8', {}),
  ...crayon(round(0, -20, 46, 22), grey, 5, { closed: true }),
  ...crayon(round(52, -30, 20, 18), grey, 5, { closed: true }),
  ...crayon('44,-48 22,-84 34,-88 56,-48', grey, 5),
  ...crayon('60,-48 60,-92 74,-90 68,-46', grey, 5),
  ...felt('44,-30 52,-26', color.ink, 3),
  ...felt('92,-64 114,-64 92,-40 114,-40', red, 5),
  ...felt('124,-96 154,-96 124,-64 154,-64', red, 6),
]
const drawnMap: Sheet = {
  size: raceMap.size,
  drawing: [
    ...raceMap.drawing,
    ...crayon('160,836 162,730 190,652 270,640', '#F7C21C', 16, { shake: 4 }),
    ...crayon('470,680 560,642 660,560 690,460 640,364 540,330 430,352 330,330', '#F7C21C', 16, { shake: 4 }),
    ...crayonIn('252,522 240,474 272,428 330,428 360,472 348,520', green, {}),
    ...at(356, 646, hare, { scale: 1.1 }),
    ...at(300, 320, mirror(tortoise)),
    ...each(3).flatMap((index) => at(700 + index * 34, 250 + (index % 2) * 16, crayon('0,2 0,28', '#F08A24', 10))),
    ...crayon(round(720, 130, 40), '#F7C21C', 8, { closed: true }),
    ...each(8).flatMap((index) => {
      const [x, y] = [Math.cos((index * Math.PI) / 4), Math.sin((index * Math.PI) / 4)]
      return crayon(`${720 + x * 56},${130 + y * 56} ${720 + x * 80},${130 + y * 80}`, '#F7C21C', 7)
    }),
  ],
  words: [...raceMap.words, ['大树下面', 330, 994, 38, 'child'], ['嘘，别吵醒它！', 372, 1058, 38, 'child']],
}

// The new rules

const lines = [
  '明天再比一次，',
  '我想让兔子背着书包跑。',
  '书包里要装十本书，这样才公平。',
  '乌龟可以带一把散，',
  '因为它走得慢，路上可能会下雨。',
  '谁先到终点，谁就请大家吃西瓜。',
]
const lined = (height: number): Drawing => [
  ...box(0, 0, 760, height, 0, '#FFFEFA'),
  ...each(9).flatMap((row) => line(`M40 ${190 + row * 78}L720 ${190 + row * 78}`, 1.6, '#A9CBE4')),
  ...line(`M84 0L84 ${height}`, 1.8, '#F2A6A6'),
]
const words: Word[] = [
  ['新规则', 300, 100, 56, 'child'],
  ...lines.map((text, row): Word => [text, 104, 180 + row * 78, 40, 'child']),
]
const melon = [
  ...crayonIn('560,760 580,690 640,670 700,690 716,760', '#E8503E', {}),
  ...crayon('556,764 572,690 640,664 704,690 720,764', green, 9, { closed: true }),
  ...felt('610,720 612,728', color.ink, 6),
  ...felt('660,716 662,724', color.ink, 6),
]
const rules: Sheet = { size: [760, 900], drawing: [...lined(900), ...melon], words }
const tick = (x: number, y: number) => felt(`${x},${y} ${x + 14},${y + 18} ${x + 42},${y - 26}`, red, 6)
const star = '0,-26 7,-8 26,-8 11,4 17,23 0,11 -17,23 -11,4 -26,-8 -7,-8'
const marked: Sheet = {
  size: [760, 1240],
  drawing: [
    ...lined(1240),
    ...melon,
    ...felt(round(384, 400, 24, 27), red, 4, { closed: true }),
    ...tick(560, 250),
    ...tick(684, 322),
    ...felt('104,584 300,590 520,582 690,588', red, 4),
    ...each(3).flatMap((index) => at(500 + index * 76, 1150, felt(star, red, 5, { closed: true }))),
  ],
  words: [
    ...words,
    ['伞', 440, 412, 52, 'teacher'],
    ['理由真充分！', 110, 1000, 66, 'teacher'],
    ['这个结尾老师喜欢。', 110, 1090, 66, 'teacher'],
  ],
}

// Voices, in the sounds of Chinese

const speech = {
  sorry:
    'ai1! wu1 gui1, dui4 bu5 qi3, wo3 bu4 gai1 xiao4 ni3 man4. ni3 yi2 bu4 ye3 mei2 ting2, wo3 que4 shui4 zhao2 le5. xia4 ci4 bi3 sai4, wo3 pao3 wan2 zai4 shui4!',
  sockBegun:
    'zao3 shang5 qi3 chuang2, wo3 de5 yi4 zhi1 wa4 zi5 bu2 jian4 le5! wo3 kan4 kan5 chuang2 di3 xia5, mei2 you3. wo3 kan4 kan5 shu1 bao1 li3, mei2 you3. wo3 da3 kai1 bing1 xiang1,',
  sockEnd:
    'ye3 mei2 you3! tu1 ran2, wo3 ting1 jian4 hu1 lu1 hu1 lu1 de5 sheng1 yin1. yuan2 lai2, xiao3 mao1 ba3 wo3 de5 wa4 zi5 dang4 shui4 dai4 le5!',
  rulesReview:
    'ni3 hao3 ya5! ni3 de5 xin1 gui1 ze2 wo3 du2 le5 liang3 bian4. rang4 tu4 zi5 bei1 shi2 ben3 shu1, zhe4 ge5 zhu3 yi5 you4 gong1 ping2 you4 hao3 xiao4. xia4 ci4 shi4 zhe5 duo1 xie3 yi2 ju4: wu1 gui1 ting1 dao4 xin1 gui1 ze2, hui4 zen3 me5 xiang3? qi1 dai4 ni3 de5 xia4 yi4 pian1!',
  sockReview:
    'gu4 shi5 jiang3 de5 zhen1 bang4! lao3 shi1 ting1 dao4 zui4 hou4, gan3 jin3 di1 tou2 kan4 le5 kan4 zi4 ji3 de5 wa4 zi5. hai2 hao3, liang3 zhi1 dou1 zai4. xia4 ci4 jiang3 dao4 tu1 ran2 de5 shi2 hou5, xian1 ting2 yi4 miao3, zai4 wang3 xia4 shuo1. shi4 shi5 kan4!',
}

/** Smaller people speak higher. */
const asChild = (sound: Samples): Samples =>
  new Float32Array(Math.floor(sound.length / 1.22)).map((_, index) => sound[Math.floor(index * 1.22)] ?? 0)
const keepVoice = (file: string, voice: Samples) => writeSound(file, trim(inRoom(voice, 0.08)), -18, '32k')

/** Tells the story of the sock, and moves the mouth with the voice. */
const tellStory = async (voice: Samples) => {
  const seconds = Math.ceil(voice.length / rate) + 1
  const loudAt = (time: number) => {
    const from = Math.floor(time * rate)
    return voice.slice(from, from + rate / 12).reduce((most, value) => Math.max(most, Math.abs(value)), 0)
  }
  const sock = [...line('M0 0L0 20C0 26 4 28 10 28L18 28', 11, color.red), ...line('M-5 2L5 2', 4, color.white)]
  const draw = (time: number): Drawing => {
    const swing = Math.sin(time * 1.9)
    const isFound = time > seconds * 0.78
    return [
      ...at(0, 0, room('#FFEBC2', '#F3CB8C'), { scale: width / 480 }),
      ...at(500, 330, cat({ does: 'sit', faces: 'left' }), { scale: 1.5 }),
      ...(isFound ? at(470, 300, sock, { scale: 1.3 }) : []),
      ...at(
        250,
        height - 16,
        figure(lin, {
          view: 'front',
          arms: isFound
            ? `12,-6 ${78 + 6 * swing},14`
            : `${18 + 12 * swing},${30 + 20 * swing} ${26 - 12 * swing},${34 - 16 * swing}`,
          mouth: loudAt(time) > 0.12 ? 'open' : undefined,
          nod: 2 * swing,
        }),
        { scale: 1.9 },
      ),
    ]
  }
  const sound = scratchFile('lost_sock.mp3')
  keepVoice(sound, voice)
  await writeFilm('app/homework/lost_sock', seconds, draw, sound)
  const film = join(folder, 'lost_sock.mp4')
  run('ffmpeg', ['-v', 'error', '-y', '-ss', '0.28', '-i', film, '-frames:v', '1', '-q:v', '5', film.replace('.mp4', '.jpg')])
}

const make = async () => {
  const printer = await createPrinter()
  await printer.print('race_map.png', raceMap)
  await printer.photograph('my_race_map.jpg', drawnMap)
  await printer.photograph('new_rules.jpg', rules)
  await printer.photograph('new_rules_half.jpg', rules, 430)
  await printer.print('new_rules_marked.jpg', marked)
  await printer.close()

  keepVoice(join(folder, 'sorry_tortoise.mp3'), asChild(sayChinese(speech.sorry)))
  keepVoice(join(folder, 'lost_sock_begun.mp3'), asChild(sayChinese(speech.sockBegun)))
  keepVoice(join(folder, 'new_rules_review.mp3'), sayChinese(speech.rulesReview))
  keepVoice(join(folder, 'lost_sock_review.mp3'), sayChinese(speech.sockReview))
  await tellStory(asChild(sayChinese(`${speech.sockBegun} ${speech.sockEnd}`)))
}
make()
