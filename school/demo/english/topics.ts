import type { LessonSummary } from '../../../src/core/models/courseModel'
import type { Sentence, Word, WordTime } from '../../../src/core/models/lessonModel'
import { levelFive } from './levelFive'
import { sounds } from './sounds'
import type { TopicContent } from './topicContent'
import { words } from './words'
import wordTimes from './wordTimes.json'

// What the English lessons are about, for children who have just learned to read. Words and sentences can be heard:
// `media/makeLessons.ts` records them.

export const topics = {
  ...sounds,
  ...levelFive,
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
        ['Tuki', "Let's go out and play!"],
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
  new_friends: {
    picture: 'lesson/hello',
    aim: ['Ask where somebody comes from.', '问问新朋友来自哪里。'],
    words: ['plane', 'train', 'ship', 'suitcase', 'house'],
    talks: [
      [
        ['Ben', 'Where do you come from?'],
        ['Mia', 'I come from China.'],
      ],
      [['', 'My new house is near the school.']],
    ],
    grammar: ['"Come from" tells where your home is: I come from China.', 'come from 说的是家乡在哪里：I come from China。'],
    culture: ['In England children call each other by their first names.', '在英国，小朋友之间直接叫名字，不叫姓。'],
  },
  alphabet: {
    picture: 'lesson/songs',
    aim: ['Sing the 26 letters.', '唱一唱26个字母。'],
    words: ['apple', 'ball', 'cat', 'dog', 'egg'],
    talks: [
      [
        ['Ben', 'Which letter comes after A?'],
        ['Tuki', 'It is B.'],
      ],
      [['', 'A is for apple, and B is for ball.']],
    ],
    lines: ['A, B, C, D, E, F, G,', 'H, I, J, K, L, M, N, O, P,', 'Q, R, S, T, U and V,', 'W, X, Y and Z!'],
    grammar: ['Every letter comes in two sizes, big and small: A and a.', '每个字母都有大写和小写：A 和 a。'],
    culture: ['The English alphabet has 26 letters.', '英语字母表有26个字母。'],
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
    aim: ['Say who lives with you.', '介绍和你住在一起的家人。'],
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
        ['Ben', 'Yes, very fast. But he cannot fly.'],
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
  yellow_duck: {
    aim: ['Name animals and their colours.', '说出动物和它们的颜色。'],
    words: ['duck', 'frog', 'pig', 'cat', 'fish'],
    talks: [
      [
        ['Ben', 'What colour is the duck?'],
        ['Tuki', 'It is yellow.'],
      ],
      [
        ['Ben', 'Is the frog yellow, too?'],
        ['Tuki', 'No, it is green.'],
      ],
    ],
    story:
      'The frog is green. The bird is blue. "And I am yellow," says the duck. "Is that a good colour?"\nThen there is fog. It is white here, and it is white there. Nobody can see the way home.\n"Come with me!" says the duck. "You can see me." Yellow is a very good colour.',
    grammar: ['The colour comes first: a yellow duck.', '颜色放在动物前面：a yellow duck。'],
    culture: ['English ducks say "quack".', '英语里鸭子“说” quack。'],
  },
  farm: {
    aim: ['Compare two animals.', '比较两种动物。'],
    words: ['horse', 'sheep', 'pig', 'hen', 'goat'],
    talks: [
      [
        ['Ben', 'Which animal is bigger?'],
        ['Tuki', 'The horse is bigger.'],
      ],
      [['', 'The hen is smaller than the goat.']],
    ],
    grammar: ['To compare two we say "bigger than".', '比较两个的时候说 bigger than。'],
    culture: ['English sheep say "baa", and English pigs say "oink".', '英语里绵羊“说” baa，猪“说” oink。'],
  },
  fruit: {
    picture: 'lesson/market',
    aim: ['Name colours and fruit.', '说出颜色和水果。'],
    words: ['apple', 'pear', 'banana', 'peach', 'strawberry'],
    talks: [
      [
        ['Ben', 'What colour is your pear?'],
        ['Tuki', 'It is green.'],
      ],
      [['', 'I like red apples.']],
    ],
    grammar: ['One apple, two apples: most words get an "s".', '一个 apple，两个 apples：多数词后面加 s。'],
    culture: ['"An apple a day keeps the doctor away," people say in England.', '英国人常说：一天一苹果，医生远离我。'],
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
    lines: ['Clap your hands and sing with me.', 'One, two, three, we sing!', 'Little star, how far away are you?'],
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
      'We say "on" with days and "at" with hours: on Monday, at seven.',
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
        ['Ben', "Let's go camping!"],
        ['Tuki', "Great! I'll bring the tent."],
      ],
      [
        ['Tuki', 'Do we need a camera?'],
        ['Ben', 'Yes, we do.'],
      ],
    ],
    story:
      'Ben and Tuki go to the mountain. They have a tent, a ball and a camera.\nAt night there is a noise. "Is it a bear?" asks Ben. Tuki takes the camera. Click!\nThey look at the picture. It is a very small frog, and it is smiling.',
    grammar: ['"Let\'s" asks a friend to come along: Let\'s play!', "Let's 用来邀请朋友一起做事：Let's play!"],
    culture: ['Many families go camping in summer and cook outside.', '夏天，很多家庭去露营，在野外做饭。'],
  },
  free_weekend: {
    picture: 'lesson/red_kite',
    aim: ['Make plans with a friend and agree on a time.', '和朋友约定周末的计划和时间。'],
    words: ['bike', 'kite', 'ball', 'clock', 'swing'],
    talks: [
      [
        ['Ben', 'Are you free on Saturday?'],
        ['Tuki', 'Yes, I am.'],
      ],
      [
        ['Ben', 'When can we meet?'],
        ['Tuki', "Let's meet at ten."],
      ],
    ],
    grammar: ['To ask for a time we say "when" or "what time".', '问时间用 when 或者 what time。'],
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
    aim: ['Say what is in the sky at night.', '说说夜空里有什么。'],
    words: ['star', 'rocket', 'planet', 'moon', 'cloud'],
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
    aim: ['Say what lives in the sea.', '说说海里住着谁。'],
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

/** A lesson says what it teaches; one of another subject teaches what its picture shows. */
export const findTopic = ({ topic, logoUri }: LessonSummary & { topic?: string }) => {
  const name = topic ?? logoUri.match(/(\w+)\.svg$/)?.[1] ?? ''
  return name in topics ? (name as Topic) : undefined
}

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
