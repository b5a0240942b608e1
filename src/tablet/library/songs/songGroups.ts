import type { Song, songModel } from '@/core/models/songModel'
import type { TextKey } from '@/i18n'

type SongIndex = ReturnType<typeof songModel.get>
type SongType = { id: number; title: TextKey; find(groups: SongIndex['groups']): Song[] | undefined }

export const songTypes: SongType[] = [
  { id: 1, title: 'studyResource:childrenSongs', find: ({ songs }) => songs?.default },
  { id: 2, title: 'studyResource:phonicsL1', find: ({ PL }) => PL?.PL1 },
  { id: 3, title: 'studyResource:phonicsL2', find: ({ PL }) => PL?.PL2 },
]

/** Every other song stands in the lower row. */
export const toRows = (songs: Song[]) => [0, 1].map((row) => songs.filter((_, index) => index % 2 === row))

/** The songs among which one stands. */
export const findGroup = ({ groups, all }: SongIndex, id: number) => {
  const song = all.find((other) => other.id === id)
  return songTypes.map(({ find }) => find(groups) ?? []).find((songs) => songs.some((other) => other.id === song?.id)) ?? []
}
