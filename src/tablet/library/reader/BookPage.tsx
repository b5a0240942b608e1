import { useNavigation } from '@react-navigation/native'
import { useEffect, useMemo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getFilePath } from '@/core/models/bookFiles'
import { STORAGE_BOOK_NEXT_PAGE_REMIND, storage } from '@/core/storage'
import { device } from '@/platform/device'
import type { Listen } from '@/platform/speechModel'
import { useNewest } from '@/platform/useNewest'
import { ArrowButton } from '../../components/bookShell'
import type { PageRecord } from '../bookModels'
import { ReadAlong } from '../recognition/ReadAlong'
import { getWordCountBeforeIndex, sentenceToWords } from '../words'
import type { TouchedWord } from './BookWord'
import { FlipLayer } from './FlipLayer'
import { PageView } from './PageView'
import { pageWordModel } from './pageWords'
import { readSentence, type SentenceSound } from './readSentence'
import { SwipeReadLayer } from './SwipeReadLayer'
import { useWordCard } from './useWordCard'
import { WordCard } from './WordCard'

/** Some Android tablets swallow the beginning of a sound that follows another closely. */
const breath = device.os === 'android' ? 200 : 0
/** After a pause, the microphone listens again. */
const restartTime = 200
const hintTime = 3000

type Side = 'left' | 'right'

/** Until a learner has turned a first page, the arrow reminds them of it. */
const useNextPageHint = (pageIndex: number) => {
  const [isPulsing, setIsPulsing] = useState(false)
  const isPending = useRef(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => {
    storage.load(STORAGE_BOOK_NEXT_PAGE_REMIND).catch(() => {
      isPending.current = true
    })
    return () => clearTimeout(timer.current)
  }, [])
  useEffect(() => {
    if (!pageIndex || !isPending.current) return
    isPending.current = false
    clearTimeout(timer.current)
    setIsPulsing(false)
    storage.save({ key: STORAGE_BOOK_NEXT_PAGE_REMIND, data: true, expires: null })
  }, [pageIndex])
  const remind = () => {
    clearTimeout(timer.current)
    if (isPending.current) timer.current = setTimeout(() => setIsPulsing(true), hintTime)
  }
  return { isPulsing, remind }
}

const toSounds = (page?: PageRecord): SentenceSound[] => {
  const texts = page?.sentences.map(({ englishSentence }) => englishSentence) ?? []
  return (page?.sentences ?? []).map(({ englishAudio, timeBase }, index) => ({
    url: getFilePath(englishAudio) || englishAudio,
    timeBase,
    wordsBefore: getWordCountBeforeIndex(index, texts),
  }))
}

type BookPageProps = {
  pages: PageRecord[]
  /** The files of the book are on the device, and its first picture is drawn. */
  hasFiles: boolean
  hasPicture: boolean
  /** Missing where the device cannot follow a reader. */
  ear?: Listen
  isTest: boolean
  /** Counts how often a test has the book read again. */
  round: number
  onImageLoaded(): void
  onImageLoadFail(): void
  onFinished(): void
}

/** An open picture book: it reads a page aloud, listens to the learner who reads it then, and turns over. */
export const BookPage = ({ pages, hasFiles, hasPicture, ear, isTest, round, ...on }: BookPageProps) => {
  const navigation = useNavigation()
  /** The page that lies open, and the one that a turn leads to. */
  const [pageIndex, setPageIndex] = useState(0)
  const [target, setTarget] = useState(0)
  const [turning, setTurning] = useState<Side>()
  const [sentence, setSentence] = useState(-1)
  /** The learner is to read. */
  const [isListening, setIsListening] = useState(false)
  const [isSweeping, setIsSweeping] = useState(false)
  /** Each reading from the start counts as one. */
  const [reading, setReading] = useState(0)
  const isTurnBlocked = useRef(false)
  const restarting = useRef<ReturnType<typeof setTimeout>>(undefined)
  const { isPulsing, remind } = useNextPageHint(pageIndex)

  const page = pages[target]
  const sounds = useMemo(() => (hasFiles ? toSounds(page) : []), [page, hasFiles])
  const words = useMemo(() => (page?.sentences ?? []).flatMap(({ englishSentence }) => sentenceToWords(englishSentence)), [page])

  const listenSoon = () => {
    clearTimeout(restarting.current)
    restarting.current = setTimeout(() => setIsListening(true), restartTime)
  }
  const { card, show, hide } = useWordCard(() => {
    listenSoon()
    remind()
  })
  const pressWord = useNewest((word: TouchedWord) => {
    if (turning) return
    setSentence(-1)
    clearTimeout(restarting.current)
    show(word)
  })

  /** Nothing is heard or listened to any more. */
  const silence = () => {
    clearTimeout(restarting.current)
    setSentence(-1)
    setIsListening(false)
    hide()
  }
  const startOver = () => {
    silence()
    pageWordModel.clear()
    isTurnBlocked.current = false
    setTurning(undefined)
    setPageIndex(0)
    setTarget(0)
    setReading((count) => count + 1)
  }
  const turn = (side: Side) => {
    if (isTurnBlocked.current || !hasFiles) return
    isTurnBlocked.current = true
    silence()
    setTurning(side)
    const next = pageIndex + (side === 'left' ? -1 : 1)
    if (pages[next]) setTarget(next)
    else on.onFinished()
  }
  const endTurn = () => {
    pageWordModel.clear()
    setPageIndex(target)
    setTurning(undefined)
    setTimeout(() => {
      isTurnBlocked.current = false
    }, 200)
  }
  const endSentence = (isRead: boolean) => {
    if (isRead && sounds[sentence + 1]) return setSentence(sentence + 1)
    setSentence(-1)
    remind()
    setIsListening(true)
  }
  const latest = useNewest({ startOver, silence, endSentence, isTest })

  // A page is read as soon as it lies there.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page once, and the first one with each reading
  useEffect(() => {
    if (!hasFiles || !hasPicture || !sounds.length) return
    const delay = pageIndex ? 200 : isTest ? 400 : 600
    const starting = setTimeout(() => setSentence(0), delay + breath)
    return () => clearTimeout(starting)
  }, [hasFiles, hasPicture, pageIndex, reading])

  useEffect(() => {
    const sound = sounds[sentence]
    return sound && readSentence(sound, { onEnd: (isRead) => latest.current.endSentence(isRead) })
  }, [sentence, sounds])
  useEffect(() => {
    if (sentence < 0) pageWordModel.initReadingIndex([])
  }, [sentence])

  useEffect(() => {
    if (round) latest.current.startOver()
  }, [round])
  useEffect(() => {
    const subscriptions = [
      navigation.addListener('blur', () => latest.current.silence()),
      // From the last page, where the learner has asked for the book again.
      navigation.addListener('focus', () => {
        if (!latest.current.isTest && hasLeft.current) latest.current.startOver()
        hasLeft.current = true
      }),
    ]
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe()
      clearTimeout(restarting.current)
      pageWordModel.clear()
    }
  }, [navigation])
  const hasLeft = useRef(false)

  const openPage = useRef((word: TouchedWord) => pressWord.current(word)).current
  const isPlaying = sentence >= 0 || !!card || isSweeping
  return (
    <View style={styles.book}>
      <SwipeReadLayer
        sounds={sounds}
        isLocked={!hasFiles || !!turning || !!card}
        onPlay={() => {
          setSentence(-1)
          setIsSweeping(true)
        }}
        onPlayEnd={() => {
          setIsSweeping(false)
          listenSoon()
        }}
      >
        {hasFiles && (
          <>
            <View style={!turning && styles.above}>
              <PageView
                page={page}
                isOpen
                onWordPress={ear && openPage}
                onImageLoaded={on.onImageLoaded}
                onImageLoadFail={on.onImageLoadFail}
              />
            </View>
            <View style={styles.turning}>
              {(['left', 'right'] as const).map((side) => (
                <FlipLayer
                  key={side}
                  side={side}
                  pages={pages}
                  pageIndex={pageIndex}
                  turning={turning}
                  onAnimationEnd={endTurn}
                />
              ))}
            </View>
          </>
        )}
      </SwipeReadLayer>
      {pageIndex > 0 && <ArrowButton direction="left" onPress={() => turn('left')} />}
      <ArrowButton direction="right" onPress={() => turn('right')} showAnimation={isPulsing} />
      {!!ear && hasPicture && (
        <ReadAlong
          ear={ear}
          words={words}
          isWanted={isListening && !turning}
          isPaused={isPlaying}
          isFirstPage={pageIndex === 0}
          onFinish={() => turn('right')}
        />
      )}
      {!!card && <WordCard {...card} />}
    </View>
  )
}

const styles = StyleSheet.create({
  book: { flex: 1, overflow: 'hidden' },
  above: { zIndex: 3 },
  turning: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})
