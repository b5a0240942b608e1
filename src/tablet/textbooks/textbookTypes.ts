/** What a textbook is made of. The numbers come from the school. */
export enum TextbookType {
  EnglishSong = 0,
  EnglishSongL1 = 1,
  EnglishSongL2 = 2,
  Classroom = 3,
  Video = 4,
  Book = 5,
  ThinkingVideo = 6,
  Song = 7,
}
const { EnglishSong, EnglishSongL1, EnglishSongL2, Classroom, Book } = TextbookType

/** Songs that are free to all, and belong to no course. */
export const isSongType = (type: TextbookType) => [EnglishSong, EnglishSongL1, EnglishSongL2].includes(type)
/** Films are small cards, two to a column. */
export const isVideoType = (type: TextbookType) => type !== Classroom && type !== Book
