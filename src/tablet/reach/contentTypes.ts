import { ReachCourseContentType } from '@/core/constants/courses'
import type { LessonInfo } from '@/core/models/lessonModel'

const { Vocabulary, Sentence, Grammar, Skill, ThinkingMap, Phonics } = ReachCourseContentType

/** What a lesson teaches, in the order of its tabs. */
export const getContentTypes = ({ materials = {} }: Pick<LessonInfo, 'materials'>) => {
  const { grammar, skill, thinkingMap, phonics } = materials
  const optional: [ReachCourseContentType, boolean][] = [
    [Grammar, !!grammar],
    [Skill, !!skill],
    [ThinkingMap, Object.keys(thinkingMap ?? {}).length > 0],
    [Phonics, !!phonics],
  ]
  return [Vocabulary, Sentence, ...optional.flatMap(([type, isTaught]) => (isTaught ? [type] : []))]
}

/** The lessons are taught in English, and so are their tabs called in every language. */
export const contentTitles = {
  [ReachCourseContentType.Vocabulary]: 'Vocabulary',
  [ReachCourseContentType.Sentence]: 'Sentences',
  [ReachCourseContentType.Grammar]: 'Grammar',
  [ReachCourseContentType.Skill]: 'Skill',
  [ReachCourseContentType.ThinkingMap]: 'Thinking map(s)',
  [ReachCourseContentType.Phonics]: 'Phonics',
}
