import { answerWith } from '@/testing/school'
import { songModel } from './songModel'

test('songs are numbered through the whole index, whatever else it says', async () => {
  const song = (name: string) => ({ name, image: '', uri: '' })
  const body = {
    version: 2,
    songs: { title: 'Songs', default: [song('a'), song('b')], later: null },
    none: null,
    PL: { PL1: [song('c')] },
  }
  answerWith({ '/ryv/songs/index.json': { body } })
  await songModel.getSongs()
  const { all, groups } = songModel.get()
  expect(all.map(({ id, name, index }) => `${id} ${name} ${index}`)).toEqual(['1 a default', '2 b default', '3 c PL1'])
  expect(groups.PL?.PL1).toEqual([all[2]])
})
