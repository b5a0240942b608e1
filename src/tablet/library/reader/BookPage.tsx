import { useNavigation } from '@react-navigation/native'
import { useEffect, useMemo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getFilePath } from '@/core/models/bookFiles'
import { classroomModel } from '@/core/models/classroomModel'
import { STORAGE_BOOK_NEXT_PAGE_REMIND, storage } from '@/core/storage'
import { device } from '@/platform/device'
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
  isTest: boolean
  /** Counts how often a test has the book read again. */
  round: number
  onImageLoaded(): void
  onImageLoadFail(): void
  onFinished(): void
}

/** An open picture book: it reads a page aloud, listens to the learner who reads it then, and turns over. */
export const BookPage = ({ pages, hasFiles, hasPicture, isTest, round, ...on }: BookPageProps) => {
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
  const isInClass = classroomModel.use().isEnter
  const isTurnBlocked = useRef(false)
  /** What comes after a moment: the page is read, or the learner is listened to. */
  const coming = useRef<ReturnType<typeof setTimeout>>(undefined)
  const { isPulsing, remind } = useNextPageHint(pageIndex)

  const page = pages[target]
  const sounds = useMemo(() => (hasFiles ? toSounds(page) : []), [page, hasFiles])
  const words = useMemo(() => (page?.sentences ?? []).flatMap(({ englishSentence }) => sentenceToWords(englishSentence)), [page])

  const begin = (next: () => void, delay: number) => {
    clearTimeout(coming.current)
    coming.current = setTimeout(next, delay)
  }
  const listenSoon = () => begin(() => setIsListening(true), restartTime)
  const { word, isShown, show, hide } = useWordCard(() => {
    listenSoon()
    remind()
  })

  /** Nothing is read any more. */
  const stopReading = () => {
    clearTimeout(coming.current)
    setSentence(-1)
    setIsSweeping(false)
  }
  const pressWord = useNewest((touched: TouchedWord) => {
    if (turning) return
    stopReading()
    show(touched)
  })
  /** And nobody is listened to. */
  const silence = () => {
    stopReading()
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
    // The words of the page that comes are still to be read.
    pageWordModel.clear()
    const next = pageIndex + (side === 'left' ? -1 : 1)
    if (pages[next]) setTarget(next)
    else on.onFinished()
  }
  const endTurn = () => {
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

  // A page is read as soon as it lies there, and once more after a class that came in between.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page once, and the first one with each reading
  useEffect(() => {
    if (isInClass) return latest.current.silence()
    if (!hasFiles || !hasPicture || !sounds.length || !navigation.isFocused()) return
    const delay = pageIndex ? 200 : isTest ? 400 : 600
    begin(() => setSentence(0), delay)
  }, [hasFiles, hasPicture, pageIndex, reading, isInClass])

  useEffect(() => {
    const sound = sounds[sentence]
    if (!sound) return pageWordModel.initReadingIndex([])
    let stop = () => {}
    const read = () => {
      stop = readSentence(sound, {
        onWords: pageWordModel.initReadingIndex,
        onEnd: (isRead) => latest.current.endSentence(isRead),
      })
    }
    const waiting = setTimeout(read, breath)
    return () => {
      clearTimeout(waiting)
      stop()
    }
  }, [sentence, sounds])

  useEffect(() => {
    if (round) latest.current.startOver()
  }, [round])
  useEffect(() => {
    const subscriptions = [
      navigation.addListener('blur', () => {
        hasLeft.current = true
        latest.current.silence()
      }),
      // From the last page, where the learner has asked for the book again.
      navigation.addListener('focus', () => {
        if (!latest.current.isTest && hasLeft.current) latest.current.startOver()
      }),
    ]
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe()
      clearTimeout(coming.current)
      pageWordModel.clear()
    }
  }, [navigation])
  const hasLeft = useRef(false)

  const touchWord = useRef((touched: TouchedWord) => pressWord.current(touched)).current
  return (
    <View style={styles.book}>
      <SwipeReadLayer
        sounds={sounds}
        isLocked={!hasFiles || !!turning || !!word}
        onPlay={() => {
          stopReading()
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
                onWordPress={touchWord}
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
      {hasPicture && (
        <ReadAlong
          pages={pages}
          words={words}
          isWanted={isListening && !turning && !isInClass}
          isPaused={sentence >= 0 || !!word || isSweeping}
          isFirstPage={pageIndex === 0}
          onFinish={() => turn('right')}
        />
      )}
      {isShown && word && <WordCard {...word} />}
    </View>
  )
}

const styles = StyleSheet.create({
  book: { flex: 1, overflow: 'hidden' },
  above: { zIndex: 3 },
  turning: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})
