import { BLANK, type Heard, PHONEMES } from './phonemes'

/** All ways to say a word, the usual one first. */
export type Pronunciations = string[][]

// What a sound costs in a frame: how far it lies behind the one that was heard best.
/** No sound costs more than this, and a word that was left out as much as one of which each sound was wrong. */
const WRONG_SOUND = 12
/** Between words anything may be heard at a lower price: a cough, an "um", a word that is said again. */
export const STRAY_SOUND = 4

/** A place on the way through the sentence: a sound of a word, a moment of quiet within the word, or the time before it. */
type Place = {
  word: number
  sound: number
  isBeforeWord: boolean
  /** From where it can be reached, and what that costs. */
  from: number[]
  entry: number
}

/** All ways through a sentence: each word as one of its pronunciations or left out, with or without a pause before it. */
const drawWays = (sentence: Pronunciations[]) => {
  const places: Place[] = []
  const add = (word: number, from: number[], rest: Partial<Place> = {}) =>
    places.push({ word, from, sound: BLANK, isBeforeWord: false, entry: 0, ...rest }) - 1

  let ends = [add(0, [], { isBeforeWord: true })]
  sentence.forEach((pronunciations, word) => {
    const before = ends
    const leftOut = add(word, before, { entry: WRONG_SOUND * pronunciations[0]!.length })
    ends = [leftOut]
    for (const phonemes of pronunciations) {
      let last = before
      for (const [index, phoneme] of phonemes.entries()) {
        const quiet = index ? [add(word, last)] : []
        last = [add(word, last.concat(quiet), { sound: PHONEMES.indexOf(phoneme) })]
      }
      ends.push(...last)
    }
    ends.push(add(word + 1, ends.slice(), { isBeforeWord: true }))
  })
  return { places, ends }
}

const getPrice = ({ sound, isBeforeWord }: Place, prices: Float32Array) =>
  isBeforeWord ? Math.min(STRAY_SOUND, prices[sound]!) : prices[sound]!

/**
 * Finds the way through a sentence that fits best to what was heard, and what it costs: `distances` tells how far off each word
 * was, `strays` how much else was heard before each word and after the last, `spoken` how many sounds of each word were more
 * likely than silence.
 */
export const align = (heard: Heard, sentence: Pronunciations[]) => {
  const { places, ends } = drawWays(sentence)
  const prices = heard.map((frame) => {
    const best = Math.max(...frame)
    return frame.map((likelihood) => Math.min(WRONG_SOUND, best - likelihood))
  })

  // The cheapest way to each place, frame by frame, and the place that it came from.
  let costs = Float64Array.from(places, (_, index) => (index ? Number.POSITIVE_INFINITY : 0))
  const steps = prices.map((frame) => {
    const next = new Float64Array(places.length)
    const cameFrom = new Uint32Array(places.length)
    places.forEach((place, here) => {
      let cost = costs[here]!
      cameFrom[here] = here
      for (const other of place.from) {
        if (costs[other]! + place.entry >= cost) continue
        cost = costs[other]! + place.entry
        cameFrom[here] = other
      }
      next[here] = cost + getPrice(place, frame)
    })
    costs = next
    return cameFrom
  })

  const distances = sentence.map(() => 0)
  const spoken = sentence.map(() => new Set<number>())
  const strays = [...distances, 0]
  let here = ends.reduce((best, end) => (costs[end]! < costs[best]! ? end : best))
  for (let index = steps.length - 1; index >= 0; index -= 1) {
    const place = places[here]!
    const before = steps[index]![here]!
    const sums = place.isBeforeWord ? strays : distances
    sums[place.word]! += getPrice(place, prices[index]!) + (before === here ? 0 : place.entry)
    if (place.sound !== BLANK && prices[index]![place.sound]! < prices[index]![BLANK]!) spoken[place.word]!.add(here)
    here = before
  }
  return { distances, strays, spoken: spoken.map(({ size }) => size) }
}
