import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Listen } from '@/platform/speechModel'
import { useIsHere } from '@/platform/useIsHere'
import { size } from '../../components/theme'
import { type PageRecord, phonemeModel } from '../bookModels'
import { pageWordModel } from '../reader/pageWords'
import { prepareEar } from './ear'
import { countSilence, RecordIndicator, RecordTips, SILENCE_MIN_COUNT, useTips } from './RecordIndicator'
import { useReadAlong } from './useReadAlong'

type ReadAlongProps = {
  pages: PageRecord[]
  /** The words of the open page. */
  words: string[]
  isWanted: boolean
  isPaused: boolean
  isFirstPage: boolean
  /** A moment after the last word has been read. */
  onFinish(): void
}

/** What hears the reader. It may come later than the book, and each page asks for it until it is there. */
const useEar = (pages: PageRecord[], words: string[]) => {
  const [ear, setEar] = useState<Listen>()
  const isHere = useIsHere()
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page asks once
  useEffect(() => {
    if (ear) return
    prepareEar(pages).then(
      (listen) => isHere.current && setEar(() => listen),
      () => {},
    )
  }, [words])
  return ear
}

/** Listens to the learner who reads the page aloud, and colours its words. */
export const ReadAlong = ({ pages, words, isWanted, isPaused, isFirstPage, onFinish }: ReadAlongProps) => {
  const ear = useEar(pages, words)
  const dictionary = phonemeModel.use()
  const awaited = pageWordModel.use(({ recognizing }) => recognizing)
  const [sound, setSound] = useState({ level: 0, silence: 0 })
  const finishing = useRef<ReturnType<typeof setTimeout>>(undefined)

  useReadAlong({
    ear,
    dictionary,
    words,
    isWanted,
    isPaused,
    onStart: () => pageWordModel.listenFromStart(),
    onRecognizing: pageWordModel.setRecognizingIndex,
    onRecognized: pageWordModel.setRecognizedIndex,
    onLevel: (level) => setSound(({ silence }) => ({ level, silence: countSilence(silence, level) })),
    onFinish: () => {
      finishing.current = setTimeout(onFinish, 1000)
    },
  })
  useEffect(() => {
    if (!isWanted) clearTimeout(finishing.current)
    setSound({ level: 0, silence: 0 })
  }, [isWanted])
  useEffect(() => () => clearTimeout(finishing.current), [])

  const isListening = !!ear && isWanted && words.length > 0
  const hasTip = useTips(isListening && isFirstPage)
  if (!isListening) return null
  return (
    <View style={styles.area}>
      <RecordTips isVisible={hasTip && isFirstPage && awaited <= 3} />
      <RecordIndicator level={sound.level} isWaiting={sound.silence >= SILENCE_MIN_COUNT} />
    </View>
  )
}

const styles = StyleSheet.create({
  area: { position: 'absolute', zIndex: 7, bottom: size(24), alignSelf: 'center', alignItems: 'center', pointerEvents: 'none' },
})
