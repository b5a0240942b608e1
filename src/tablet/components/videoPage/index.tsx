import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { setReverseAudio } from '@/core/sound/play2d'
import { i18n } from '@/i18n'
import { type OverlayHandle, showOverlay } from '../overlay'
import { Spin } from '../page/Spin'
import { Toast } from '../toast'
import type { VideoPlayer, VideoPlayerProps } from '../videoPlayer'

export type VideoPageOptions = Pick<
  VideoPlayerProps,
  | 'url'
  | 'timeOffset'
  | 'triggerTime'
  | 'triggerEvent'
  | 'poster'
  | 'hidePoster'
  | 'seriesVideoUri'
  | 'onPlayFinish'
  | 'isAdultStyle'
> & {
  /** However it was closed: by the learner, or by a class that begins. */
  onGone?(): void
}

/** The player comes with the first video that somebody opens. */
const VideoLayer = ({ onGone, ...player }: VideoPageOptions & VideoPlayerProps) => {
  const [Player, setPlayer] = useState<typeof VideoPlayer>()
  const gone = useRef(onGone)
  useEffect(() => () => gone.current?.(), [])
  const hide = useRef(player.onHide)
  useEffect(() => {
    import('../videoPlayer').then(
      (module) => setPlayer(() => module.VideoPlayer),
      () => {
        Toast.show(i18n.t('video:checkNetwork'))
        hide.current?.()
      },
    )
  }, [])
  return Player ? (
    <Player {...player} />
  ) : (
    <View style={styles.layer}>
      <Spin animating type="system" />
    </View>
  )
}

let lastOverlay: OverlayHandle | undefined
let lastUrl = ''

/** A video over whatever screen is open. */
export const VideoPage = {
  show: (options: VideoPageOptions) => {
    setReverseAudio(false)
    const overlay = showOverlay(<VideoLayer {...options} isFullScreen onHide={() => overlay.destroy()} />)
    lastOverlay = overlay
    lastUrl = options.url
  },
  /** Takes the last video away at once, without a word to the screen that showed it. */
  dismiss: () => lastOverlay?.destroy(),
  /** Shows the last video anew from a time in seconds. */
  reboot: (timeOffset: number) => {
    VideoPage.dismiss()
    if (lastUrl) VideoPage.show({ url: lastUrl, timeOffset })
  },
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, zIndex: 50, backgroundColor: '#000000' } })
