import type { TestCombo } from '@/core/models/testModel'
import { audioTestSound, pictureTestSound, textTestSound } from '@/core/sound/soundEffects'

export type Card = { text?: string; soundUri?: string; logoUri?: string }

/** A combo without a story of several cards is a single one: its picture and its recording. */
export const getCards = ({ storyCards = [], logoUri, soundUri }: TestCombo): Card[] =>
  storyCards.length ? storyCards : [{ logoUri, soundUri }]

/** What is said before a story, and how long the story waits for it. */
export const getIntro = (cards: Card[]): { play?: typeof audioTestSound; duration: number } => {
  if (cards.some(({ soundUri }) => soundUri)) return { play: audioTestSound, duration: 2200 }
  if (cards.some(({ text }) => text)) return { play: textTestSound, duration: 0 }
  return { play: cards.some(({ logoUri }) => logoUri) ? pictureTestSound : undefined, duration: 0 }
}
