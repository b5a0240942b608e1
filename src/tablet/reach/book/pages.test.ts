import { StyleSheet } from 'react-native'
import { PluginId } from '@/core/constants/courseware'
import { toTextStyle } from './fonts'
import { findChant, findHiddenIds, findPageSounds, findSungId, type PagePlugin, toLines } from './pages'

const { Image, Text, Sound, Container } = PluginId
const element = (pluginId: PluginId, soundUri?: string, facts: Partial<PagePlugin> = {}) => ({ pluginId, soundUri, ...facts })
const group = (line: number, text: string, ...audioDuration: [] | [number, number]) => ({
  line,
  words: text.split(' ').map((text) => ({ text })),
  ...(audioDuration.length && { audioDuration }),
})

test('a page reads its texts in their order, with the spans that light up; speaking pictures come in their place', () => {
  const texts = [
    element(Text, 'a', { groups: [group(1, 'x', 0, 1), group(2, 'y', 0, 1), group(3, 'z', 1, 2)] }),
    element(Container, undefined, { plugins: { 0: element(Text, 'b'), 1: element(Text, 'a') } }),
    element(Text, 'c', { mark: 'teacher' }),
    element(Container, undefined, { mark: ['teacher'], plugins: [element(Text, 'd')] }),
    element(Sound, 'song'),
  ]
  expect(findPageSounds(texts)).toEqual([
    {
      soundUri: 'a',
      spans: [
        [0, 1],
        [1, 2],
      ],
    },
    { soundUri: 'b', spans: [] },
    { soundUri: 'c', spans: [] },
  ])
  const pictures = [element(Image, 'last'), element(Image, 'second', { z: 2 }), element(Image, 'first', { z: 1 })]
  expect(findPageSounds([...texts, ...pictures]).map(({ soundUri }) => soundUri)).toEqual(['first', 'second', 'last'])
})

test("what the teacher's notes name is hidden, wherever they stand", () => {
  const note = element(Text, '', { mark: 'for the teacher', linkIds: [7] })
  expect(findHiddenIds([note, element(Container, '', { plugins: [{ ...note, linkIds: ['8'] }] }), element(Text)])).toEqual([
    7,
    '8',
  ])
})

test('a line of a song is lit until the next one begins, and none after the last', () => {
  const durations = [
    { id: 5, beginAt: '1', endAt: '2' },
    { id: 6, beginAt: 3, endAt: 4 },
  ]
  const box = element(Container, undefined, { plugins: [element(Sound, 'new', { durations })] })
  const chant = findChant([element(Sound, 'old'), box, element(Container, undefined, { ...box, mark: 'teacher' })])!
  expect(chant.soundUri).toBe('new')
  expect([0.5, 1, 2.5, 3, 4, 4.1].map((time) => findSungId(chant, time))).toEqual([0, 5, 5, 6, 6, 0])
  expect(findSungId({ soundUri: 'x', durations: [] }, 1)).toBe(0)
})

test('a line is cut where another span begins; a sentence that runs on keeps its span', () => {
  const groups = [group(1, ' '), group(1, 'One two', 0, 1), group(1, 'three', 1, 2), group(3, 'four five', 1, 2)]
  const lines = toLines(groups).map((segments) =>
    segments.map(({ audioDuration, words }) => `${audioDuration}:${words.map(({ text }) => text).join('_')}`),
  )
  expect(lines).toEqual([[':_', '0,1:One_two', '1,2:three'], ['1,2:four_five']])
})

test('the font that stands in for those of the courseware is wider, and set smaller', () => {
  const measure = (fontFamily: string) => {
    const { fontSize, lineHeight, fontWeight } = StyleSheet.flatten(
      toTextStyle({ pluginId: Text, fontFamily, fontSize: 40, lineHeight: 50 }, 0.5),
    )
    return [fontSize, lineHeight, fontWeight]
  }
  expect(measure('KidprintMTStd')).toEqual([12.5, 20, 'normal'])
  expect(measure('MyriadPro-Bold')).toEqual([16.5, 23, 'bold'])
  expect(measure('Another-Bold')).toEqual([20, 25, 'bold'])
})
