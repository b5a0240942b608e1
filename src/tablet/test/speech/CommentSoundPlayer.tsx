import { useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { base64Encode, downloadOnlineFile, getLocalCopy } from '@/core/files'
import { sharedAudioPlayer } from '@/core/sound/sharedAudioPlayer'
import { useSharedSound } from '@/core/sound/useSharedSound'
import { STORAGE_AUDIO_LOCALIZATION } from '@/core/storage'
import { getWholeUrl } from '@/core/utils/url'
import { Text } from '../../components/text'
import { GothamFont, size } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { SoundAnimatedIcon } from '../question/SoundButton'
import { testTheme } from '../testTheme'

const fetchVoice = async (url: string) => {
  const path = await getLocalCopy({
    key: STORAGE_AUDIO_LOCALIZATION,
    id: base64Encode(url),
    fetch: () => downloadOnlineFile(getWholeUrl(url)),
  })
  return { path, seconds: await sharedAudioPlayer.getFileDuration(path) }
}

/** 8 seconds are 8", 75 are 1'15". */
export const formatLength = (seconds: number) => {
  const whole = Math.round(seconds)
  return seconds < 60 ? `${whole}"` : `${Math.floor(whole / 60)}'${whole % 60}"`
}

type CommentSoundPlayerProps = { url: string; style?: StyleProp<ViewStyle> }

/** What a teacher has said about a piece of work. */
export const CommentSoundPlayer = ({ url, style }: CommentSoundPlayerProps) => {
  const [voice, setVoice] = useState<{ path: string; seconds: number }>()
  const { isPlaying, play, stop } = useSharedSound()
  useEffect(() => {
    let isWanted = true
    fetchVoice(url).then(
      (found) => isWanted && setVoice(found),
      () => {},
    )
    return () => {
      isWanted = false
    }
  }, [url])
  return (
    <Touchable
      style={[styles.bubble, style]}
      onPress={() => (isPlaying ? stop() : voice && play(voice.path))}
      accessibilityLabel={isPlaying ? 'Stop' : 'Play'}
    >
      <SoundAnimatedIcon animating={isPlaying} frameTime={350} />
      {!!voice && <Text style={styles.length}>{formatLength(voice.seconds)}</Text>}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(8),
    width: size(194),
    height: size(40),
    paddingHorizontal: size(14),
    borderRadius: size(22),
    borderTopLeftRadius: size(4),
    backgroundColor: '#D9F2FF',
  },
  length: { ...GothamFont.normal, color: testTheme.text_color_medium, fontSize: size(16) },
})
