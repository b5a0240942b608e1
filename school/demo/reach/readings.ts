import { reachLessons, reachMaterials } from './content'

// What is read aloud as a whole: `media/makeReach.ts` records it, sentence by sentence, and notes when each is heard.

/** A text in paragraphs of sentences. Quotation marks belong to what they end. */
const split = (story: readonly string[]) =>
  story.map((paragraph) => paragraph.match(/.+?[.!?]"?(?=\s|$)/g)!.map((text) => text.trim()))

export const reachReadings = {
  deep_blue: split(reachLessons.sea.story),
  star_camp: split(reachLessons.space.story),
  day_at_the_sea: reachMaterials.text.lines.map(({ wrong }) => [wrong]),
}
export type ReachReading = keyof typeof reachReadings

export const toReadingPath = (name: ReachReading) => `/app/reach/${name}.mp3`
export const chantPath = '/app/reach/down_down_down.mp3'
