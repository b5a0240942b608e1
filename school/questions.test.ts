/** @jest-environment node */
import { TestQuestionType } from '../src/core/constants/tests'
import type { TestInfo, TestQuestion } from '../src/core/models/testModel'
import { courses } from './demo/courses'
import { getCourseTests } from './demo/english/tests'
import { findLessonInfo } from './demo/lessonContent'
import { placementSets } from './demo/placement'
import { findLessonTests } from './demo/subjectTests'

const { TextOptions, PictureOptions, AudioOptions, SentenceScramble } = TestQuestionType

const lessons = courses.flatMap(({ chapters }) => chapters.flatMap((chapter) => chapter.lessons))
const tests: [name: string, test: Pick<TestInfo, 'tests'>][] = [
  ...lessons.flatMap(({ id, name }) =>
    [true, false].map((isPreview): (typeof tests)[number] => [
      `${isPreview ? 'before' : 'after'} ${id} ${name}`,
      findLessonTests(id, isPreview),
    ]),
  ),
  ...courses.map((course): (typeof tests)[number] => [`test of ${course.nameEn}`, getCourseTests(course)]),
  ...placementSets.map((set): (typeof tests)[number] => [`placement ${set.flag}`, { tests: [set.tests] }]),
]

/** What is one of the others, too: beside a picture of the sun, "star" is no wrong answer. */
const kinds: Record<string, string[] | undefined> = {
  star: ['sun'],
  planet: ['earth'],
  bird: ['duck', 'hen', 'chick', 'wren'],
  boat: ['ship'],
}
const isAlso = (one: string, other: string) => one === other || !!kinds[one]?.includes(other) || !!kinds[other]?.includes(one)

const findFaults = ({ type, statement = '', explanation = '', options = [], scrambleAnswer = '' }: TestQuestion) => {
  const right = options.filter(({ correct }) => correct)
  const wrong = options.filter(({ correct }) => !correct)
  const text = [statement.replace(/_{2,}/, right[0]?.name ?? ''), explanation, scrambleAnswer].join(' ')
  const [article] = text.match(/\ba (?!uni|use|one|is\b)[aeiou]\w+|\ban (?!hour|honest)[^aeiou\W]\w+/i) ?? []
  const isChoice = [TextOptions, PictureOptions, AudioOptions].includes(type) && options.length > 0
  return [
    ...(article ? [article] : []),
    ...(isChoice && right.length !== 1 ? [`${right.length} right answers`] : []),
    ...(isChoice
      ? wrong.filter(({ name }) => isAlso(right[0]?.name ?? '', name)).map(({ name }) => `${name} is right, too`)
      : []),
    ...(type === SentenceScramble && / (and|or) /.test(scrambleAnswer) ? [`more than one order: ${scrambleAnswer}`] : []),
  ]
}

test('every question of the school has one right answer, in right English, and comes once in a test', () => {
  const faults = tests.flatMap(([name, { tests }]) => {
    const questions = tests.flatMap((combo) => combo.tests)
    const asked = questions.map(({ id: _, ...question }) => JSON.stringify(question))
    const twice = asked.filter((question, index) => asked.indexOf(question) < index)
    return [...questions.flatMap(findFaults), ...twice].map((fault) => `${name}: ${fault}`)
  })
  expect(tests.length).toBeGreaterThan(500)
  expect(faults).toEqual([])
})

test('every word of a phonics lesson has the sound that its card names', () => {
  const phonics = courses
    .filter(({ nameEn }) => nameEn.startsWith('Phonics'))
    .flatMap(({ chapters }) => chapters.flatMap((chapter) => chapter.lessons))
  const toPattern = (sound: string) =>
    sound.startsWith('Short ')
      ? `(^|[^aeiou])${sound.at(-1)}[^aeiouwy]+$`
      : sound
          .replace(/ at both ends| before /, '')
          .replace(' and ', '|')
          .replace('_', '.')
  const others = phonics.flatMap(({ id, name, description }) =>
    (findLessonInfo(id)?.vocabulary ?? [])
      .filter((word) => !word.name.match(toPattern(description)))
      .map((word) => `${name}: ${word.name}`),
  )
  expect(phonics).toHaveLength(17)
  expect(others).toEqual([])
})
