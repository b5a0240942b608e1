import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import { FilmCamera, type Filming } from '@/platform/filmCamera'
import type { PickedVideo } from '@/platform/imagePicker'
import { useKeepAwake } from '@/platform/keepAwake'
import { useIsHere } from '@/platform/useIsHere'
import { VideoSurface } from '@/platform/video'
import type { VideoHandle } from '@/platform/video/types'
import tick from '@/static/art-course/photo_confirm.svg'
import againIcon from '@/static/art-course/photo_turn.svg'
import recordIcon from '@/static/homework/answer_video.svg'
import turnIcon from '@/static/homework/camera_turn.svg'
import stopIcon from '@/static/read-aloud/recording.svg'
import { Icon, icons } from '../../components/icon'
import { showOverlay } from '../../components/overlay'
import { useLayer } from '../../components/popIn'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Toast } from '../../components/toast'
import { formatTime } from '../../components/videoPlayer/rules'

const ignore = () => {}

/** What was filmed, again and again, until the learner has made up their mind. */
const Review = ({ path }: { path: string }) => {
  const surface = useRef<VideoHandle>(null)
  const [isPaused, setIsPaused] = useState(false)
  return (
    <VideoSurface
      ref={surface}
      url={path}
      isPaused={isPaused}
      rate={1}
      fit="contain"
      progressInterval={500}
      onEnd={() => surface.current?.seek(0)}
      onRefuse={() => setIsPaused(true)}
      onLoad={ignore}
      onProgress={ignore}
      onBuffer={ignore}
      onError={ignore}
    />
  )
}

type FilmPageProps = { longest: number; onDone(film?: PickedVideo): void; onFail(): void }

const FilmPage = ({ longest, onDone, onFail }: FilmPageProps) => {
  const t = useTexts()
  const camera = useRef<Filming>(null)
  const isHere = useIsHere()
  const [facing, setFacing] = useState<'front' | 'back'>('front')
  const [state, setState] = useState<'opening' | 'ready' | 'filming' | 'finishing'>('opening')
  const [secondsLeft, setSecondsLeft] = useState(longest)
  const [film, setFilm] = useState<PickedVideo>()
  useKeepAwake()

  useEffect(() => {
    if (state !== 'filming') return
    const begin = Date.now()
    const timer = setInterval(() => setSecondsLeft(Math.max(0, longest - Math.floor((Date.now() - begin) / 1000))), 200)
    return () => clearInterval(timer)
  }, [state, longest])

  /** Whoever stops at once has filmed nothing. */
  const isStopped = useRef(false)
  const record = async () => {
    isStopped.current = false
    setSecondsLeft(longest)
    setState('filming')
    // Where nothing came of it, the learner can begin anew.
    const filmed = await camera.current?.film(longest).catch(() => undefined)
    if (!isHere.current) return
    if (!filmed && !isStopped.current) Toast.show(t('homework:videoLost'))
    setFilm(filmed)
    setState(filmed ? 'opening' : 'ready')
  }
  const stop = () => {
    isStopped.current = true
    setState('finishing')
    camera.current?.stop()
  }
  const turn = () => {
    setState('opening')
    setFacing(facing === 'front' ? 'back' : 'front')
  }
  /** Some tablets have a camera on one side only. */
  const failures = useRef(0)
  const ready = () => {
    failures.current = 0
    setState('ready')
  }
  const tryOtherSide = () => {
    failures.current += 1
    if (failures.current > 1) onFail()
    else turn()
  }

  const isFilming = state === 'filming' || state === 'finishing'
  return (
    <View ref={useLayer(() => onDone())} style={styles.page} role="dialog" aria-modal>
      {film ? <Review path={film.path} /> : <FilmCamera ref={camera} facing={facing} onReady={ready} onFail={tryOtherSide} />}
      {!film && (
        <View style={styles.clock}>
          <Text style={styles.time}>{formatTime(secondsLeft)}</Text>
        </View>
      )}
      {!isFilming && (
        <Icon source={icons.ic_page_close} label={t('spoken:close')} style={styles.close} onPress={() => onDone()} />
      )}
      <View style={styles.bar}>
        {film ? (
          <>
            <Icon source={againIcon} label={t('spoken:again')} style={styles.button} onPress={() => setFilm(undefined)} />
            <Icon source={tick} label={t('spoken:use')} style={[styles.button, styles.use]} onPress={() => onDone(film)} />
          </>
        ) : isFilming ? (
          <Icon source={stopIcon} label={t('spoken:stop')} style={styles.button} onPress={stop} />
        ) : (
          <>
            <View style={styles.side} />
            <Icon
              source={recordIcon}
              label={t('spoken:film')}
              style={styles.button}
              onPress={state === 'ready' ? record : undefined}
            />
            <Icon source={turnIcon} label={t('spoken:turnCamera')} style={styles.side} onPress={turn} />
          </>
        )}
      </View>
    </View>
  )
}

/** Lets the learner film. Resolves with nothing when they think better of it, and rejects when there is no camera. */
export const film = (longest: number) =>
  new Promise<PickedVideo | undefined>((resolve, reject) => {
    const page = showOverlay(
      <FilmPage
        longest={longest}
        onDone={(filmed) => {
          page.destroy()
          resolve(filmed)
        }}
        onFail={() => {
          page.destroy()
          reject(new Error('no camera'))
        }}
      />,
    )
  })

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: '#000000' },
  clock: {
    position: 'absolute',
    top: size(30),
    alignSelf: 'center',
    paddingVertical: size(6),
    paddingHorizontal: size(18),
    borderRadius: size(20),
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  time: { ...GothamFont.normal, color: theme.text_color_inverse, fontSize: size(22) },
  close: { position: 'absolute', top: size(22), left: size(30), width: size(56), height: size(56) },
  bar: {
    position: 'absolute',
    right: 0,
    bottom: size(36),
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(48),
    pointerEvents: 'box-none',
  },
  button: { width: size(88), height: size(88) },
  use: { padding: size(18), borderRadius: size(44), backgroundColor: theme.brandPrimary },
  side: { width: size(64), height: size(64) },
})
