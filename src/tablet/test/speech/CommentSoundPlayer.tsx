/*
 * Plays one voice, from a web address or a device path, behind a bubble that shows its length. The
 * hook turns the address into a file on the device, measures it, and hands it to the shared player
 * when the bubble is pressed. File and length are set together, so a bubble without a length can't
 * be played yet.
 */
import { useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { eventEmitter } from '@/core/events'
import { base64Encode, downloadOnlineFile, getLocalCopy } from '@/core/files'
import { sharedAudioPlayer } from '@/core/sound/sharedAudioPlayer'
import { useSharedSound } from '@/core/sound/useSharedSound'
import { STORAGE_AUDIO_LOCALIZATION } from '@/core/storage'
import { Text } from '../../components/text'
import { GothamFont, size } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { SoundAnimatedIcon } from '../question/SoundButton'
import { testTheme } from '../testTheme'

const fetchVoice = async (url: string) => {
  const fetch = () => downloadOnlineFile(url)
  // Web addresses go through a local copy whose id is the address in base64; anything else is used
  // as a path as it stands.
  const isHere = !/^https?:/.test(url)
  const path = isHere ? url : await getLocalCopy({ key: STORAGE_AUDIO_LOCALIZATION, id: base64Encode(url), fetch })
  return { path, seconds: await sharedAudioPlayer.getFileDuration(path) }
}

/** A voice by its whole address, or by its path on the device. It falls silent when something else is to be heard. */
export const useVoice = (url: string) => {
  const [voice, setVoice] = useState<{ path: string; seconds: number }>()
  const { isPlaying, play, stop } = useSharedSound()
  useEffect(() => eventEmitter.on('EVENT_TEST_AUDIO_STOP', stop), [stop])
  useEffect(() => {
    // If the address changes while the old file is still being fetched, the cleanup turns this
    // false and the late answer is dropped instead of replacing the new voice. A failed fetch or
    // measurement leaves the voice unset, and a press then does nothing.
    let isWanted = true
    setVoice(undefined)
    fetchVoice(url).then(
      (found) => isWanted && setVoice(found),
      () => {},
    )
    return () => {
      isWanted = false
      // `stop` has to keep its identity between renders: a new one would run this cleanup, silence
      // the voice and fetch it again.
      stop()
    }
  }, [url, stop])
  return { seconds: voice?.seconds, isPlaying, toggle: () => (isPlaying ? stop() : voice && play(voice.path)) }
}

/** 8 seconds are 8", 75 are 1'15". */
export const formatLength = (seconds: number) => {
  // From a minute on, rounding before the split carries over: 119.6 becomes 120 and gives 2'0",
  // not 1'60".
  const whole = Math.round(seconds)
  return seconds < 60 ? `${whole}"` : `${Math.floor(whole / 60)}'${whole % 60}"`
}

type CommentSoundPlayerProps = { url: string; style?: StyleProp<ViewStyle> }

/** What a teacher has said about a piece of work. */
export const CommentSoundPlayer = ({ url, style }: CommentSoundPlayerProps) => {
  const { seconds, isPlaying, toggle } = useVoice(url)
  return (
    <Touchable style={[styles.bubble, style]} onPress={toggle} accessibilityLabel={isPlaying ? 'Stop' : 'Play'}>
      <SoundAnimatedIcon animating={isPlaying} frameTime={350} />
      {seconds !== undefined && <Text style={styles.length}>{formatLength(seconds)}</Text>}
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
