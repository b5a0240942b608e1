import type { View } from 'react-native'
import { createModel } from '@/core/model/createModel'

// What is known of the words on the open page. They are counted through the whole page.

const nothing = {
  /** Those of the sentence that is read, which are heard now or still to be heard. */
  reading: [] as number[],
  /** And those that a finger has swept over. */
  swept: [] as number[],
  /** Those that the learner has read aloud. */
  recognized: [] as number[],
  /** The one that the app waits to hear from the learner. */
  recognizing: -1,
  /** The one whose card is open. */
  shown: -1,
}

export const pageWordModel = createModel('pageWords', nothing).actions({
  initReadingIndex: (words, reading: number[]) => ({ ...words, reading }),
  setSweptIndex: (words, swept: number[]) => ({ ...words, swept }),
  setRecognizedIndex: (words, index: number) => ({ ...words, recognized: [...words.recognized, index] }),
  setRecognizingIndex: (words, recognizing: number) => ({ ...words, recognizing }),
  /** The learner begins with the first word. */
  listenFromStart: (words) => ({ ...words, recognized: [], recognizing: 0 }),
  setShownIndex: (words, shown: number) => ({ ...words, shown }),
})

export type Box = { x: number; y: number; width: number; height: number }

const views = new Map<number, View>()
/** For a word's `ref`: where it lies is asked when a finger comes. */
export const registerWord = (index: number, view: View | null) => {
  if (view) views.set(index, view)
  else views.delete(index)
}

export const measure = (view: View) =>
  new Promise<Box>((resolve) => view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height })))

/** Where the words of the page lie in the window. */
export const measureWords = () => Promise.all([...views].map(async ([index, view]) => ({ index, ...(await measure(view)) })))
