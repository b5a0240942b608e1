// The words in which a classroom is described to the native engine. The values are what the engine reads.

export enum ClassroomMode {
  Student = 'student',
  Teacher = 'teacher',
  Master = 'master',
}

export enum ClassroomType {
  Normal = 'normal',
  BenchMark = 'benchMark',
  Playback = 'playback',
  RecordPlay = 'recordPlay',
}

export enum ClassroomEnv {
  Development = 'development',
  Production = 'production',
}

/** The courseware product of a subject; courses name it in their `meta.cocosProd`. */
export enum CocosProd {
  english = 'english',
  art = 'art',
  piano = 'piano',
  math = 'primaryMath',
  speculative = 'cnReading',
}

export enum CocosScene {
  Room = 'room',
  Camp = 'camp',
  Exercise = 'exercise',
}

export enum ExerciseType {
  Preview = 'pre',
  Review = 'after',
  PreResult = 'preResult',
  ReviewResult = 'afterResult',
  Unit = 'unit',
  UnitResult = 'unitResult',
}

export enum PublishMode {
  Release = 'release',
  Internal = 'internal',
}

export enum ProductId {
  Tovia = 'tovia',
}

/** What shows behind the engine until it draws. */
export const CocosBackgroundColor: Record<CocosProd, string> = {
  [CocosProd.english]: '#00B9F5',
  [CocosProd.art]: '#2BCBBA',
  [CocosProd.piano]: '#00B9F5',
  [CocosProd.math]: '#8783FF',
  [CocosProd.speculative]: '#00B9F5',
}
