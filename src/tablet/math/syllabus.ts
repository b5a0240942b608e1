import { range } from 'es-toolkit'
import { addTexts, type TextKey } from '@/i18n'
import texts from '@/i18n/locales/chineseOnly/mathSyllabus'

addTexts(texts)

/** The school years that the math course follows. */
export const MATH_GRADE_LIST: { id: number; title: TextKey; color: string }[] = [
  { id: 1, title: 'mathHome:grade_1', color: '#98D46C' },
  { id: 2, title: 'mathHome:grade_2', color: '#74D6BA' },
  { id: 3, title: 'mathHome:grade_3', color: '#7ED5F6' },
  { id: 4, title: 'mathHome:grade_4', color: '#81B3FC' },
  { id: 5, title: 'mathHome:grade_5', color: '#F3AB74' },
  { id: 6, title: 'mathHome:grade_6', color: '#F58E8F' },
]

/** Every year has two levels. A level outside the course counts as the first. */
export const toGrade = (level = 1) => (level >= 1 && level <= 2 * MATH_GRADE_LIST.length ? Math.ceil(level / 2) : 1)

/** How many topics each category of a grade has. The last two grades are still being written. */
const topics: Record<number, number[] | undefined> = {
  1: [12, 14, 6, 1, 14],
  2: [14, 1, 16, 7, 12],
  3: [14, 17, 9, 3, 7],
  4: [13, 15, 9, 5, 8],
}

export type SyllabusCategory = { type: TextKey; contents: { title: TextKey; content: TextKey }[] }
export type Syllabus = { description: TextKey; modules: SyllabusCategory[] }

/** The texts of a grade, by their keys. */
export const getSyllabus = (grade: number): Syllabus | undefined => {
  const counts = topics[grade]
  return (
    counts && {
      description: `courseIntro:level_${grade}_description`,
      modules: counts.map((count, index): SyllabusCategory => {
        const type = `courseIntro:level_${grade}_type_${index + 1}` as const
        const toTopic = (topic: number) =>
          ({ title: `${type}_module_${topic}_title`, content: `${type}_module_${topic}_content` }) as const
        return { type, contents: range(1, count + 1).map(toTopic) }
      }),
    }
  )
}
