import { SCRAMBLE_SEPARATE } from '@/core/constants/tests'

/** A word, or a blank with what stands right before and after it. Blanks are numbered as they are read. */
export type Token = { text: string } | { blank: number; before: string; after: string }

export const getTokens = (article = ''): Token[] => {
  let blank = -1
  return article.split(/\s/).map((text) => {
    const place = text.indexOf(SCRAMBLE_SEPARATE)
    if (place < 0) return { text }
    blank += 1
    return { blank, before: text.slice(0, place), after: text.slice(place).replace(/^_+/, '') }
  })
}
