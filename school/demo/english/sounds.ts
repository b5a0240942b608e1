import type { TopicContent } from './topicContent'

// What the phonics lessons are about: every word has the sound of its lesson, and what is said has it more than once.

export const sounds = {
  short_a: {
    picture: 'camp-cover/bat_on_hat',
    aim: ['Hear the short "a" in cat and hat.', '听出 cat 和 hat 里的短元音 a。'],
    words: ['cat', 'hat', 'mat', 'bat', 'bag'],
    talks: [
      [
        ['Ben', 'Where is my hat?'],
        ['Tuki', 'It is on the cat.'],
      ],
      [['', 'The bat has a nap in my bag.']],
    ],
  },
  short_e: {
    picture: 'camp-cover/hen_with_pen',
    aim: ['Hear the short "e" in ten and hen.', '听出 ten 和 hen 里的短元音 e。'],
    words: ['hen', 'pen', 'bed', 'tent', 'egg'],
    talks: [
      [
        ['Ben', 'Can your hen count?'],
        ['Tuki', 'Yes, to ten!'],
      ],
      [['', 'Ten hens sleep in my bed!']],
    ],
  },
  short_i: {
    picture: 'unit-cover/phonics_2',
    aim: ['Hear the short "i" in big and fish.', '听出 big 和 fish 里的短元音 i。'],
    words: ['fish', 'pig', 'gift', 'ship', 'ring'],
    talks: [
      [
        ['Ben', 'Who is on this ship?'],
        ['Tuki', 'It is a big fish!'],
      ],
      [['', 'The pig can swim to the ship.']],
    ],
  },
  short_o: {
    picture: 'camp-cover/dog_on_log',
    aim: ['Hear the short "o" in hot and dog.', '听出 hot 和 dog 里的短元音 o。'],
    words: ['dog', 'frog', 'box', 'sock', 'clock'],
    talks: [
      [
        ['Ben', 'Where is your dog?'],
        ['Tuki', 'He is on the log.'],
      ],
      [['', 'The dog is hot. Stop at the shop!']],
    ],
  },
  short_u: {
    picture: 'book-cover/jump_pip',
    aim: ['Hear the short "u" in fun and sun.', '听出 fun 和 sun 里的短元音 u。'],
    words: ['sun', 'duck', 'bus', 'cup', 'mum'],
    talks: [
      [
        ['Ben', 'Can your duck run?'],
        ['Tuki', 'Yes, it runs to Mum.'],
      ],
      [['', 'The duck has fun in the sun.']],
    ],
  },
  long_a: {
    picture: 'unit-cover/phonics_1',
    aim: ['Hear "ai" in rain and "ay" in day: they sound the same.', '听一听，rain 里的 ai 和 day 里的 ay 发音一样。'],
    words: ['rain', 'snail', 'train', 'tray', 'crayon'],
    talks: [
      [
        ['Ben', 'Is it a rainy day?'],
        ['Tuki', 'Yes, the snail is happy.'],
      ],
      [['', 'The snail waits for the train.']],
    ],
  },
  long_e: {
    picture: 'course-card/phonics_2',
    aim: ['Hear "ee" in sheep and "ea" in seal: they sound the same.', '听一听，sheep 里的 ee 和 seal 里的 ea 发音一样。'],
    words: ['sheep', 'seal', 'bee', 'tree', 'leaf'],
    talks: [
      [
        ['Ben', 'Where are the sheep?'],
        ['Tuki', 'They are at sea!'],
      ],
      [['', 'Three sheep eat leaves under a tree.']],
    ],
  },
  long_i: {
    picture: 'book-cover/lighthouse_cat',
    aim: ['Hear "i" in kite and "igh" in light: they sound the same.', '听一听，kite 里的 i 和 light 里的 igh 发音一样。'],
    words: ['kite', 'light', 'bike', 'slide', 'knight'],
    talks: [
      [
        ['Ben', 'Is that a light?'],
        ['Tuki', 'Yes, it is very bright.'],
      ],
      [['', 'The knight rides a white bike at night.']],
    ],
  },
  long_o: {
    picture: 'unit-cover/phonics_6',
    aim: ['Hear "oa" in boat and "ow" in snow: they sound the same.', '听一听，boat 里的 oa 和 snow 里的 ow 发音一样。'],
    words: ['boat', 'goat', 'coat', 'snowman', 'window'],
    talks: [
      [
        ['Ben', 'Who is in the boat?'],
        ['Tuki', 'It is a toad!'],
      ],
      [['', 'A goat in the snow needs a coat.']],
    ],
  },
  long_u: {
    picture: 'unit-cover/phonics_5',
    aim: ['Hear "u" in flute and "oo" in moon: they sound the same.', '听一听，flute 里的 u 和 moon 里的 oo 发音一样。'],
    words: ['moon', 'flute', 'spoon', 'cube', 'balloon'],
    talks: [
      [
        ['Ben', 'Who is in the pool?'],
        ['Tuki', 'It is a goose!'],
      ],
      [['', 'She plays a tune on her flute.']],
    ],
  },
  sh: {
    picture: 'unit-cover/phonics_2',
    aim: ['Hear "sh" in ship and in fish.', '听出 ship 词首和 fish 词尾的 sh。'],
    words: ['ship', 'fish', 'shell', 'dish', 'brush'],
    talks: [
      [
        ['Ben', 'Where is the fish?'],
        ['Tuki', 'It is on the ship!'],
      ],
      [['', 'She has a fresh fish on her dish.']],
    ],
  },
  ch: {
    picture: 'unit-cover/phonics_3',
    aim: ['Hear "ch" in cheese and in lunch.', '听出 cheese 词首和 lunch 词尾的 ch。'],
    words: ['cheese', 'chair', 'chick', 'peach', 'bench'],
    talks: [
      [
        ['Ben', 'What is for lunch?'],
        ['Tuki', 'Cheese, of course!'],
      ],
      [['', 'Which chick is on my chair?']],
    ],
  },
  th: {
    picture: 'unit-cover/phonics_4',
    aim: ['Hear "th" in three and in moth.', '听出 three 词首和 moth 词尾的 th。'],
    words: ['moth', 'bath', 'tooth', 'thumb', 'path'],
    talks: [
      [
        ['Ben', 'How many moths are there?'],
        ['Tuki', 'Three, I think.'],
      ],
      [['', 'I brush my teeth in the bath.']],
    ],
  },
  spl_spr: {
    picture: 'course-card/phonics_3',
    aim: ['Hear "spl" in splash and "spr" in spring.', '听出 splash 里的 spl 和 spring 里的 spr。'],
    words: ['splash', 'spring', 'spray', 'sprout', 'sprinkles'],
    talks: [
      [
        ['Mum', 'Who made that splash?'],
        ['Ben', 'It was me!'],
      ],
      [['', 'Spray the sprout with water!']],
    ],
  },
  str: {
    picture: 'book-cover/teddy_on_the_line',
    aim: ['Hear "str" in string and street.', '听出 string 和 street 里的 str。'],
    words: ['string', 'street', 'straw', 'strawberry', 'stripes'],
    talks: [
      [
        ['Ben', 'Is the string strong?'],
        ['Tuki', 'Yes, it is very strong.'],
      ],
      [['', 'The strawberry has a straw.']],
    ],
  },
  kn: {
    picture: 'course-card/phonics_4',
    aim: ['Read "kn": the "k" says nothing.', '读一读 kn：k 不发音。'],
    words: ['knight', 'knee', 'knot', 'knife', 'knob'],
    talks: [
      [
        ['Ben', 'Do you know who is knocking?'],
        ['Tuki', 'It is a knight.'],
      ],
      [['', 'The knight has a knot in his shoe.']],
    ],
  },
  wr: {
    picture: 'book-cover/chalk_door',
    aim: ['Read "wr": the "w" says nothing.', '读一读 wr：w 不发音。'],
    words: ['wrist', 'wreath', 'wrench', 'wrap', 'wren'],
    talks: [
      [
        ['Ben', 'What did you write?'],
        ['Tuki', 'I wrote my name.'],
      ],
      [['', 'You wrote it wrong. Write it again!']],
    ],
  },
  ng: {
    picture: 'unit-cover/base_4',
    aim: ['Hear "ng" in sing and king: it comes through the nose.', '听出 sing 和 king 里的 ng，用鼻子发音。'],
    words: ['king', 'ring', 'wing', 'swing', 'string'],
    talks: [
      [
        ['Ben', 'Can the king sing?'],
        ['Tuki', 'Yes, he loves long songs!'],
      ],
      [['', 'The king lost his ring on the swing.']],
    ],
  },
} satisfies Record<string, TopicContent>
