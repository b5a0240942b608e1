import type { TestCombo } from '../../../src/core/models/testModel'
import { choose, judge, type Question } from '../questions'
import type { Topic } from './topics'

// What learners are asked about the stories of their lessons.

export const storyQuestions: Partial<Record<Topic, Question[]>> = {
  hello: [
    choose('Who lives in the red house?', 'Ben', 'Tuki', 'Grandma'),
    judge('The bird is sad.', false, 'It sings: "I am fine!"'),
  ],
  at_school: [
    choose('Where is the pencil?', 'behind an ear', 'on the desk', 'under the chair'),
    judge('The bus is here at eight.', true),
  ],
  my_family: [
    choose('What is in the bag?', 'stories', 'apples', 'a cat'),
    judge('Dad reads on Sunday.', false, 'Mum reads. Dad cooks.'),
  ],
  animals: [
    choose('Who helps the cat?', 'the dog', 'the bird', 'the fish'),
    judge('The dog cannot swim.', false, 'It brings the cat home.'),
  ],
  market: [
    choose('What does Tuki buy?', 'a flower', 'a cake', 'a burger'),
    judge('Tuki has three coins.', false, 'Tuki has one coin.'),
  ],
  busy_week: [choose('When does Tuki swim?', 'on Thursday', 'on Monday', 'on Friday'), judge('Tuki likes to do nothing.', true)],
  rainy_day: [
    choose('Who is under the leaf?', 'a bird', 'a cat', 'a frog'),
    judge('The umbrella is blue.', false, 'Tuki has a red umbrella.'),
  ],
  weekend: [choose('Who makes the noise?', 'a frog', 'a bear', 'Ben'), judge('Ben and Tuki have a tent.', true)],
  red_kite: [
    choose('What colour is the kite?', 'red', 'green', 'blue'),
    judge('The kite lands in a tree.', false, "It lands on Tuki's nose."),
  ],
  letter_home: [choose('Where is Tuki?', 'at the sea', 'at school', 'at home'), judge('The star is for Grandma.', true)],
  space: [choose('What is the rocket made of?', 'a box', 'a cake', 'a book'), judge('Dinner is ready.', true)],
  flying_fish: [
    choose('What does the fish want to see?', 'the sky', 'a boat', 'a bird'),
    judge('The fish stays in the air.', false, 'It dives back into the sea.'),
  ],
  good_story: [choose('What does the house have now?', 'a light', 'a tree', 'a dog'), judge('The star likes stories.', true)],
  sharing_cake: [
    choose('How many friends does Tuki have?', 'four', 'two', 'five'),
    judge('Tuki has no cake in the end.', false, 'Each friend gives Tuki a piece.'),
  ],
  yellow_duck: [
    choose('What can nobody see?', 'the way home', 'the duck', 'the rain'),
    judge('The duck is green.', false, 'It is yellow.'),
  ],
  when_i_was_little: [
    choose('Who was Bob?', 'a sock', 'a brother', 'a cat'),
    judge('After the wash Bob was bigger.', false, 'He was very small.'),
  ],
  first_rocket: [
    choose('How long did the flight take?', '108 minutes', 'a whole day', '1961 hours'),
    judge('The man came down in the sea.', false, 'He came down in a field.'),
  ],
  dear_grandpa: [
    choose('What was wrong with the coin?', 'It was chocolate.', 'It was broken.', 'Somebody lived in it.'),
    judge('The train was late.', true),
  ],
  will_it_rain: [
    choose('What tells Grandma about the weather?', 'her knee', 'the radio', 'the cake'),
    judge('The radio gets wet.', true),
  ],
}

/** Told once, to be remembered: `media/makeLessons.ts` records it. */
export const recordings: Partial<Record<Topic, { text: string; tests: Question[] }>> = {
  songs: {
    text: 'Ben plays the piano, and Tuki has a drum. Mum says: one, two, three! All the birds sing with them.',
    tests: [choose('What does Ben play?', 'the piano', 'the drum', 'football'), judge('The birds sing, too.', true)],
  },
}
/** Asks about the picture of the lesson. */
export const pictureQuestions: Partial<Record<Topic, Question[]>> = {
  songs: [choose('What is Tuki doing?', 'singing', 'sleeping', 'eating'), judge('There are seven birds.', true)],
}

type Text = Omit<TestCombo, 'id' | 'type' | 'category' | 'tests'> & { tests: Question[] }

/** The first choice is the right one. Nobody mixes these, so where it stands follows from its letters. */
const fill = (...choices: string[]): Question => {
  const { options = [], ...question } = choose('', ...choices)
  const shift = choices[0]!.length % choices.length
  return { ...question, options: [...options.slice(shift), ...options.slice(0, shift)] }
}
/** An article with blanks, each of which asks a question. */
export const clozes: Partial<Record<Topic, Text>> = {
  busy_week: {
    statement:
      'Tuki has a busy __. On Monday there __ piano, and on Tuesday Tuki plays __ with Ben. On Friday they __ a song. "What do you do on Saturday?" asks Mum. "Nothing," says Tuki. "Saturday is my __ day!"',
    tests: [
      fill('week', 'clock', 'song'),
      fill('is', 'are', 'am'),
      fill('football', 'cake', 'Monday'),
      fill('sing', 'sings', 'singing'),
      fill('favourite', 'busy', 'first'),
    ],
  },
}

/** What a teacher says about a text, while the child reads it. */
export const praise = 'What a lovely Sunday!'

export const writings: Partial<Record<Topic, Text>> = {
  letter_home: {
    statement: 'You are far away from home. Write a letter to your family.',
    referencedPassage:
      'Dear Grandma,\nI am at the sea. There is a lot of water, and it is not for drinking.\nSee you soon! Love, Tuki',
    logoUri: '/media/lesson/letter_home.svg',
    tests: [],
  },
  busy_week: { statement: 'What do you do on Sunday? Write three sentences.', tests: [] },
}
