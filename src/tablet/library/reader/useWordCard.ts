import { withTimeout } from 'es-toolkit'
import { useEffect, useRef, useState } from 'react'
import { logLine } from '@/core/diagnostics/logLine'
import { eventEmitter } from '@/core/events'
import { downloadFiles } from '@/core/models/bookFiles'
import { sharedAudioPlayer } from '@/core/sound/sharedAudioPlayer'
import { speakToFile } from '@/platform/textToSpeech'
import { ttsModel } from '../bookModels'
import { sentenceToWords, type WordTiming } from '../words'
import type { TouchedWord } from './BookWord'
import { pageWordModel } from './pageWords'

/** As long as the word takes in its sentence, and a little longer. In milliseconds. */
export const getCardTime = ({ begin = '0', end = '0' }: Partial<WordTiming> = {}) => {
  const seconds = `${begin}${end}`.includes(',') ? 0.2 : Number(end) - Number(begin)
  return Math.round(1000 * seconds) + 500
}

/** A word that cannot be had by then, in milliseconds, is shown without its sound. */
const patience = 2000

/** The file in which the word is spoken: by the device itself, or by the school. */
const findSound = async (word: string) => {
  if (speakToFile) return speakToFile(word)
  const { uri } = (await ttsModel.getTts(word)).response
  if (!uri) return undefined
  const [file] = await Promise.all(downloadFiles([uri], false))
  return file?.path
}

/** Shows a touched word on a card of its own, and speaks it. The next one takes its place at once. */
export const useWordCard = (onClose: () => void) => {
  const [word, setWord] = useState<TouchedWord>()
  /** The word is on its way to be heard before its card shows. */
  const [isShown, setIsShown] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const number = useRef(0)

  const { show, hide } = useRef({
    hide: () => {
      number.current += 1
      clearTimeout(timer.current)
      setWord(undefined)
      setIsShown(false)
      pageWordModel.setShownIndex(-1)
    },
    show: async (word: TouchedWord) => {
      hide()
      const own = number.current
      setWord(word)
      eventEmitter.emit('EVENT_BOOK_WORD_POPOVER', word.index)
      const find = () => findSound(sentenceToWords(word.token).join(' '))
      const sound = await withTimeout(find, patience).catch((error) => {
        logLine('word: cannot be spoken', word.token, String(error))
      })
      if (own !== number.current) return
      if (sound) sharedAudioPlayer.play(sound)
      pageWordModel.setShownIndex(word.index)
      setIsShown(true)
      timer.current = setTimeout(() => {
        hide()
        eventEmitter.emit('EVENT_BOOK_WORD_POPOVER', -1)
        onClose()
      }, getCardTime(word.timing))
    },
  }).current
  useEffect(() => hide, [hide])
  return { word, isShown, show, hide }
}
