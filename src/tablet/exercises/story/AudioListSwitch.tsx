import { useEffect, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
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
  const [chosen, setChosen] = useState<number>()
  const [isPlaying, setIsPlaying] = useState(false)
  const place = useRef<View>(null)
  const list = useRef<OverlayHandle>(undefined)
  useEffect(
    () => () => {
      player.destroy()
      list.current?.destroy()
    },
    [player],
  )

  const play = (index: number) => {
    player.play(sounds[index]!, undefined, () => setIsPlaying(false))
    setChosen(index)
    setIsPlaying(true)
  }
  const title = chosen === undefined ? t('test:replayAudio') : t('test:audioIndex', { index: chosen + 1 })
  const open = () =>
    place.current?.measureInWindow((left, top) => {
      const onHide = () => list.current?.destroy()
      list.current = showOverlay(
        <AudioList count={sounds.length} place={{ left, top }} {...{ title, isPlaying, onHide }} onChoose={play} />,
      )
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
