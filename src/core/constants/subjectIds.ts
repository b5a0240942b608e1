/** The subjects, which the school's server calls apps, by its own ids. */
export enum AppId {
  English = 0,
  Art = 2,
  Speech = 6,
  Piano = 10,
  Math = 16,
  Speculative = 18,
  Reading = 19,
  AdultEnglish = 23,
}

/** Under which business the catalogue lists a subject's courses. */
export enum BusinessType {
  English = '',
  Art = 'Art',
  Math = 'mathK12',
  Speculative = 'speculative',
}
