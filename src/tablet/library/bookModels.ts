import { learnerLeft } from '@/core/account/tokenModel'
import { RECOGNIZE_URL } from '@/core/config'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'
import type { WordTiming } from './words'

/** Where and how a sentence stands on its page. Lengths are in units of which the page is `base` wide. */
export type SentenceConfig = {
  base: number
  axisX: number
  axisY: number
  width: number
  /** Clockwise, in degrees. */
  degree: number
  fontSize: number
  lineHeight: number
  fontColor: string
  fontFamily: string
  textAlign: 'left' | 'center' | 'right'
}
export type SentenceRecord = {
  /** A line break begins a new line on the page. */
  englishSentence: string
  englishAudio: string
  timeBase?: WordTiming[]
  /** Missing for one that is only heard. */
  config?: SentenceConfig
}
export type PageRecord = { logoUri: string; sentences: SentenceRecord[] }

export type ShelvedBook = {
  id: number
  name: string
  logoUri: string
  /** For members of the library only. */
  vip: boolean
  /** When it came to the library, in Unix seconds. */
  relatedAt?: number
}
export type BookRecord = ShelvedBook & {
  introductionMedia?: string
  introductionScript?: string
  tabletPages: PageRecord[]
}

/** The pictures of a page are drawn at this size. */
export const DEFAULT_IMAGES_SIZE = { width: 2001, height: 1125 }
/** They are asked for a little smaller. */
const DEFAULT_IMAGE_SIZE_REQUIRE = { imageWidth: 1601, imageHeight: 900 }
const tenMinutes = 600_000
const aDay = 86_400_000

/** Words that have no place on their page cannot be read, nor waited for. */
const keepPlaced = (sentence: SentenceRecord): SentenceRecord =>
  sentence.config ? sentence : { englishSentence: '', englishAudio: sentence.englishAudio }
const readPages = (pages: PageRecord[]) => pages.map((page) => ({ ...page, sentences: page.sentences.map(keepPlaced) }))

/** The books that were opened, by their ids. */
export const bookModel = createModel('book', {} as Partial<Record<number, BookRecord>>).requests({
  getBook: (id: number) =>
    $api
      .get<BookRecord>(`/courses/bookstore/zarvo/books/${id}`, {
        query: DEFAULT_IMAGE_SIZE_REQUIRE,
        throttle: tenMinutes,
        hideError: true,
      })
      .into((books, book) => ({ ...books, [id]: { ...book, tabletPages: readPages(book.tabletPages) } })),
})

/** The books of a level. */
export const bookListModel = createModel('bookList', [] as ShelvedBook[]).requests({
  getBooks: (level: string) =>
    $api
      .get<{ result: ShelvedBook[] }>(`/courses/bookstore/zarvo/levels/${level}/books`, {
        query: { page: 1, pageSize: 200 },
        throttle: tenMinutes,
        hideError: true,
      })
      .into((_, { result = [] }) => result),
})

/** The learner's membership of the library. */
export const bookVipModel = createModel('bookVip', {} as { secondsLeft?: number })
  .requests({
    getBookVip: (useThrottle = true) =>
      $api
        .get<{ secondsLeft?: number } | undefined>('/s/events/books/vip', {
          throttle: useThrottle ? tenMinutes : 0,
          hideError: true,
        })
        .into((vip, reply) => reply || vip),
  })
  .methods((vip) => ({
    isVip: () => !!vip.get().secondsLeft,
    useIsVip: () => !!vip.use().secondsLeft,
  }))
  .clearOn(learnerLeft)

/** How words are said: the phonemes of each. */
export type PhonemeDictionary = Partial<Record<string, string[]>>
export const phonemeModel = createModel('phoneme', {} as PhonemeDictionary).requests({
  // They never change: a book that has been read opens again without a network.
  getPhonemes: (words: string[]) =>
    $api
      .get<PhonemeDictionary>(`${RECOGNIZE_URL}/asr/word_phoneme`, {
        query: { corpus: words.join(' ') },
        throttle: aDay,
        hideError: true,
      })
      .into((known, phonemes) => ({ ...known, ...phonemes })),
})

export const ttsModel = createModel('tts', null).requests({
  /** Where a word can be heard. */
  getTts: (word: string) => $api.get<{ uri?: string }>('/s/language-model/translate_tts', { query: { word }, hideError: true }),
})
