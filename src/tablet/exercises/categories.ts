import { upperFirst } from 'es-toolkit'
import { TestCategory } from '@/core/constants/tests'
import type { TestCombo } from '@/core/models/testModel'
import type { TextKey } from '@/i18n'
import fluency from '@/static/test/fluency.svg'
import fluencyAdult from '@/static/test/fluency_adult.svg'
import grammar from '@/static/test/grammar.svg'
import grammarAdult from '@/static/test/grammar_adult.svg'
import listening from '@/static/test/listening.svg'
import listeningAdult from '@/static/test/listening_adult.svg'
import pronunciation from '@/static/test/pronunciation.svg'
import pronunciationAdult from '@/static/test/pronunciation_adult.svg'
import reading from '@/static/test/reading.svg'
import readingAdult from '@/static/test/reading_adult.svg'
import sightwords from '@/static/test/sightwords.svg'
import spelling from '@/static/test/spelling.svg'
import spellingAdult from '@/static/test/spelling_adult.svg'
import vocabulary from '@/static/test/vocabulary.svg'
import vocabularyAdult from '@/static/test/vocabulary_adult.svg'
import writing from '@/static/test/writing.svg'
import writingAdult from '@/static/test/writing_adult.svg'
import { getCategory } from './submission'

const pictures: Record<string, [child: number, adult: number] | undefined> = {
  listening: [listening, listeningAdult],
  grammar: [grammar, grammarAdult],
  vocabulary: [vocabulary, vocabularyAdult],
  reading: [reading, readingAdult],
  pronunciation: [pronunciation, pronunciationAdult],
  spelling: [spelling, spellingAdult],
  sightwords: [sightwords, vocabularyAdult],
  fluency: [fluency, fluencyAdult],
  writing: [writing, writingAdult],
  comprehension: [grammar, grammarAdult],
  application: [grammar, grammarAdult],
}

export const getCategoryPicture = (category: string, isAdultStyle: boolean) =>
  (pictures[category] ?? pictures.reading)![isAdultStyle ? 1 : 0]

/** The skill in English, whatever the interface speaks. */
export const getCategoryTitleEn = (category: string) => {
  if (!pictures[category]) return 'Reading'
  return category === 'sightwords' ? 'Sight Words' : upperFirst(category)
}

/** What the skills are called; some subjects have names of their own. */
export type CategoryTitles = Record<string, TextKey>
export const getCategoryTitle = (combo: Pick<TestCombo, 'category'>, titles: CategoryTitles = TestCategory): TextKey =>
  titles[getCategory(combo)] ?? 'test:reading'
