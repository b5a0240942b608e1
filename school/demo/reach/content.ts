import type { LessonInfo, Word } from '../../../src/core/models/lessonModel'

// What the reach course teaches: a unit of four adventures, two of its lessons whole, what comes along with them, and the words
// of the picture dictionary. Pictures go by their paths at the school; sounds are recorded from the words and sentences.

/**
 * Each adventure has the title that is lettered in its picture (`title_sea` says "Deep Blue") and two or three lessons. The list
 * at the edge of the page is narrow, so a lesson's `name` is its number there.
 */
export const reachUnit = {
  name: 'Far from Home',
  logoUri: '/media/reach-lesson/unit_sea.svg',
  lessons: [
    {
      name: '4',
      nameEn: 'Deep Blue: Down We Go',
      scene: 'sea',
      part: 1,
      description: 'Say what you saw, one thing after another.',
      descriptionCN: '按先后顺序，讲一讲看到了什么。',
    },
    {
      name: '5',
      nameEn: 'Deep Blue: A Song in the Dark',
      scene: 'sea',
      part: 1,
      description: 'Describe a sound, so that others can imagine it.',
      descriptionCN: '描述一种声音，让别人也能想象出来。',
    },
    {
      name: '6',
      nameEn: 'Deep Blue: Up for Air',
      scene: 'sea',
      part: 1,
      description: 'Say what you need for a trip, and why.',
      descriptionCN: '说说出门要带什么，为什么要带。',
    },
    {
      name: '7',
      nameEn: 'Star Camp: Wide Awake',
      scene: 'space',
      part: 1,
      description: 'Compare what you see in the night sky.',
      descriptionCN: '比一比夜空里的星星和行星。',
    },
    {
      name: '8',
      nameEn: 'Star Camp: Is Anybody Out There?',
      scene: 'space',
      part: 1,
      description: 'Ask questions that nobody can answer yet.',
      descriptionCN: '提出现在还没有人能回答的问题。',
    },
    {
      name: '9',
      nameEn: 'Star Camp: Breakfast on the Moon',
      scene: 'space',
      part: 1,
      description: 'Make a plan for a day with "first", "then" and "after that".',
      descriptionCN: '用 first、then、after that 安排一天。',
    },
    {
      name: '10',
      nameEn: 'Lost Bridge: Do Not Look Down',
      scene: 'jungle',
      part: 2,
      description: 'Help a friend who is afraid.',
      descriptionCN: '朋友害怕的时候，学会给他打气。',
    },
    {
      name: '11',
      nameEn: 'Lost Bridge: Somebody Was Here',
      scene: 'jungle',
      part: 2,
      description: 'Look for clues and say what they might mean.',
      descriptionCN: '找线索，猜一猜它们说明了什么。',
    },
    {
      name: '12',
      nameEn: 'Lost Bridge: The Other Side',
      scene: 'jungle',
      part: 2,
      description: 'Explain the way to somebody who has never been there.',
      descriptionCN: '给从没来过的人指路。',
    },
    {
      name: '13',
      nameEn: 'Snow Ride: Hold On Tight',
      scene: 'snow',
      part: 2,
      description: 'Warn others, quickly and clearly.',
      descriptionCN: '学会又快又清楚地提醒别人。',
    },
    {
      name: '14',
      nameEn: 'Snow Ride: Who Has the Brake?',
      scene: 'snow',
      part: 2,
      description: 'Say what went wrong and what you will do next time.',
      descriptionCN: '说说哪里出了错，下次会怎么做。',
    },
    {
      name: '15',
      nameEn: 'Home Again',
      scene: 'snow',
      part: 2,
      review: true,
      description: 'Choose your favourite adventure and tell it in your own words.',
      descriptionCN: '选出最喜欢的一次冒险，用自己的话讲出来。',
    },
  ],
} as const

type TaughtLesson = {
  vocabulary: Omit<Word, 'id'>[]
  dialogs: { logoUri: string; sentences: { id: number; name: string; sentence: string }[] }[]
  materials: Required<NonNullable<LessonInfo['materials']>>
  story: string[]
}

/** What is said in the lessons that have no text of their own. */
export const sceneDialogs: Record<'jungle' | 'snow', TaughtLesson['dialogs']> = {
  jungle: [
    {
      logoUri: '/media/reach-lesson/lesson_jungle.svg',
      sentences: [
        { id: 1, name: 'Mia', sentence: 'Who lives up in the leaves?' },
        { id: 2, name: 'Ben', sentence: 'Somebody who is not afraid of bridges.' },
      ],
    },
    {
      logoUri: '/media/lesson/animals.svg',
      sentences: [
        { id: 1, name: 'Mia', sentence: 'Does your dog live in the water?' },
        { id: 2, name: 'Ben', sentence: 'No, he only visits the fish.' },
      ],
    },
  ],
  snow: [
    {
      logoUri: '/media/reach-lesson/lesson_snow.svg',
      sentences: [
        { id: 1, name: 'Ben', sentence: 'Where is the brake?' },
        { id: 2, name: 'Lin', sentence: 'What is a brake?' },
      ],
    },
    {
      logoUri: '/media/lesson/rainy_day.svg',
      sentences: [
        { id: 1, name: 'Tuki', sentence: 'Why is this not snow?' },
        { id: 2, name: 'Lin', sentence: 'It is too warm. The snow melts on its way down.' },
      ],
    },
  ],
}

const explain = (name: string) => [{ uri: `/media/reach-lesson/explained_${name}.svg`, name }]

/** What stands on the tabs of the first lessons at sea and in space. */
export const reachLessons: Record<'sea' | 'space', TaughtLesson> = {
  sea: {
    vocabulary: [
      {
        name: 'light',
        partOfSpeech: 'noun',
        keynote: '灯；光',
        sentence: 'Turn on the light! It is dark down here.',
        logoUri: '/media/story/light.svg',
      },
      {
        name: 'fish',
        partOfSpeech: 'noun',
        keynote: '鱼',
        sentence: 'A small fish looked in at the window.',
        logoUri: '/media/story/fish.svg',
      },
      {
        name: 'camera',
        partOfSpeech: 'noun',
        keynote: '照相机',
        sentence: 'Quick, where is the camera?',
        logoUri: '/media/story/camera.svg',
      },
      {
        name: 'swim',
        partOfSpeech: 'verb',
        keynote: '游泳',
        sentence: 'Something big was swimming behind us.',
        logoUri: '/media/starter-word/swim.svg',
      },
      {
        name: 'wave',
        partOfSpeech: 'verb',
        keynote: '挥手；摆动',
        sentence: 'The whale waved its tail.',
        logoUri: '/media/starter-word/wave.svg',
      },
      {
        name: 'surprised',
        partOfSpeech: 'adjective',
        keynote: '惊讶的',
        sentence: 'The fish looked surprised to see us.',
        logoUri: '/media/starter-word/surprised.svg',
      },
    ],
    dialogs: [
      {
        logoUri: '/media/reach-lesson/lesson_sea.svg',
        sentences: [
          { id: 1, name: 'Ben', sentence: 'There is something big behind us.' },
          { id: 2, name: 'Lin', sentence: 'Maybe it is a rock.' },
          { id: 3, name: 'Ben', sentence: 'Rocks do not wave!' },
        ],
      },
      {
        logoUri: '/media/reach-lesson/dialog_hello.svg',
        sentences: [
          { id: 1, name: 'Grandma', sentence: 'Welcome back! What was it like down there?' },
          { id: 2, name: 'Lin', sentence: 'It was deep and dark, and full of eyes.' },
        ],
      },
      {
        logoUri: '/media/reach-lesson/dialog_tea.svg',
        sentences: [
          { id: 1, name: 'Lin', sentence: 'Were you afraid of the whale?' },
          { id: 2, name: 'Ben', sentence: 'No! I only closed my eyes for a moment.' },
          { id: 3, name: 'Lin', sentence: 'It was a very long moment.' },
        ],
      },
    ],
    materials: {
      grammar: [
        {
          title: 'Yesterday has its own verbs',
          content:
            'Most verbs take -ed when something is over: look, looked; wave, waved; turn, turned.\nSome go their own way: see, saw; swim, swam; take, took; go, went.',
          attachments: explain('yesterday'),
        },
        {
          title: 'Asking about yesterday',
          content: 'With "did" the verb stays as it is: Did you see the whale? I did not see it. I saw its tail!',
          attachments: explain('did'),
        },
      ],
      skill: {
        title: 'Look first, then read',
        content:
          'Look at the picture before you read the story. Who is there? What is going to happen? Read on and find out whether you were right.',
        attachments: explain('look_first'),
      },
      thinkingMap: {
        title: 'Step by step',
        content:
          'Down into the dark → fish at the window → something big behind us → a photo → home again\nCover the story and tell it with these five steps.',
        attachments: [{ uri: '/media/reach-lesson/lesson_sea.svg', name: 'Deep Blue' }],
      },
      phonics: {
        title: 'One sound, two spellings: ee and ea',
        cards: [
          { text: 'tr*ee*', logoUri: '/media/story/tree.svg' },
          { text: 'sl*ee*p', logoUri: '/media/starter-word/sleep.svg' },
          { text: 'l*ea*f', logoUri: '/media/story/leaf.svg' },
          { text: 'r*ea*d', logoUri: '/media/starter-word/read.svg' },
          { text: '*ea*t', logoUri: '/media/starter-word/eat.svg' },
        ],
      },
    },
    story: [
      'The little submarine went down and down. First the water was green, then it was blue, and then it was black.',
      '"Turn on the light," said Lin. A small fish looked in at the window, and then another one. They seemed surprised.',
      'Suddenly both fish were gone. Something was swimming behind the submarine. It was as long as two buses.',
      '"Where is the camera?" whispered Ben. Lin took a picture. The whale waved its tail, and the submarine danced like a leaf.',
      "At home they showed the photo to everybody. You could see a lot of blue, and Ben's nose.",
    ],
  },
  space: {
    vocabulary: [
      {
        name: 'star',
        partOfSpeech: 'noun',
        keynote: '星星；恒星',
        sentence: 'Every star is a sun, far, far away.',
        logoUri: '/media/story/star.svg',
      },
      {
        name: 'planet',
        partOfSpeech: 'noun',
        keynote: '行星',
        sentence: 'Can you see the planet with the ring?',
        logoUri: '/media/story/planet.svg',
      },
      {
        name: 'Earth',
        partOfSpeech: 'noun',
        keynote: '地球',
        sentence: 'From the moon, Earth looks blue.',
        logoUri: '/media/story/earth.svg',
      },
      {
        name: 'mountain',
        partOfSpeech: 'noun',
        keynote: '山',
        sentence: 'On the mountain the nights are darker than in town.',
        logoUri: '/media/story/mountain.svg',
      },
      {
        name: 'tent',
        partOfSpeech: 'noun',
        keynote: '帐篷',
        sentence: 'There are three of us in a tent for two.',
        logoUri: '/media/story/tent.svg',
      },
      {
        name: 'sleep',
        partOfSpeech: 'verb',
        keynote: '睡觉',
        sentence: 'Who can sleep on a night like this?',
        logoUri: '/media/starter-word/sleep.svg',
      },
    ],
    dialogs: [
      {
        logoUri: '/media/reach-lesson/lesson_space.svg',
        sentences: [
          { id: 1, name: 'Ben', sentence: 'Which is bigger, the star or the planet?' },
          { id: 2, name: 'Lin', sentence: 'The star. It is only much farther away.' },
        ],
      },
      {
        logoUri: '/media/reach-lesson/dialog_ball.svg',
        sentences: [
          { id: 1, name: 'Ben', sentence: 'Dad, a planet has landed in our tree!' },
          { id: 2, name: 'Dad', sentence: 'It looks more like a football to me.' },
        ],
      },
      {
        logoUri: '/media/reach-lesson/dialog_shop.svg',
        sentences: [
          { id: 1, name: 'Mia', sentence: 'Do you have a brighter lamp than this one?' },
          { id: 2, name: 'Shopkeeper', sentence: 'Yes, but then you will not see the stars.' },
        ],
      },
    ],
    materials: {
      grammar: [
        {
          title: 'Bigger, and the biggest',
          content:
            'Short words take -er and -est: dark, darker, the darkest; big, bigger, the biggest.\nLong words take "more" and "most": more beautiful, the most beautiful.',
          attachments: explain('biggest'),
        },
        {
          title: 'Three that do as they like',
          content: 'good, better, the best\nbad, worse, the worst\nfar, farther, the farthest',
          attachments: explain('farthest'),
        },
      ],
      skill: {
        title: 'Ask one more question',
        content:
          'Who? What? Where? When? Why? How? Choose one of them after every answer you get. Good explorers are never finished.',
        attachments: explain('one_more'),
      },
      thinkingMap: {
        title: 'Day sky, night sky',
        content:
          'Only by day: a blue sky, a rainbow in the sun, a kite you can see\nOnly by night: thousands of stars, an owl at work\nBoth: clouds, planes and the moon. Yes, the moon! Look up tomorrow.',
        attachments: [{ uri: '/media/reach-lesson/lesson_space.svg', name: 'Star Camp' }],
      },
      phonics: {
        title: 'The letter i says its name',
        cards: [
          { text: 'l*igh*t', logoUri: '/media/story/light.svg' },
          { text: 'n*igh*t', logoUri: '/media/starter-word/sleep.svg' },
          { text: 'k*i*t*e*', logoUri: '/media/story/kite.svg' },
          { text: '*i*c*e* cream', logoUri: '/media/starter-word/ice_cream.svg' },
        ],
      },
    },
    story: [
      'Lin, Ben and the telescope shared a tent for two. The telescope slept best.',
      'At midnight Lin crawled out. On the mountain the sky was so full of stars that there was hardly room for the black. "Ben! I have found a planet with a ring!"',
      'Ben looked through the telescope. "I have found a monster," he said. "It has six legs, and it is bigger than the planet."',
      "Lin looked, too. The monster was walking from star to star. Then it opened its wings and landed on Ben's nose.",
      'It was a ladybird. "All the way from space," said Ben. "Let\'s make breakfast. It must be hungry."',
    ],
  },
}

/** What comes along with the first lesson at sea. */
export const reachMaterials = {
  /** Its four lines stand on the board of `page_chant`. */
  chant: {
    title: 'Down, Down, Down',
    lines: [
      'Down, down, down to the deep blue sea!',
      'Who is that looking at me?',
      'One little fish, and two, and three,',
      'Up, up, up, and home for tea!',
    ],
  },
  book: {
    title: 'Hold My Kite',
    pages: [
      {
        logoUri: '/media/reach-lesson/page_market.svg',
        sentences: ['Tuki had one coin.', '"One apple, please."', '"Take two," said the woman. "You may meet a friend."'],
      },
      {
        logoUri: '/media/reach-lesson/page_kite.svg',
        sentences: [
          'Tuki met Mia and gave her an apple.',
          '"Thank you! Can you hold my kite?"',
          'Tuki held the kite. Then the kite held Tuki.',
        ],
      },
      {
        logoUri: '/media/reach-lesson/page_picnic.svg',
        sentences: ['Bump! Tuki landed next to a cherry pie.', '"You are just in time," said Ben.'],
      },
    ],
  },
  /** On the sheet of `page_text`: each line has one mistake. */
  text: {
    title: 'My Day at the Sea',
    lines: [
      { wrong: 'Yesterday we go to the sea.', right: 'Yesterday we went to the sea.' },
      { wrong: 'The water were cold.', right: 'The water was cold.' },
      { wrong: 'I seed a crab.', right: 'I saw a crab.' },
      { wrong: 'It had two big claw.', right: 'It had two big claws.' },
      { wrong: 'Did it liked my toe?', right: 'Did it like my toe?' },
      { wrong: 'Yes, it does!', right: 'Yes, it did!' },
    ],
  },
} as const

/** The 30 words of the picture dictionary (lesson 4472), from a to z. The last entry is the picture's folder and name. */
export const dictionary = [
  ['apple', 'noun', '苹果', 'An apple fell on my head.', 'story/apple'],
  ['balloon', 'noun', '气球', 'Hold the balloon, or it will fly away.', 'story/balloon'],
  ['banana', 'noun', '香蕉', 'Monkeys open a banana from the other end.', 'story/banana'],
  ['boots', 'noun', '靴子', 'There is a frog in my boots!', 'story/boots'],
  ['bread', 'noun', '面包', 'The whole street smells of fresh bread.', 'story/bread'],
  ['brush your teeth', 'phrase', '刷牙', 'Sing a song while you brush your teeth.', 'starter-word/brush_teeth'],
  ['camera', 'noun', '照相机', 'The camera likes you.', 'story/camera'],
  ['chair', 'noun', '椅子', 'The cat thinks that this is her chair.', 'story/chair'],
  ['draw', 'verb', '画', 'Draw a house with a very long chimney.', 'starter-word/draw'],
  ['drink', 'verb', '喝', 'Lin drinks her milk and gets a white moustache.', 'starter-word/drink'],
  ['duck', 'noun', '鸭子', 'Rain? The duck does not mind.', 'story/duck'],
  ['egg', 'noun', '鸡蛋', 'I would like a soft egg, please.', 'story/egg'],
  ['flower', 'noun', '花', 'The flowers turn to the sun.', 'story/flower'],
  ['happy', 'adjective', '开心的', 'Happy people hum in the morning.', 'story/happy'],
  ['hug', 'verb', '拥抱', 'My teddy never says no when I hug him.', 'starter-word/hug'],
  ['ice cream', 'noun', '冰淇淋', 'Eat your ice cream before the sun does.', 'story/ice_cream'],
  ['jump', 'verb', '跳', 'Jumping into puddles is my sport.', 'starter-word/jump'],
  ['kick', 'verb', '踢', 'He kicked the ball over the fence.', 'starter-word/kick'],
  ['letter', 'noun', '信；字母', 'A letter is a hug in an envelope.', 'story/letter'],
  ['microphone', 'noun', '麦克风', 'Is the microphone on?', 'story/microphone'],
  ['piano', 'noun', '钢琴', 'This piano has 88 keys, and one of them sticks.', 'story/piano'],
  ['rabbit', 'noun', '兔子', 'The rabbit was here first.', 'story/rabbit'],
  ['rain', 'noun', '雨', 'I can hear the rain on the roof.', 'story/rain'],
  ['rocket', 'noun', '火箭', 'Our rocket is made of paper and hope.', 'story/rocket'],
  ['sad', 'adjective', '难过的', 'Are you sad? Come and sit with me.', 'story/sad'],
  ['sing', 'verb', '唱歌', 'Birds sing before they have breakfast.', 'starter-word/sing'],
  ['snowman', 'noun', '雪人', 'The snowman was bigger yesterday.', 'story/snowman'],
  ['suitcase', 'noun', '行李箱', 'My suitcase is full, and my shoes are still outside.', 'story/suitcase'],
  ['umbrella', 'noun', '雨伞', 'One umbrella is enough for two friends.', 'story/umbrella'],
  ['wash', 'verb', '洗', 'Wash your hands! The cake is ready.', 'starter-word/wash'],
] as const satisfies readonly (readonly [
  name: string,
  partOfSpeech: string,
  keynote: string,
  sentence: string,
  picture: string,
])[]
