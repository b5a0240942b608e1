import type { TopicContent } from './topicContent'

// What the fifth level is about: what was, what will be, and which is better. Whoever comes here has learnt for some years.

export const levelFive = {
  when_i_was_little: {
    picture: 'lesson/sock_friend',
    aim: ['Say what you could do at three.', '说说三岁时会做什么。'],
    words: ['climb', 'pillow', 'afraid', 'wash', 'table'],
    talks: [
      [
        ['Ben', 'Could you ride a bike at three?'],
        ['Tuki', "No, I couldn't. But I could climb a tree."],
      ],
      [['', 'I was afraid of the slide.']],
    ],
    story:
      'When I was three, I had a red sock. I called it Bob, and Bob was my best friend.\nHe slept on my pillow and ate at our table. Then Mum washed him, and suddenly he was very small.\nNow my little brother wears him. But when nobody is looking, I still say: "Good night, Bob."',
    grammar: [
      '"Could" is the past of "can": I can swim now. I could not swim at three.',
      'could 是 can 的过去式：现在会 can，以前会 could。',
    ],
  },
  first_rocket: {
    picture: 'lesson/first_flight',
    aim: ['Say what happened, and when.', '讲清楚发生了什么，在什么时候。'],
    words: ['field', 'parachute', 'earth', 'telephone', 'suit'],
    talks: [
      [
        ['Ben', 'What did they see from space?'],
        ['Tuki', 'They saw the whole Earth.'],
      ],
      [['', 'Nobody knew if he would come back.']],
    ],
    story:
      'In 1961 a man flew into space for the first time. He went once round the Earth. It took him 108 minutes.\nHe came down by parachute, in a field. An old woman and a little girl were working there, and his orange suit frightened them.\n"Don\'t be afraid," he said. "I am a friend. Where can I find a telephone?"',
    grammar: [
      'Many verbs change in the past: see, saw; fly, flew; come, came.',
      '说过去的事，很多动词会变：see, saw；fly, flew；come, came。',
    ],
  },
  dear_grandpa: {
    picture: 'lesson/letter_home',
    aim: ['Write about a trip that is over.', '写一写已经结束的旅行。'],
    words: ['coin', 'platform', 'smell', 'chocolate', 'picnic'],
    talks: [[['', 'The train was very late.']], [['', 'I found this shell for you.']]],
    story:
      'Dear Grandpa,\nLast week we went to the sea. The train was late, so we had a picnic on the platform.\nI looked for a present for you every day. First I found a shell, but somebody was living in it. Then I found a coin, but it was chocolate.\nSo I am sending you this letter. It smells of the sea. Love, Tuki',
    grammar: [
      'With "last week" and "yesterday" the verb is in the past: Last week we went to the sea.',
      '有 last week 或 yesterday，动词要用过去式。',
    ],
  },
  old_song: {
    picture: 'lesson/songs',
    aim: ['Say where a song comes from.', '说说一首歌是从哪里来的。'],
    words: ['teach', 'song', 'night', 'ear', 'grandma'],
    talks: [
      [
        ['Ben', 'Who taught you that song?'],
        ['Tuki', 'My grandma taught me.'],
      ],
      [['', 'She sang it to us every night.']],
    ],
    culture: ['Some songs are older than any book. People learnt them by ear.', '有些歌比书还要古老，是人们口耳相传学会的。'],
  },
  who_is_faster: {
    picture: 'lesson/farm',
    aim: ['Compare two and more.', '比较两个和更多的事物。'],
    words: ['race', 'tortoise', 'win', 'asleep', 'rabbit'],
    talks: [
      [
        ['Ben', 'What is faster than a horse?'],
        ['Tuki', 'A train is much faster.'],
      ],
      [['', 'A plane is the fastest of all.']],
      [
        ['Ben', 'Did the rabbit win the race?'],
        ['Tuki', 'No, it fell asleep. The tortoise won!'],
      ],
    ],
    grammar: ['Two: faster than. Three and more: the fastest.', '两个比用 faster than，三个以上用 the fastest。'],
  },
  old_photos: {
    picture: 'lesson/my_family',
    aim: ['Talk about an old photo.', '讲讲一张老照片。'],
    words: ['photo', 'baby', 'bath', 'smile', 'wedding'],
    talks: [
      [
        ['Ben', 'Is that you in the bath?'],
        ['Tuki', 'Yes, I was two years old.'],
      ],
      [['', 'My coat was too big for me.']],
      [
        ['Ben', 'Is this photo from a wedding?'],
        ['Tuki', 'Yes, and the baby with the big smile is me.'],
      ],
    ],
    culture: ['In very old photos nobody smiles: it took too long to take one.', '很老的照片里没有人笑，因为拍一张要等很久。'],
  },
  next_camping: {
    picture: 'lesson/weekend',
    aim: ['Say what you are going to do.', '说说打算做什么。'],
    words: ['cook', 'soup', 'forget', 'backpack', 'torch'],
    talks: [
      [
        ['Ben', 'What are we going to eat?'],
        ['Tuki', 'We are going to cook soup.'],
      ],
      [['', "Don't forget the spoons!"]],
      [
        ['Ben', 'Is it going to be dark?'],
        ['Tuki', 'Yes. Put a torch into your backpack.'],
      ],
    ],
    grammar: ['For a plan we say "going to": We are going to cook.', '已经打算好的事用 going to：We are going to cook。'],
  },
  will_it_rain: {
    picture: 'lesson/rainy_day',
    aim: ['Say what the weather will be like.', '说说天气会怎么样。'],
    words: ['radio', 'garden', 'think', 'picnic', 'knee'],
    talks: [
      [
        ['Ben', 'Will it rain tomorrow?'],
        ['Tuki', 'I think it will.'],
      ],
      [['', 'If it rains, we will stay at home.']],
    ],
    story:
      'The man on the radio says: "Tomorrow will be sunny." So Ben and Tuki plan a picnic in the garden.\nGrandma rubs her knee. "It will rain at three," she says. "My knee is never wrong."\nAt three o\'clock Ben, Tuki and the cake are under the table. The cake is dry. The radio is not.',
    grammar: ['Nobody knows the future. We say what we think with "will": It will rain.', '猜想以后的事用 will：It will rain。'],
  },
  cheaper_please: {
    picture: 'lesson/market',
    aim: ['Compare prices and choose.', '比较价格，再做选择。'],
    words: ['honey', 'basket', 'expensive', 'cheap', 'jam'],
    talks: [
      [
        ['Ben', 'How much is the cheese?'],
        ['Omar', 'It costs five coins.'],
      ],
      [['', 'The eggs are cheaper than the cheese.']],
      [
        ['Ben', 'The honey is too expensive.'],
        ['Omar', 'Then put some jam into your basket.'],
      ],
    ],
    grammar: [
      'Short words get "-er", long ones "more": cheaper, more expensive.',
      '短的词加 -er，长的词前面加 more：cheaper，more expensive。',
    ],
  },
  big_party: {
    picture: 'lesson/sharing_cake',
    aim: ['Plan a party together.', '一起筹备一次聚会。'],
    words: ['lantern', 'neighbour', 'chair', 'invitation', 'lemonade'],
    talks: [
      [
        ['Ben', 'How many people will come?'],
        ['Tuki', 'Everybody in our street!'],
      ],
      [['', 'Then we will need more chairs.']],
      [
        ['Ben', 'Did our neighbours get an invitation?'],
        ['Tuki', 'Yes, and they will bring lanterns and lemonade.'],
      ],
    ],
  },
} satisfies Record<string, TopicContent>
