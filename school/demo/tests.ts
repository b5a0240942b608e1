import { CourseId } from '../../src/core/constants/courses'
import { TestCategoryType, TestComboType, TestQuestionType } from '../../src/core/constants/tests'
import type { TestCombo, TestInfo, TestQuestion } from '../../src/core/models/testModel'

// What learners are asked before and after a lesson. A lesson that stands nowhere here has no test.

type Question = Omit<TestQuestion, 'id'>
const toPicture = (name: string) => `/media/lesson/${name}.svg`

/** The first choice is the right one, and is not always shown first. */
const mix = <T>(choices: T[], turn: number) => choices.map((_, index) => choices[(index + turn) % choices.length]!)

const choose = (statement: string, ...choices: string[]): Question => ({
  type: TestQuestionType.TextOptions,
  statement,
  options: mix(choices, statement.length).map((name, id) => ({ id, name, correct: name === choices[0] })),
})
const find = (statement: string, ...pictures: string[]): Question => ({
  type: TestQuestionType.PictureOptions,
  statement,
  enableOptionText: false,
  options: mix(pictures, statement.length).map((name, id) => ({
    id,
    name,
    logoUri: toPicture(name),
    correct: name === pictures[0],
  })),
})
const judge = (statement: string, correct: boolean, explanation: string): Question => ({
  type: TestQuestionType.TrueFalse,
  trueFalseDisplay: 'True/False',
  statement,
  correct,
  explanation,
})
const order = (scrambleAnswer: string): Question => ({
  type: TestQuestionType.SentenceScramble,
  scrambleWords: mix(scrambleAnswer.replace(/[.?]$/, '').split(' '), 2),
  scrambleAnswer,
})
const spell = (word: string, picture: string): Question => ({
  type: TestQuestionType.WordScramble,
  logoUri: toPicture(picture),
  scrambleWords: mix([...word], 2),
  scrambleAnswer: [...word].map((letter) => `{${letter}}`).join(''),
})

const combo = (category: TestCategoryType, ...tests: Question[]) => ({ category, tests })
type Combo = ReturnType<typeof combo>

/** Ids follow from the lesson's, so that saved answers find their questions. */
const toInfo = (id: number, combos: Combo[]): TestInfo => ({
  tests: combos.map(({ category, tests }, index): TestCombo => {
    const comboId = id * 10 + index
    const questions = tests.map((question, number) => ({ ...question, id: comboId * 10 + number }))
    return { id: comboId, type: TestComboType.FreeCombo, category, tests: questions }
  }),
  testv2: [],
})

const { Vocabulary, Grammar, Spelling, Reading } = TestCategoryType

const beforeLessons: Record<number, Combo[]> = {
  1402: [combo(Vocabulary, find('a school', 'at_school', 'market', 'space'), find('a kite', 'red_kite', 'animals', 'songs'))],
  1407: [
    combo(
      Vocabulary,
      choose('Monday, Tuesday, …', 'Wednesday', 'Sunday', 'Friday'),
      choose('The last day of the week is …', 'Sunday', 'Monday', 'Thursday'),
    ),
  ],
}

const afterLessons: Record<number, Combo[]> = {
  1401: [
    combo(Vocabulary, choose('In the morning we say …', 'Good morning', 'Good night', 'Goodbye')),
    combo(Grammar, order('How are you today?'), choose('I … fine, thank you.', 'am', 'is', 'are')),
  ],
  1402: [
    combo(
      Vocabulary,
      choose('We read books in the …', 'library', 'kitchen', 'garden'),
      find('a school', 'at_school', 'market', 'space'),
    ),
    combo(
      Grammar,
      order('There are ten desks in the room.'),
      judge('"There is two doors" is right.', false, 'Two doors: there are.'),
    ),
    combo(Spelling, spell('book', 'at_school'), spell('song', 'songs')),
  ],
  1407: [
    combo(Vocabulary, choose('On Saturday we have no …', 'school', 'dinner', 'weather')),
    combo(Grammar, order('I play football on Monday.'), choose('She … the piano on Friday.', 'plays', 'play', 'playing')),
  ],
  1410: [
    combo(
      Vocabulary,
      choose('You buy apples at the …', 'market', 'library', 'school'),
      find('a family', 'my_family', 'space', 'market'),
    ),
    combo(Grammar, choose('My cat … milk.', 'likes', 'like', 'liking'), order('What do you do on Sunday?')),
    combo(Reading, judge('Ben has a dog and two cats. Ben has three pets.', true, 'One dog and two cats are three.')),
  ],
  2201: [
    combo(Vocabulary, choose('A trip to the moon and back is a …', 'journey', 'journal', 'jury')),
    combo(
      Grammar,
      choose('If we … a rocket, we would fly to Mars.', 'had', 'have', 'has'),
      order('It has never been done before.'),
    ),
  ],
  2204: [combo(Reading, judge('"He kept his word" means that he said nothing.', false, 'He did what he had promised.'))],
  2205: [combo(Spelling, spell('letter', 'letter_home'))],
}

/** Exercises that the classroom engine plays, for math lessons and units. */
const engineExercises = new Set([4301, 4302, 4311, CourseId.MathK12Level3 * 100])

export const getLessonTests = (lessonId: number, isPreview: boolean): TestInfo => {
  const combos = (isPreview ? beforeLessons : afterLessons)[lessonId] ?? []
  return { ...toInfo(lessonId * 10 + (isPreview ? 1 : 0), combos), testv2: getExercises(lessonId) }
}
export const getUnitTests = (chapterId: number): TestInfo => ({ tests: [], testv2: getExercises(chapterId) })
const getExercises = (id: number) => (engineExercises.has(id) ? [{ id }] : [])

/** The test of a level asks what its lessons asked, and a wrong answer points back to them. */
export const getCourseTests = (courseId: number, lessonIds: number[]) =>
  toInfo(
    courseId,
    lessonIds.flatMap((id) =>
      (afterLessons[id] ?? []).map(({ category, tests }) =>
        combo(category, ...tests.map((question) => ({ ...question, refLessons: [{ id }] }))),
      ),
    ),
  )
