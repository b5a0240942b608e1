import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useRef, useState } from 'react'
import { type ScrollView, StyleSheet, View } from 'react-native'
import { FIREBASE_SCREEN_STEP_VIDEO } from '@/core/analytics'
import { PageColor } from '@/core/constants/pageColors'
import { lessonModel } from '@/core/models/lessonModel'
import { getStaticUrl, getVideoSnapshot } from '@/core/utils/url'
import { CardRow } from '../../components/cardRow'
import { checkMuteAndTips } from '../../components/muteTips'
import { BasePage } from '../../components/page'
import { I18nText } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { URLImage } from '../../components/urlImage'
import { VideoPlayer } from '../../components/videoPlayer'
import type { Film } from './lessonFilms'

/** A little less than from one card to the next, so that those before stay in view. */
const step = size(284 + 24)
/** With so many cards the row has to be moved. */
const inView = 2
const restTime = 3000

type StepVideoCardProps = { song: Film; index: number; isSelected: boolean; onPress(index: number): void }

const StepVideoCard = ({ song: { uri, name }, index, isSelected, onPress }: StepVideoCardProps) => (
  <Touchable
    givesWay
    style={[styles.card, isSelected && styles.selected]}
    onPress={() => onPress(index)}
    accessibilityLabel={name}
    aria-selected={isSelected}
  >
    <View style={styles.snapshot}>
      <URLImage source={{ uri: getVideoSnapshot(getStaticUrl(uri)) }} resizeMode="cover" style={styles.picture} />
      <LinearGradient colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.45)']} style={styles.strip}>
        <I18nText isBold numberOfLines={1} style={styles.name}>
          {name}
        </I18nText>
      </LinearGradient>
    </View>
  </Touchable>
)

type StepVideoPageProps = { songList?: Film[]; playIndex?: number; lessonId?: number }

/** How a painting is made, one film after the other. */
export default function StepVideoPage({ songList = [], playIndex = 0, lessonId = 0 }: StepVideoPageProps) {
  const [index, setIndex] = useState(playIndex)
  const [disableScale, setDisableScale] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  const row = useRef<ScrollView>(null)
  const ground = lessonModel.useLesson(lessonId)?.picForDemoUri
  const song = songList[index]

  const showCard = (place: number, animated: boolean) => {
    if (place > inView) row.current?.scrollTo({ x: step * place, animated })
  }
  const playNext = () => {
    if (index + 1 >= songList.length) return
    setIndex(index + 1)
    showCard(index + 1, true)
  }
  const choose = (place: number) => {
    checkMuteAndTips(500)
    setIndex(place)
  }
  /** While the learner looks for a film, the one that plays stays out of the way. */
  const hold = () => {
    clearTimeout(timer.current)
    setDisableScale(true)
  }
  const release = () => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => setDisableScale(false), restTime)
  }
  return (
    <View style={styles.page}>
      <BasePage
        backgroundProps={{ color: PageColor.HomePage, image: ground ? { uri: getStaticUrl(ground) } : undefined }}
        navBarProps={{ title: song?.name, titleStyle: styles.title }}
        showContent
        firebaseScreen={FIREBASE_SCREEN_STEP_VIDEO}
      >
        <CardRow
          ref={row}
          step={step}
          style={styles.row}
          contentContainerStyle={styles.cards}
          onLayout={() => showCard(playIndex, false)}
          onHold={hold}
          onRelease={release}
        >
          {songList.map((film, place) => (
            <StepVideoCard key={film.uri} song={film} index={place} isSelected={place === index} onPress={choose} />
          ))}
        </CardRow>
      </BasePage>
      {song && (
        <View style={styles.stage}>
          <VideoPlayer
            url={getStaticUrl(song.uri)}
            containerStyle={styles.player}
            disableScale={disableScale}
            onPlayEnd={playNext}
          />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  title: { ...GothamFont.bold, fontSize: size(28) },
  // The film lies above the page, so that it can cover all of it.
  stage: { ...StyleSheet.absoluteFill, zIndex: 20, alignItems: 'center', pointerEvents: 'box-none' },
  player: { width: size(764), height: size(430), marginTop: size(108), borderRadius: theme.radius_lg },
  row: { flexGrow: 0, marginTop: size(108 + 430 + 61) },
  cards: { gap: size(24), paddingLeft: size(41), paddingRight: size(96) },
  card: { width: size(298), height: size(174), padding: size(7), borderRadius: size(33) },
  selected: { backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  snapshot: { flex: 1, overflow: 'hidden', borderRadius: theme.radius_lg },
  picture: { width: size(284), height: size(160) },
  strip: { position: 'absolute', left: 0, right: 0, bottom: 0, height: size(44), justifyContent: 'flex-end', padding: size(10) },
  name: { color: theme.text_color_inverse, fontSize: theme.font_size_xl },
})
