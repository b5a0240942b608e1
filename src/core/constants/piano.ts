/** The shelves of the piano library, by the school's ids. */
export enum PianoSeries {
  /** For grade examinations. */
  Test = 1,
  Base = 2,
  Others = 17,
}

export enum PianoSearchType {
  Score = 'score',
  Book = 'book',
}

/** The tabs of the results. Pianists know them by their Chinese names in every language. */
export const PIANO_SEARCH_TYPE = [
  { type: PianoSearchType.Score, name: '曲目' },
  { type: PianoSearchType.Book, name: '教材' },
]

/** What the search suggests. */
export const PIANO_HOT_SEARCH = [
  '孩子们的拜厄',
  '孩子们的哈农',
  '车尔尼',
  '杨基歌',
  '欢乐颂',
  '铃儿响叮当',
  '四小天鹅',
  '土耳其进行曲',
  '小步舞曲',
  '军队进行曲',
  'C大调小奏鸣曲',
  '圆舞曲op39 no.9',
  '降E大调奏鸣曲',
  '采茶扑蝶',
  '匈牙利舞曲',
  '波尔卡舞曲',
  '信天游',
  '六月-船歌',
  '玛祖卡',
  '三部创意曲',
]
