/*
 * Shows the pages of a score below each other, either within a panel or in an overlay over the
 * whole screen. Each page learns its proportions from the loaded picture and holds its place with
 * a placeholder until then. The overlay uses the same viewer and removes itself through the handle
 * it was opened with.
 */
import { useState } from 'react'
import { Animated, ScrollView, StyleSheet, View } from 'react-native'
import { getStaticUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import { useKeepAwake } from '@/platform/keepAwake'
import { Icon, icons } from '../components/icon'
import { ImagePlaceholder } from '../components/imagePlaceholder'
import { type OverlayHandle, showOverlay } from '../components/overlay'
import { Picture } from '../components/picture'
import { useBackKey, usePopIn } from '../components/popIn'
import { size, theme } from '../components/theme'

type PianoScoreImageProps = { uri: string; onLoad?(): void }

/** A page as wide as its column. Its height follows from the picture. */
const PianoScoreImage = ({ uri, onLoad }: PianoScoreImageProps) => {
  // Zero stands for a size not yet known: the page then has a fixed height and shows the
  // placeholder.
  const [ratio, setRatio] = useState(0)
  return (
    <View style={ratio ? { aspectRatio: ratio } : styles.unknownPage}>
      {!ratio && <ImagePlaceholder style={[StyleSheet.absoluteFill, styles.placeholder]} />}
      <Picture
        source={{ uri: getStaticUrl(uri) }}
        style={StyleSheet.absoluteFill}
        onLoad={({ source: { width, height } }) => {
          // Without both sides there is no usable ratio. The placeholder stays, and the page is
          // not reported as loaded.
          if (!width || !height) return
          // A picture of 800 by 1000 gives 0.8, so a column 600 wide makes the page 750 high.
          setRatio(width / height)
          onLoad?.()
        }}
      />
    </View>
  )
}

type PianoScoreViewerProps = { scoreUris: string[]; onScoreLoaded?(): void }

/**
 * Only the first page reports back, so the caller need not wait for the rest. Pages are keyed by
 * address, which must not occur twice in a score.
 */
export const PianoScoreViewer = ({ scoreUris, onScoreLoaded }: PianoScoreViewerProps) => (
  <ScrollView style={styles.viewer} showsVerticalScrollIndicator={false}>
    {scoreUris.map((uri, index) => (
      <PianoScoreImage key={uri} uri={uri} onLoad={index === 0 ? onScoreLoaded : undefined} />
    ))}
  </ScrollView>
)

const FullScreenScore = ({ scoreUris, onHide }: { scoreUris: string[]; onHide(): void }) => {
  const t = useTexts()
  const popIn = usePopIn(onHide, { duration: 250, from: 0.3 })
  // The icon and the back key share this way out, which goes through the pop-in and not straight
  // to onHide.
  const close = () => popIn.close()
  useBackKey(close)
  useKeepAwake()
  return (
    // It covers the button from the start: a second tap would open it again.
    <View ref={popIn.ref} style={StyleSheet.absoluteFill} role="dialog" aria-modal>
      <Animated.View style={[StyleSheet.absoluteFill, styles.screen, popIn.style]}>
        <PianoScoreViewer scoreUris={scoreUris} />
        <Icon source={icons.ic_page_close} label={t('spoken:close')} style={styles.close} onPress={close} />
      </Animated.View>
    </View>
  )
}

/** The pages alone, as wide as the screen: it stands on the piano. */
export const PianoFullScreenScore = {
  show: (scoreUris: string[]): OverlayHandle => {
    // The callback names view before it has a value. That works because it runs only on hiding,
    // after showOverlay has returned.
    const view = showOverlay(<FullScreenScore scoreUris={scoreUris} onHide={() => view.destroy()} />)
    return view
  },
}

const styles = StyleSheet.create({
  viewer: { flex: 1, marginTop: size(10) },
  unknownPage: { height: size(690) },
  placeholder: { backgroundColor: theme.fill_base },
  screen: { backgroundColor: theme.fill_base },
  close: { position: 'absolute', top: size(24), left: size(30), width: size(58), height: size(58) },
})
