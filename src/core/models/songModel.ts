import { mapValues, pickBy } from 'es-toolkit'
import { $staticApi } from '../http'
import { createModel } from '../model/createModel'

export type Song = {
  /** Counts through the whole index, from 1. */
  id: number
  /** The group that it stands in. */
  index: string
  name: string
  image: string
  uri: string
}
/** Groups of songs by their names, in larger groups. */
export type SongGroups = Partial<Record<string, Partial<Record<string, Song[]>>>>
type SongIndex = { groups: SongGroups; all: Song[] }

const numberSongs = (index: SongGroups): SongIndex => {
  const all: Song[] = []
  const number = (songs: Song[], index: string) =>
    songs.map((song) => {
      const numbered = { ...song, id: all.length + 1, index }
      all.push(numbered)
      return numbered
    })
  // Beside the songs the index may say other things, such as a title.
  return { groups: mapValues(index, (groups) => mapValues(pickBy(Object(groups), Array.isArray), number)), all }
}

/** The songs of the school, which are the same for everybody. */
export const songModel = createModel('song', { groups: {}, all: [] } as SongIndex).requests({
  getSongs: () =>
    $staticApi.get<SongGroups>('/ryv/songs/index.json', { throttle: 3_600_000 }).into((_, index) => numberSongs(index)),
})
