import type { Sentence, Word, WordTime } from '../../../src/core/models/lessonModel'
import wordTimes from './wordTimes.json'

// What the English lessons are about, for children who have just learned to read. A lesson is named after its picture,
// and all lessons with the same picture teach this. Words and sentences can be heard: `media/make.ts` records them.

/** Each word has a picture of its own in the app's folder `word`. */
export const words: Record<string, [partOfSpeech: string, keynote: string, sentence: string]> = {
  apple: ['noun', '苹果', 'I want a red apple, please.'],
  ball: ['noun', '球', 'Can you catch the ball?'],
  balloon: ['noun', '气球', 'My balloon is up in the tree!'],
  bird: ['noun', '小鸟', 'The bird can sing and fly.'],
  boat: ['noun', '船', 'The boat is on the water.'],
  book: ['noun', '书', 'This book is about a bear.'],
  brother: ['noun', '兄弟', 'My brother is five.'],
  burger: ['noun', '汉堡', 'Dad eats a big burger.'],
  bus: ['noun', '公共汽车', 'We go to school by bus.'],
  cake: ['noun', '蛋糕', 'Cut the cake for all of us.'],
  calendar: ['noun', '日历', 'Look at the calendar. What day is it?'],
  camera: ['noun', '照相机', 'Smile for my camera!'],
  cat: ['noun', '猫', 'The cat sleeps on my bed.'],
  clock: ['noun', '钟', 'The clock says seven.'],
  cloud: ['noun', '云', 'That cloud looks like a sheep.'],
  cup: ['noun', '杯子', 'The tea is in my cup.'],
  dad: ['noun', '爸爸', 'Dad can cook.'],
  dog: ['noun', '狗', 'My dog runs to me.'],
  earth: ['noun', '地球', 'We live on Earth.'],
  fish: ['noun', '鱼', 'Fish can swim all day.'],
  flower: ['noun', '花', 'Here is a flower for you.'],
  gift: ['noun', '礼物', 'Open your gift!'],
  grandma: ['noun', '奶奶；外婆', 'Grandma tells the best stories.'],
  house: ['noun', '房子', 'My house has a red roof.'],
  kite: ['noun', '风筝', 'The kite is high in the sky.'],
  leaf: ['noun', '叶子', 'A green leaf is on my hat.'],
  letter: ['noun', '信', 'I write a letter to Grandpa.'],
  light: ['noun', '灯', 'Turn off the light. Good night!'],
  microphone: ['noun', '麦克风', 'Sing into the microphone.'],
  mountain: ['noun', '山', 'There is snow on the mountain.'],
  mum: ['noun', '妈妈', 'Mum reads to us.'],
  panda: ['noun', '熊猫', 'Tuki is a red panda.'],
  pencil: ['noun', '铅笔', 'Is this your pencil?'],
  piano: ['noun', '钢琴', 'She plays the piano on Friday.'],
  plane: ['noun', '飞机', 'My paper plane can fly far.'],
  planet: ['noun', '行星', 'This planet has a ring.'],
  rocket: ['noun', '火箭', 'Three, two, one. The rocket goes up!'],
  ruler: ['noun', '尺子', 'My ruler is long.'],
  snowman: ['noun', '雪人', 'The snowman has a red scarf.'],
  star: ['noun', '星星', 'I can see one star.'],
  suitcase: ['noun', '行李箱', 'Put your shoes into the suitcase.'],
  sun: ['noun', '太阳', 'The sun is up. Good morning!'],
  tent: ['noun', '帐篷', 'We sleep in a tent.'],
  tree: ['noun', '树', 'There is a bird in the tree.'],
  umbrella: ['noun', '雨伞', 'Take your umbrella. It rains.'],
}

/** Who speaks, and what; a single sentence needs no speaker. */
export type Talk = [speaker: string, sentence: string][]
export type TopicContent = {
  aim: [aim: string, aimCN: string]
  words: string[]
  /** What is said in the lesson; without it there are the `lines`. */
  talks?: Talk[]
  lines?: string[]
  story?: string
  grammar?: [en: string, cn: string]
  culture?: [en: string, cn: string]
}

export const topics = {
  hello: {
    aim: ['Greet your friends and say how you are.', '学会问候朋友，说说自己好不好。'],
    words: ['sun', 'flower', 'tree', 'bird', 'house'],
    talks: [
      [
        ['Tuki', 'Good morning, Ben!'],
        ['Ben', 'Good morning, Tuki. How are you?'],
        ['Tuki', 'I am fine, thank you.'],
      ],
      [
        ['Ben', 'Look, the sun is up.'],
        ['Tuki', 'Let us go out and play!'],
      ],
    ],
    story:
      'Tuki gets up early. The sun is up, too. "Good morning, sun!" says Tuki.\nA bird sits in the tree. "Good morning, bird! How are you?" The bird sings. That means: "I am fine!"\nTuki picks a flower and runs to the red house. Who lives there? It is Ben. "Good morning, Ben! This flower is for you."',
    grammar: ['We say "I am", "you are" and "he is" or "she is".', '我用 am，你用 are，is 连着他、她、它。'],
    culture: [
      'In the morning English children say "Good morning". "Good night" is only for going to bed.',
      '早上见面说 Good morning。Good night 是睡觉前才说的“晚安”。',
    ],
  },
  at_school: {
    aim: ['Name what is in your school bag.', '说出书包里有什么。'],
    words: ['book', 'pencil', 'ruler', 'clock', 'bus'],
    talks: [
      [
        ['Ben', 'Is this your pencil?'],
        ['Tuki', 'Yes, it is. Thank you!'],
      ],
      [['', 'The bus comes at eight.']],
    ],
    story:
      'Tuki looks into the school bag. There is a book. There is a ruler. But where is the pencil?\nIt is not on the desk. It is not under the chair. The clock says eight, and the bus is here.\n"Tuki!" says Ben. "There is a pencil behind your ear!"',
    grammar: ['One thing: "There is a book." Two things: "There are two books."', '一个东西用 There is，两个以上用 There are。'],
    culture: ['Many English children wear a uniform to school.', '很多英国小朋友上学要穿校服。'],
  },
  my_family: {
    aim: ['Tell who lives with you.', '介绍和你住在一起的家人。'],
    words: ['mum', 'dad', 'brother', 'grandma', 'house'],
    talks: [
      [
        ['Ben', 'Who is this?'],
        ['Tuki', 'This is my grandma.'],
        ['Ben', 'She is nice!'],
      ],
    ],
    story:
      'It is Sunday. Mum reads. Dad cooks. My brother plays with the cat.\nRing, ring! Who is at the door? It is Grandma. She has a big bag.\n"What is in your bag, Grandma?" She smiles. "A story for each of you."',
    grammar: ['"He" is a boy or a man, "she" is a girl or a woman.', '男生用 he，女生用 she。'],
    culture: ['"Grandma" is the mother of your mother, and of your father, too.', 'Grandma 既是奶奶，也是外婆。'],
  },
  animals: {
    aim: ['Say what animals can do.', '说说小动物会做什么。'],
    words: ['cat', 'dog', 'fish', 'bird', 'panda'],
    talks: [
      [
        ['Tuki', 'Can your dog swim?'],
        ['Ben', 'Yes, he can. But he cannot fly.'],
      ],
      [
        ['Ben', 'What can a red panda do?'],
        ['Tuki', 'I can climb a tree!'],
      ],
    ],
    story:
      'The cat can jump. The bird can fly. The fish can swim. "And what can I do?" asks the little dog.\nThen the cat falls into the water. The bird cannot help. The fish cannot help.\nThe dog jumps in and brings the cat home. "Now we know," says the cat. "You can be a friend."',
    grammar: ['"Can" never changes: I can, he can, we can.', 'can 从来不变：I can，he can，we can。'],
    culture: ['English dogs say "woof", and English cats say "miaow".', '英语里小狗“说” woof，小猫“说” miaow。'],
  },
  market: {
    aim: ['Ask for what you want, and say please.', '学会礼貌地说出想买什么。'],
    words: ['apple', 'burger', 'cake', 'cup', 'flower'],
    talks: [
      [
        ['Tuki', 'Can I have two apples, please?'],
        ['Omar', 'Here you are.'],
        ['Tuki', 'Thank you!'],
      ],
      [['', 'How much is the cake?']],
    ],
    story:
      'Tuki has one coin. "What can I buy for Mum?" A burger is two coins. A cake is three coins.\nOmar has many flowers. "How much is this small one?" asks Tuki. "One coin," says Omar.\nAt home Mum puts the flower into a cup. "It is the best flower in town," she says.',
    grammar: [
      '"A" stands before most words, "an" before a, e, i, o, u: an apple.',
      '一般用 a，元音开头的词前面用 an：an apple。',
    ],
    culture: ['Say "please" when you ask and "thank you" when you get it.', '想要东西说 please，拿到以后说 thank you。'],
  },
  songs: {
    aim: ['Sing along and clap.', '跟着唱，一起拍手。'],
    words: ['piano', 'microphone', 'star', 'bird', 'ball'],
    lines: ['Clap your hands and sing with me.', 'One, two, three, we sing!', 'Little star, how far are you?'],
    culture: ['At birthdays everybody sings "Happy Birthday".', '过生日的时候，大家一起唱《生日快乐》。'],
  },
  busy_week: {
    aim: ['Name the days and what you do on each of them.', '说出一周七天，以及每天做的事。'],
    words: ['calendar', 'clock', 'ball', 'piano', 'book'],
    talks: [
      [
        ['Ben', 'Can you play on Monday?'],
        ['Tuki', 'No, I have piano on Monday.'],
        ['Ben', 'What about Sunday?'],
        ['Tuki', 'Yes, Sunday is free!'],
      ],
      [
        ['Tuki', 'What day is it today?'],
        ['Ben', 'It is Friday!'],
      ],
    ],
    story:
      'On Monday Tuki plays the piano. On Tuesday there is football. On Wednesday Tuki paints, on Thursday Tuki swims, and on Friday Tuki sings.\n"What a busy week!" says Mum. "And what do you do on Saturday?"\n"Nothing," says Tuki, and lies down in the grass. "Nothing is my favourite."',
    grammar: [
      'Days stand with "on": on Monday. Hours stand with "at": at seven.',
      '星期几用 on，几点钟用 at：on Monday，at seven。',
    ],
    culture: ['In English the names of the days begin with a capital letter.', '英语里，星期几的第一个字母要大写。'],
  },
  rainy_day: {
    aim: ['Say what the weather is like.', '描述今天的天气。'],
    words: ['cloud', 'umbrella', 'sun', 'snowman', 'leaf'],
    talks: [
      [
        ['Mum', 'What is the weather like?'],
        ['Tuki', 'It is raining.'],
        ['Mum', 'Take your umbrella!'],
      ],
      [['', 'I like rainy days.']],
    ],
    story:
      'Drip, drop! A big cloud is over the house. Tuki has a red umbrella.\nUnder a leaf sits a small, wet bird. "Come here," says Tuki. "There is room for two."\nThey walk and sing. Then the sun comes out. "Oh no," says the bird. "Now I have to fly home."',
    grammar: ['For what happens now we say "It is raining".', '正在下雨，说 It is raining。'],
    culture: ['It rains a lot in England, so people often talk about the weather.', '英国经常下雨，所以大家见面爱聊天气。'],
  },
  weekend: {
    aim: ['Make plans with a friend.', '和朋友一起定计划。'],
    words: ['tent', 'camera', 'mountain', 'boat', 'ball'],
    talks: [
      [
        ['Ben', 'Let us go camping!'],
        ['Tuki', 'Great! I bring the tent.'],
      ],
      [
        ['Tuki', 'Do we need a camera?'],
        ['Ben', 'Yes, we do.'],
      ],
    ],
    story:
      'Ben and Tuki go to the mountain. They have a tent, a ball and a camera.\nAt night there is a noise. "Is it a bear?" asks Ben. Tuki takes the camera. Click!\nThey look at the picture. It is a very small frog, and it is smiling.',
    grammar: ['"Let us" asks a friend to come along: Let us play!', 'Let us 用来邀请朋友一起做事：Let us play!'],
    culture: ['Many families go camping in summer and cook outside.', '夏天，很多家庭去露营，在野外做饭。'],
  },
  red_kite: {
    aim: ['Say which colours you see.', '说出看到的颜色。'],
    words: ['kite', 'cloud', 'balloon', 'leaf', 'plane'],
    talks: [
      [
        ['Ben', 'What colour is your kite?'],
        ['Tuki', 'It is red and yellow.'],
      ],
    ],
    story:
      'Tuki has a new kite. It is red. Up, up, up it goes!\nIt flies over the green tree, over the white cloud, over the blue balloon.\n"Come back!" calls Tuki. The wind is quiet. The kite comes down and lands on Tuki\'s nose.',
    grammar: ['The colour comes first: a red kite.', '颜色放在东西前面：a red kite。'],
    culture: ['The first kites came from China.', '世界上最早的风筝来自中国。'],
  },
  letter_home: {
    aim: ['Write a few lines to somebody far away.', '给远方的人写几句话。'],
    words: ['letter', 'pencil', 'suitcase', 'house', 'star'],
    lines: ['Dear Grandma, how are you?', 'I am at the sea.', 'See you soon! Love, Tuki'],
    story:
      'Dear Grandma,\nI am at the sea. There is a lot of water, and it is not for drinking.\nI have a star for you. It is from the beach. It is in my suitcase.\nSee you soon! Love, Tuki',
    grammar: ['A letter begins with "Dear" and ends with "Love" and your name.', '写信用 Dear 开头，最后写 Love 和自己的名字。'],
  },
  space: {
    aim: ['Tell what is in the sky at night.', '说说夜空里有什么。'],
    words: ['star', 'rocket', 'planet', 'earth', 'sun'],
    talks: [
      [
        ['Tuki', 'Where is the rocket going?'],
        ['Ben', 'It is going to the moon.'],
      ],
      [['', 'How many stars can you see?']],
    ],
    story:
      'Three, two, one! Tuki flies in a rocket made of a box.\n"I can see Earth. It is blue. I can see a planet with a ring."\n"Tuki!" says a big voice. Is it a star? No, it is Mum. "Dinner is ready. Please land in the kitchen."',
    grammar: ['To ask for a number we say "How many".', '问数量的时候说 How many。'],
    culture: ['Eight planets go round the sun. We live on the third one.', '太阳周围有八颗行星，我们住在第三颗上。'],
  },
  flying_fish: {
    aim: ['Tell what lives in the sea.', '说说海里住着谁。'],
    words: ['fish', 'boat', 'bird', 'sun', 'cloud'],
    talks: [
      [
        ['Ben', 'Look! That fish can fly!'],
        ['Tuki', 'Is it a fish or a bird?'],
      ],
    ],
    story:
      'A little fish looks up. "I want to see the sky." Hop! It jumps out of the water and flies over a boat.\n"You are a bird," says a cloud. "You are a fish," says a bird.\n"I am both," says the little fish, and dives back into the sea.',
    grammar: ['One fish, two fish: the word stays the same.', '一条鱼 one fish，两条鱼 two fish，不用变。'],
    culture: ['Flying fish are real. They can stay in the air for half a minute.', '飞鱼真的存在，能在空中滑翔半分钟。'],
  },
  good_story: {
    aim: ['Retell a story in the right order.', '按顺序复述一个故事。'],
    words: ['book', 'house', 'tree', 'light', 'star'],
    lines: [
      'Once upon a time there was a little house.',
      'First it was dark.',
      'Then a star came down.',
      'In the end there was light.',
    ],
    story:
      'Once upon a time there was a little house under a big tree. It had no light.\n"I have a lot of light," said a star, "and nobody to read to me." So it came down and sat on the table.\nNow the house has a light, and the star has a story. Every night.',
    grammar: ['For long ago we say "was": There was a house.', '说很久以前的事用 was：There was a house。'],
    culture: ['English stories often begin with "Once upon a time".', '英语故事常用 Once upon a time 开头，就像“很久很久以前”。'],
  },
  sharing_cake: {
    aim: ['Invite your friends and thank them.', '邀请朋友，并表示感谢。'],
    words: ['cake', 'gift', 'balloon', 'cup', 'ball'],
    talks: [
      [
        ['Ben', 'Happy birthday, Tuki!'],
        ['Tuki', 'Thank you! Do you want some cake?'],
        ['Ben', 'Yes, please!'],
      ],
      [['', 'This gift is for you.']],
    ],
    story:
      'Tuki has a cake and four friends. "One for you, one for you, one for you, and one for you."\nNow the plate is empty. "And what about me?" thinks Tuki.\nEach friend gives Tuki a little piece. Now Tuki has the biggest one of all.',
    grammar: [
      '"Do you want some cake?" "Yes, please." or "No, thank you."',
      '别人问 Do you want…？要就说 Yes, please，不要就说 No, thank you。',
    ],
    culture: ['You make a wish and blow out the candles.', '吹生日蜡烛之前，先许一个愿。'],
  },
} satisfies Record<string, TopicContent>

export type Topic = keyof typeof topics

const contents: TopicContent[] = Object.values(topics)
export const sentences = contents.flatMap(({ talks = [] }) => talks.flat().map(([, sentence]) => sentence))

/** Where the recording of a word or a sentence lies. */
export const toSoundPath = (text: string) =>
  `/app/${text.includes(' ') ? 'sentences' : 'words'}/${text.toLowerCase().replace(/\W+/g, '_').replace(/_$/, '')}.mp3`

const times: Record<string, WordTime[] | undefined> = wordTimes
const wordNames = Object.keys(words)
export const toWord = (name: string): Word => {
  const [partOfSpeech, keynote, sentence] = words[name]!
  const id = wordNames.indexOf(name) + 1
  return { id, name, logoUri: `/media/word/${name}.svg`, soundUri: toSoundPath(name), partOfSpeech, keynote, sentence }
}
export const toSentence = ([name, sentence]: [string, string]): Sentence => ({
  name,
  sentence,
  soundUri: toSoundPath(sentence),
  timeBase: times[sentence],
})
