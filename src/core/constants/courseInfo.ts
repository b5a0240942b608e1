/*
 * Builds the tables that tell what a course level teaches and for whom it is. Nearly everything is
 * derived from a stem and a few line numbers: these become text keys in the `courseInfo` and
 * `courseIntro` namespaces, and the wording itself is looked up elsewhere by key. Only the adult
 * overviews and the titles of the introduction are plain English here. The tables are computed
 * once, when the module loads, and are read by course id; the introduction is a list instead,
 * whose ids are counted up from the first base level.
 */
import { CourseId } from './courses'

// What a level teaches, where the app and not the school's course record says so.

const lines = <S extends string, N extends number>(stem: S, ...numbers: N[]) =>
  numbers.map((number) => `courseInfo:${stem}_${number}` as const)

/**
 * Gives `courseInfo:starter_1` to `courseInfo:starter_3`. The literal types survive the mapping,
 * so a key built here is known to the compiler as that exact text and not just as a string. The
 * list has a name because the one-to-one starter level uses it too. Both courses hold the very
 * same array, so changing it in place would change both.
 */
const starter = lines('starter', 1, 2, 3)
const level1 = lines('base_level_1', 1, 2, 3, 4)
const level2 = lines('base_level_2', 1, 2, 3, 4)
/**
 * The numbers are written out because levels differ in length: 3, 5 and 8 have five lines, level
 * 12 has two, the other numbered base levels four. A number added here needs a text under the
 * matching key, and a text added there stays unseen until its number is listed.
 */
const level3 = lines('base_level_3', 1, 2, 3, 4, 5)
const level4 = lines('base_level_4', 1, 2, 3, 4)
const level5 = lines('base_level_5', 1, 2, 3, 4, 5)
const level6 = lines('base_level_6', 1, 2, 3, 4)
const level7 = lines('base_level_7', 1, 2, 3, 4)
const level8 = lines('base_level_8', 1, 2, 3, 4, 5)
const level9 = lines('base_level_9', 1, 2, 3, 4)
const level10 = lines('base_level_10', 1, 2, 3, 4)
const level11 = lines('base_level_11', 1, 2, 3, 4)
const level12 = lines('base_level_12', 1, 2)

/**
 * Left without a type annotation on purpose of inference: `BASE_COURSE_INFO` takes the union of
 * all text keys from this object, and an annotation with plain strings would lose it. The exported
 * table then widens the index to any number and adds `undefined`, so readers must handle a course
 * that has no lines. The one-to-one levels point at the arrays of the main course, so a line added
 * to level 3 shows in both. Levels whose arrays are built in place share them with no other
 * course.
 */
const courseLines = {
  [CourseId.Starter]: starter,
  [CourseId.BaseLevel1]: level1,
  [CourseId.BaseLevel2]: level2,
  [CourseId.BaseLevel3]: level3,
  [CourseId.BaseLevel4]: level4,
  [CourseId.BaseLevel5]: level5,
  [CourseId.BaseLevel6]: level6,
  [CourseId.BaseLevel7]: level7,
  [CourseId.BaseLevel8]: level8,
  [CourseId.BaseLevel9]: level9,
  [CourseId.BaseLevel10]: level10,
  [CourseId.BaseLevel11]: level11,
  [CourseId.BaseLevel12]: level12,
  [CourseId.StarterLevel1]: lines('starter_level_1', 1, 2, 3, 4),
  [CourseId.StarterLevel2]: lines('starter_level_2', 1, 2, 3, 4, 5),
  [CourseId.StarterLevel3]: lines('starter_level_3', 1, 2, 3),
  [CourseId.StarterLevel4]: lines('starter_level_4', 1, 2, 3),
  [CourseId.StarterNewLevel1]: lines('english_starter_level_1', 1, 2, 3),
  [CourseId.StarterNewLevel2]: lines('english_starter_level_2', 1, 2, 3),
  [CourseId.SpeechL1]: lines('speech_level_1', 1, 2, 3),
  [CourseId.SpeechL2]: lines('speech_level_2', 1, 2, 3),
  [CourseId.SpeechL3]: lines('speech_level_3', 1, 2, 3),
  [CourseId.SpeechL4]: lines('speech_level_4', 1, 2, 3),
  [CourseId.SpeechL5]: lines('speech_level_5', 1, 2, 3),
  [CourseId.SpeechL6]: lines('speech_level_6', 1, 2, 3),
  [CourseId.MathK12Level1]: lines('math_level_1', 1, 2, 3, 4),
  [CourseId.MathK12Level2]: lines('math_level_2', 1, 2, 3, 4),
  [CourseId.MathK12Level3]: lines('math_level_3', 1, 2, 3, 4),
  [CourseId.MathK12Level4]: lines('math_level_4', 1, 2, 3, 4),
  [CourseId.MathK12Level5]: lines('math_level_5', 1, 2, 3, 4),
  [CourseId.MathK12Level6]: lines('math_level_6', 1, 2, 3, 4),
  [CourseId.MathK12Level7]: lines('math_level_7', 1, 2, 3),
  [CourseId.MathK12Level8]: lines('math_level_8', 1, 2, 3, 4),
  [CourseId.SpeculativeLevel1]: lines('speculative_level_1', 1, 2, 3),
  [CourseId.SpeculativeLevel2]: lines('speculative_level_2', 1, 2, 3),
  [CourseId.SpeculativeLevel3]: lines('speculative_level_3', 1, 2, 3),
  [CourseId.SpeculativeLevel4]: lines('speculative_level_4', 1, 2, 3),
  [CourseId.SpeculativeLevel5]: lines('speculative_level_5', 1, 2, 3),
  [CourseId.ReadingLevel1]: lines('reading_level_1', 1, 2),
  [CourseId.ReadingLevel2]: lines('reading_level_2', 1, 2),
  [CourseId.ReadingLevel3]: lines('reading_level_3', 1, 2),
  [CourseId.ReadingLevel4]: lines('reading_level_4', 1, 2),
  [CourseId.ReadingLevel5]: lines('reading_level_5', 1, 2),
  [CourseId.ReadingLevel6]: lines('reading_level_6', 1, 2),
  [CourseId.OneToOneLevelStarter]: starter,
  [CourseId.OneToOneLevel1]: level1,
  [CourseId.OneToOneLevel2]: level2,
  [CourseId.OneToOneLevel3]: level3,
  [CourseId.OneToOneLevel4]: level4,
  [CourseId.OneToOneLevel5]: level5,
  [CourseId.OneToOneLevel6]: level6,
  [CourseId.OneToOneLevel7]: level7,
  [CourseId.OneToOneLevel8]: level8,
  [CourseId.OneToOneLevel9]: level9,
  [CourseId.OneToOneLevel10]: level10,
  [CourseId.OneToOneLevel11]: level11,
  [CourseId.OneToOneLevel12]: level12,
}

/** The text keys that describe a level, a line each. Not every course has them. */
export const BASE_COURSE_INFO: Record<number, (typeof courseLines)[keyof typeof courseLines][number][] | undefined> = courseLines

/** The same for art. */
export const ART_COURSE_INFO = {
  [CourseId.ArtLevel1]: lines('art_level_1', 1, 2, 3, 4, 5),
  [CourseId.ArtLevel2]: lines('art_level_2', 1, 2, 3, 4, 5),
  [CourseId.ArtLevel3]: lines('art_level_3', 1, 2, 3, 4, 5),
  [CourseId.ArtLevel4]: lines('art_level_4', 1, 2, 3, 4, 5),
  [CourseId.ArtLevel5]: lines('art_level_5', 1, 2, 3, 4, 5),
}

/** For whom a level is, in years, and the standards that it corresponds to. */
const standards = <S extends string, N extends number>(age: string, stem: S, ...numbers: N[]) => ({
  relevantLevel: numbers.map((number) => `courseIntro:${stem}_${number}` as const),
  age,
})
/**
 * The position in this list is the level: `BASE_COURSE_INTRO` adds the index to
 * `CourseId.BaseLevel1` and shows index + 1. The fifth row, index 4, thus becomes `BaseLevel1 +
 * 4`, level 5, "Level 5", for ages 7-9. Keep the rows in order and without gaps, since an inserted
 * row would shift the id and title of every row after it. The sum also relies on the ids of the
 * base levels being consecutive. Starter is outside this count and is put in front by hand with
 * level -1.
 */
const levelStandards = [
  standards('5-7', 'base_level_1', 1, 2, 3),
  standards('5-7', 'base_level_2', 1, 2, 3),
  standards('6-8', 'base_level_3', 1, 2, 3),
  standards('6-8', 'base_level_4', 1, 2, 3),
  standards('7-9', 'base_level_5', 1, 2, 3),
  standards('7-9', 'base_level_6', 1, 2, 3),
  standards('8-10', 'base_level_7', 1, 2, 3),
  standards('8-10', 'base_level_8', 1, 2, 3),
  standards('9-11', 'base_level_9', 1),
  standards('9-11', 'base_level_10', 1),
  standards('10-12', 'base_level_11', 1),
  standards('10-12', 'base_level_12', 1),
]

/** The levels of the English course introduction. */
export const BASE_COURSE_INTRO = [
  { id: CourseId.Starter, level: -1, title: 'Starter', ...standards('4-6', 'starter', 1, 2) },
  ...levelStandards.map((standard, index) => ({
    id: CourseId.BaseLevel1 + index,
    level: index + 1,
    title: `Level ${index + 1}`,
    ...standard,
  })),
]

/** What adults read about a level of the main course, in English. */
export const COURSE_OVERVIEW: Record<number, string | undefined> = {
  [CourseId.Starter]:
    'The 26 letters and their sounds, greetings and classroom words. Learners say who they are and name the things around them.',
  [CourseId.BaseLevel1]:
    'The verb "to be", "this" and "that", and simple instructions. Topics are the family, colours, numbers, animals and food.',
  [CourseId.BaseLevel2]:
    '"Have", "like" and "can" in statements and questions, and prepositions of place. Topics are the body, clothes, toys and feelings.',
  [CourseId.BaseLevel3]:
    'The present simple for habits, with questions about time and number. Topics are the home, the school day and free time.',
  [CourseId.BaseLevel4]:
    'The present continuous, "there is" and "there are", and adverbs of frequency. Learners describe people, places, the weather and the seasons.',
  [CourseId.BaseLevel5]:
    'The past simple of regular and common irregular verbs, and comparatives and superlatives. Learners tell what happened and compare people and things.',
  [CourseId.BaseLevel6]:
    'The future with "going to" and "will", and "could" and "shall" for polite requests and suggestions. Topics are plans, travel and directions.',
  [CourseId.BaseLevel7]:
    'The past continuous, "should" and "must", and reasons with "because" and "so". Learners tell stories, give advice and say what they think.',
  [CourseId.BaseLevel8]:
    'The present, past and future tenses side by side, the first conditional and adverbs of manner. Topics are school life, health and the environment.',
  [CourseId.BaseLevel9]:
    'Object clauses and the present perfect, set against the past simple. Learners report what others say and talk about experiences, dreams and goals.',
  [CourseId.BaseLevel10]:
    'Relative clauses, the passive voice and the second conditional. Topics are inventions, culture and characters in stories.',
  [CourseId.BaseLevel11]:
    'Reported speech, the past perfect and linking words for an argument. Learners debate, compare opinions and write short reports on science and history.',
  [CourseId.BaseLevel12]:
    'The third conditional, participle clauses and emphasis. Learners discuss abstract topics, read whole novels and review them.',
}

/** So many finished books open the upgrade test of the reading camp. */
export const MIN_FINISHED_BOOK_COUNT = 80
/** So many finished books make its button show. */
export const MIN_BOOK_LESSONS_COUNT_SHOW = 0
