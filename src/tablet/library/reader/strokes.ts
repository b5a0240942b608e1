import { clamp } from 'es-toolkit'

// Which words a finger has swept over, in the order in which they are to be heard. A group is read in one go.

type Group = number[]
const sort = (group: Group) => [...new Set(group)].sort((a, b) => a - b)
const first = (group: Group) => group[0]!
const last = (group: Group) => group.at(-1)!
const fill = (group: Group) =>
  group.length ? Array.from({ length: last(group) - first(group) + 1 }, (_, index) => first(group) + index) : []

/** The runs of words that stand next to each other. */
const splitGaps = (group: Group) => {
  const runs: Group[] = []
  for (const word of group) {
    const run = runs.at(-1)
    if (run && last(run) === word - 1) run.push(word)
    else runs.push([word])
  }
  return runs
}

/** Joins the first two groups of which one goes on where the other ends. */
const mergeNeighbours = (groups: Group[]) => {
  for (const [index, group] of groups.entries()) {
    const neighbour = groups.findIndex((other) => first(other) === last(group) + 1 || last(other) === first(group) - 1)
    if (neighbour < 0) continue
    const merged = sort([...group, ...groups[neighbour]!])
    return groups.flatMap((other, place) => (place === neighbour ? [merged] : place === index ? [] : [other]))
  }
  return groups
}

/** Strokes are heard one after the other. Those that come while something is heard join what waits, where they fit. */
export const createStrokes = () => {
  let playing: Group | undefined
  let waiting: Group[] = []
  let current: Group = []
  const isTaken = (word: number) => [playing ?? [], ...waiting, current].some((group) => group.includes(word))

  /** To the group that lies nearest, once the finger is on its way. */
  const join = (word: number) => {
    const getGap = (group: Group) => Math.abs(clamp(word, first(group), last(group)) - word)
    const groups = [...waiting, current]
    const nearest = groups.reduce((best, group) => (getGap(group) < getGap(best) ? group : best))
    if (!playing || !current.length || nearest === current) current = sort([...current, word])
    else waiting = waiting.map((group) => (group === nearest ? sort([...group, word]) : group))
  }
  return {
    begin: () => {
      current = []
    },
    /** The finger lies on these words. Those between them that it jumped over come along. */
    sweep(words: number[]) {
      for (const word of words) if (!isTaken(word)) join(word)
      if (current.length > 1) current = fill(current).filter((word) => current.includes(word) || !isTaken(word))
    },
    /** The finger has left. Tells whether it took anything. */
    end() {
      const hasWords = current.length > 0
      if (hasWords) waiting.push(current)
      current = []
      if (playing) waiting = mergeNeighbours(waiting.flatMap(splitGaps))
      return hasWords
    },
    /** The words to be heard next; none when all have been. */
    next() {
      playing = waiting.shift()
      return playing
    },
    isPlaying: () => !!playing,
    /** All that wait to be heard. */
    list: () => [...waiting.flat(), ...current],
    clear() {
      playing = undefined
      waiting = []
      current = []
    },
  }
}
