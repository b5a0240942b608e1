import { AppId } from '@/core/constants/subjects'
import { i18n, type TextKey } from '@/i18n'

// What a family can choose from in the surveys. The school knows the choices by these numbers.

export type Option = { id: number; name: TextKey }
const count = <N extends string>(stem: N, from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => `${stem}${from + index}` as TextKey)
const toOptions = (names: TextKey[], firstId = 0): Option[] => names.map((name, index) => ({ id: firstId + index, name }))

const grades = toOptions(count('survey:gradeOption', 1, 10)).map((grade) => ({ ...grade, age: grade.id && grade.id + 3 }))
/** Math begins with the first school year. */
const mathGrades = [grades[0]!, ...grades.slice(4)]
export const getGradeList = (appId: AppId) => (appId === AppId.Math ? mathGrades : grades)
export const getGradeData = (appId: AppId) => getGradeList(appId).map(({ name }, value) => ({ value, label: i18n.t(name) }))

export const STUDY_DURATIONS = toOptions(count('survey:learningTimeLevel', 1, 6))
export const STUDY_CONTENTS = toOptions(count('survey:learningContentOption', 1, 2))

export type Textbook = { id: number; level: number }
const books = (...ids: number[]): Textbook[] => ids.map((id, index) => ({ id, level: index + 1 }))
export const TEXTBOOK_SERIES: { name: TextKey; books: Textbook[] }[] = [
  { name: 'survey:learningCourseOption1', books: books(1, 2, 3, 4, 5, 6) },
  { name: 'survey:learningCourseOption2', books: books(7, 8, 9, 10) },
  { name: 'survey:learningCourseOption3', books: books(11, 12, 13, 14, 15, 16) },
  // 20 stands for the textbooks that are not listed.
  { name: 'survey:learningCourseOption4', books: books(17, 18, 19, 21) },
]
export const OTHER_TEXTBOOK_ID = 20
export const DIMNESS_TEXTBOOK_ID = 0

/** Where a child has learnt to paint, and for how long. */
export const ART_STUDY_DURATIONS: Option[] = toOptions(
  ['artSurvey:studyLong0', 'artSurvey:onLine', 'artSurvey:offLine', 'artSurvey:all'],
  1,
)
export const ART_STUDY_DURATIONS_OPTIONS = toOptions(count('artSurvey:studyLong', 1, 5), 1)
