import { useEffect, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { deviceBus } from '@/core/events'
import { AudioPlayer } from '@/core/sound/AudioPlayer'
import { useTexts } from '@/i18n'
import { type OverlayHandle, showOverlay } from '../../components/overlay'
import { size } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { AudioList } from './AudioList'
import { AudioListTitle } from './AudioListTitle'

type AudioListSwitchProps = { sounds: string[]; style?: StyleProp<ViewStyle> }

/** The sounds of a story, to hear one of them again. */
export const AudioListSwitch = ({ sounds, style }: AudioListSwitchProps) => {
  const t = useTexts()
  const [player] = useState(() => new AudioPlayer())
  const [title = t('test:replayAudio'), setTitle] = useState<string>()
  const [isPlaying, setIsPlaying] = useState(false)
  const place = useRef<View>(null)
  const list = useRef<OverlayHandle>(undefined)
  useEffect(() => {
    const end = (isFinished: boolean, hasFailed?: boolean) => {
      setIsPlaying(false)
      // Otherwise the next one has taken its place.
      if (isFinished || hasFailed) deviceBus.emit('EVENT_AUDIO_LIST_PLAY_END')
    }
    const stopHearing = deviceBus.on('EVENT_AUDIO_LIST_PLAY', ({ soundUri, title }) => {
      player.play(soundUri, undefined, end)
      setTitle(title)
      setIsPlaying(true)
    })
    return () => {
      stopHearing()
      player.destroy()
      list.current?.destroy()
    }
  }, [player])

  const open = () =>
    place.current?.measureInWindow((left, top) => {
      const onHide = () => list.current?.destroy()
      list.current = showOverlay(<AudioList place={{ left, top }} {...{ sounds, title, isPlaying, onHide }} />)
    })

  return (
    <View ref={place} style={[styles.place, style]}>
      <Touchable onPress={open} accessibilityLabel={title} aria-haspopup="menu">
        <AudioListTitle title={title} isPlaying={isPlaying} />
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: size(32), right: size(40) },
})
