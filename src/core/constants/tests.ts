// The words of the school's test records, and what all test pages agree on.

export enum TestType {
  /** The practice after a lesson. */
  Normal = 0,
  /** The preparation before a lesson. */
  Preview = 1,
  Unit = 2,
  UnitReview = 3,
  /** Moves the learner up a level. */
  Upgrade = 4,
  UpgradeReview = 5,
  TrainCamp = 6,
  TrainCampReview = 7,
  /** Takes the place of the upgrade test at the end of a series. */
  Grade = 8,
  GradeReview = 9,
}

/** A combo is a group of questions. */
export enum TestComboType {
  FreeCombo = 'freeCombo',
  StoryBookCombo = 'storyBookCombo',
  SoundStoryBookCombo = 'soundStoryBookCombo',
  PictureCombo = 'pictureCombo',
  AudioCombo = 'audioCombo',
  TextCombo = 'textCombo',
  ClozeCombo = 'clozeCombo',
  WritingCombo = 'writingCombo',
}

/** The starter course calls some kinds by names of its own, which come last. */
export enum TestQuestionType {
  Dialogue = 'dialogue',
  Recognition = 'recognition',
  SentenceScramble = 'sentenceScramble',
  WordScramble = 'wordScramble',
  TextOptions = 'textOptions',
  PictureOptions = 'pictureOptions',
  AudioOptions = 'audioOptions',
  TrueFalse = 'trueFalse',
  KnowledgeAudioOptions = 'knowledgeAudioOptions',
  KnowledgePictureOptions = 'knowledgePictureOptions',
  KnowledgeTextOptions = 'knowledgeTextOptions',
  Part = 'listenAndClick',
  SingleSelection = PictureOptions,
  SingleInteractionSelection = 'pictureInteractionOptions',
  MultiSelection = 'listenAndDrag',
  MultiPartSelection = MultiSelection,
  SceneSelection = 'listenAndFly',
}

/** The skill that a combo or a result belongs to. Combos may write it in any letter case. */
export enum TestCategoryType {
  Listening = 'listening',
  Grammar = 'grammar',
  Vocabulary = 'vocabulary',
  Reading = 'reading',
  Pronunciation = 'pronunciation',
  Spelling = 'spelling',
  Sightwords = 'sightwords',
  Fluency = 'fluency',
  Writing = 'writing',
  Comprehension = 'comprehension',
  Application = 'application',
  Video = 'video',
  Word = 'word',
  Speaking = 'speaking',
  Quiz = 'quiz',
  Book = 'book',
  Homework = 'homework',
}

// What the skills are called, by text key. Their order is that of the result charts.
export const TestCategory = {
  listening: 'test:listening',
  grammar: 'test:grammar',
  vocabulary: 'test:vocabulary',
  reading: 'test:reading',
  pronunciation: 'test:pronunciation',
  spelling: 'test:spelling',
  sightwords: 'test:sightwords',
  fluency: 'test:fluency',
  writing: 'test:writing',
  comprehension: 'test:comprehension',
  application: 'test:application',
} as const
export const ReadingCourseTestCategory = {
  ...TestCategory,
  grammar: 'test:grammarRead',
  vocabulary: 'test:vocabularyRead',
  reading: 'test:readingRead',
  pronunciation: 'test:pronunciationRead',
} as const
export const ReadingCourseTestCategoryPage = {
  ...TestCategory,
  grammar: 'test:grammarRead',
  reading: 'test:readingRead',
} as const
export const ReadingCourseTestCategoryShort = {
  ...TestCategory,
  grammar: 'test:grammarReadShort',
  reading: 'test:readingReadShort',
} as const

/** What a question asks when its record does not say. */
export const TestInstruction = {
  option: { cn: '请选择正确的答案', en: 'Please choose the correct answer' },
  wordSpell: { cn: '完成单词拼写', en: 'Complete each word' },
  sentenceSpell: { cn: '将下列内容组成完整的句子', en: 'Sentence unscramble' },
  recognition: { cn: '听录音朗读', en: 'Listen and read' },
  dialogue: { cn: '情景对话', en: 'Dialogue' },
  cloze: { cn: '选择正确的词填空', en: 'Choose the right word to fill in the blanks' },
  writing: { cn: '写作', en: 'Write' },
}

// How answers are written down

export const OPTION_LETTERS = ['A', 'B', 'C', 'D']
/** The blank in the statement of a scramble. */
export const SCRAMBLE_SEPARATE = '__'
export const PUNCTUATION = /[,.;?!]/g
export const RECOGNITION_PUNCTUATION = /[,.;?!"“”]/g
export const RECOGNITION_SEPARATE = /[\s,.;?!"“”]/
export const WORD_SEPARATE = /[\s,.;?!]/
/** Splits `{c}{a}{t}` into its letters; empty pieces do not count. */
export const LETTER_SEPARATE = /[{} ]/
/** Between the two labels of a true-or-false question. */
export const TRUE_FALSE_SPLIT = '/'
export const SENTENCE_SPLIT_REG = /\s_{3,8}/

// Reading aloud, scored from 0 to 100

export const RECOGNITION_CORRECT_SCORE = 60
export const RECOGNITION_FIVE_STAR_SCORE = 75
export const RECOGNITION_FOUR_STAR_SCORE = 60
export const RECOGNITION_GUIDE = [
  { title: 'test:guideRed', content: 'test:guideRedContent', color: '#FF6369' },
  { title: 'test:guideBlue', content: 'test:guideBlueContent', color: '#32CDFF' },
  { title: 'test:guideGreen', content: 'test:guideGreenContent', color: '#45CD78' },
] as const
/** A recording stops by itself after so many milliseconds. */
export const RECOGNITION_RECORD_TOTAL_TIME = 18_000
export const ZARVO_RECOGNITION_VERSION = 'english-1.0.0'

// Upgrade tests

export const UPGRADE_TEST_PASS_SCORE = 60
export const UPGRADE_STATUS_DONE = 1
export const UPGRADE_STATUS_INACTIVE = 3

// Going on by itself, in milliseconds

export const TEST_AUTO_PLAY_DELAY_FIRST = 500
export const TEST_AUTO_PLAY_DELAY_SWITCH_COMBO_TABLET = 1800
export const TEST_AUTO_NEXT_TEST_NORMAL_DELAY = 2000
export const TEST_AUTO_NEXT_TEST_RECOGNITION_DELAY = 3200
export const TEST_AUTO_NEXT_TEST_RECOGNITION_GUID_DELAY = 500
export const TEST_AUTO_NEXT_TEST_EXAM_DELAY = 1000
export const TEST_SAVE_TEST_DELAY = 1000

/** From so many stars on, a result is a good one. */
export const TEST_GOOD_STAR_COUNT = 3

// States of the test pages

export enum OptionStatus {
  None = 0,
  Selected = 1,
  Correct = 2,
  Incorrect = 3,
  Other = 4,
}

export enum OptionDirection {
  Row = 0,
  Column = 1,
}

/** How far the teacher is with a homework answer. */
export enum TestStatus {
  WaitReview = 0,
  Resubmit = 1,
  Review = 2,
}
