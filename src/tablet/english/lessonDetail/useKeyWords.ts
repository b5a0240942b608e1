import { useEffect, useRef, useState } from 'react'
import { type KeyWords, readKeyWords, saveKeyWords, showAll, touchWord } from './keyWords'

/** Which words of a lesson can be seen. Nothing is changed before it is known what the device remembers. */
export const useKeyWords = (lesson: KeyWords['lesson']) => {
  const [words, setWords] = useState<KeyWords>()
  const current = useRef<Promise<KeyWords>>(undefined)
  current.current ??= readKeyWords(lesson)
  useEffect(() => {
    current.current?.then(setWords)
  }, [])

  const change = async (reduce: (words: KeyWords) => KeyWords) => {
    const before = current.current!
    current.current = before.then(reduce)
    const after = await current.current
    saveKeyWords(await before, after)
    setWords(after)
  }
  return {
    words,
    touchWord: (wordId: number) => change((last) => touchWord(last, wordId)),
    showAll: (showsAll: boolean) => change((last) => showAll(last, showsAll)),
  }
}
