import { act, render, screen } from '@testing-library/react'
import { HighlightWordInSentence, RunningHighlightSentence } from '.'

const orange = 'rgb(243, 152, 0)'
/** The places of the coloured words. */
const getLit = (sentence: string) =>
  sentence.split(' ').flatMap((_, index, words) => {
    const before = words.slice(0, index).filter((word) => word === words[index]).length
    const word = screen.getAllByText(words[index]!)[before]!
    return getComputedStyle(word).color === orange ? [index] : []
  })

test('a word that comes twice lights up where it is spoken', () => {
  const sentence = 'I like apples, and I like pears.'
  const { rerender } = render(<HighlightWordInSentence sentence={sentence} />)
  const lights = ['I', 'like', 'apples', 'and', 'I', 'like', 'pears', 'plums', '', 'I'].map((keyword) => {
    rerender(<HighlightWordInSentence sentence={sentence} keyword={keyword} />)
    return getLit(sentence)
  })
  expect(lights).toEqual([[0], [1], [2], [3], [4], [5], [6], [], [], [0]])
})

test('words follow one another without the pauses of the recording', async () => {
  jest.useFakeTimers()
  const sentence = 'Good morning'
  const timeBase = [
    { name: 'Good', begin: 0.2, end: '0.5' },
    { name: 'morning', begin: 0.9, end: 1.3 },
  ]
  const { rerender } = render(<RunningHighlightSentence sentence={sentence} timeBase={timeBase} active />)
  const after = async (ms: number) => {
    await act(async () => jest.advanceTimersByTime(ms))
    return getLit(sentence)
  }
  expect([await after(199), await after(2), await after(297), await after(4), await after(396), await after(4)]).toEqual([
    [],
    [0],
    [0],
    [1],
    [1],
    [],
  ])
  const play = (active: boolean) => rerender(<RunningHighlightSentence sentence={sentence} timeBase={timeBase} active={active} />)
  play(false)
  play(true)
  expect(await after(300)).toEqual([0])
  play(false)
  expect(await after(0)).toEqual([])
  expect(await after(1000)).toEqual([])
  jest.useRealTimers()
})
