import { SCRAMBLE_SEPARATE } from '@/core/constants/tests'

/** A word, or a blank with what stands right before and after it. Blanks are numbered as they are read. */
export type Token = { text: string } | { blank: number; before: string; after: string }

/** Takes some blanks out of an article. The others are numbered anew. */
export const closeBlanks = (article = '', isClosed: (blank: number) => boolean) => {
  let blank = -1
  return article.replace(/\S*__\S*/g, (token) => {
    blank += 1
    return isClosed(blank) ? token.replace(/__+/g, '…') : token
  })
}

export const getTokens = (article = ''): Token[] => {
  let blank = -1
  return article.split(/\s/).map((text) => {
    const place = text.indexOf(SCRAMBLE_SEPARATE)
    if (place < 0) return { text }
    blank += 1
    return { blank, before: text.slice(0, place), after: text.slice(place).replace(/^_+/, '') }
  })
}
