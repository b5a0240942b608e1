// What the server says of a learner's lessons, classes and works.

/** The values are also the keys of the texts in `lessonStatus`. */
export enum LessonStatus {
  Skipped = 'skipped',
  Booked = 'booked',
  None = 'none',
  Done = 'done',
  /** The teacher advises to learn it again. */
  Reset = 'reset',
}

/** A lesson that was skipped counts as learned. */
export const isFinishedLesson = (status?: LessonStatus) => status === LessonStatus.Done || status === LessonStatus.Skipped

/** What stands before a word's meaning. */
export const PART_OF_SPEECH: Record<string, string | undefined> = {
  letter: 'n.',
  phrase: 'phrase',
  numeral: 'num.',
  article: 'art.',
  noun: 'n.',
  conjunction: 'conj.',
  preposition: 'prep.',
  adverb: 'adv.',
  verb: 'v.',
  adjective: 'adj.',
  pronoun: 'pron.',
}

/** How far the teacher is with an art work. */
export enum WORKS_STATUS {
  STUDENT_DRAFT = 0,
  STUDENT_SUBMIT = 1,
  TEACHER_DRAFT = 2,
  TEACHER_SUBMIT = 3,
  COMMENT_READY = 4,
  RESUBMIT = 5,
}

export enum CLASSROOM_RECORD_TEACHER_TYPE {
  foreign = 0,
  chinese = 1,
}

/** How often a replay is preceded by the tip that it will not be kept for ever. */
export const PLAYBACK_STORAGE_EXTRA_DATA = { count: 3, intervalDay: 1 }
