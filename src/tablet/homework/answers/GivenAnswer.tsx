import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { eventEmitter } from '@/core/events'
import { userModel } from '@/core/models/userModel'
import { getVideoSnapshot } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import playIcon from '@/static/icons/video_play.svg'
import { Avatar } from '../../components/avatar'
import { Picture, type ResizeMode } from '../../components/picture'
import { size } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { VideoPage } from '../../components/videoPage'
import { showWholePicture } from '../../exercises/question/ReviewPicture'
import { HomeworkSoundPlayer } from './HomeworkSoundPlayer'

// What the learner has given, by its kind.

const playVideo = (url: string) => {
  eventEmitter.emit('EVENT_TEST_AUDIO_STOP', 'STOP_TEACHER_AUDIO')
  VideoPage.show({ url })
}

/** A video by its first picture; it plays over the whole screen. */
export const HomeworkVideoSection = ({
  url,
  resizeMode,
  style,
}: {
  url: string
  resizeMode?: ResizeMode
  style?: StyleProp<ViewStyle>
}) => {
  const t = useTexts()
  return (
    <Touchable style={[styles.whole, style]} onPress={() => playVideo(url)} accessibilityLabel={t('spoken:play')}>
      <Picture source={{ uri: getVideoSnapshot(url) }} resizeMode={resizeMode} style={StyleSheet.absoluteFill} />
      <View style={styles.play}>
        <Picture source={playIcon} style={styles.playIcon} />
      </View>
    </Touchable>
  )
}

export const PhotoAnswer = ({ url }: { url: string }) => {
  const t = useTexts()
  const [ratio, setRatio] = useState(0)
  return (
    <Touchable
      style={styles.whole}
      disabled={!ratio}
      onPress={() => showWholePicture(url, ratio)}
      accessibilityLabel={t('spoken:viewPicture')}
    >
      <Picture source={{ uri: url }} style={styles.photo} onLoad={({ source: { width, height } }) => setRatio(height / width)} />
    </Touchable>
  )
}

export const VoiceAnswer = ({ url }: { url: string }) => {
  const { headerSmall } = userModel.use()
  return (
    <View style={styles.voice}>
      <Avatar uri={headerSmall} size={size(60)} />
      <HomeworkSoundPlayer url={url} style={styles.bubble} />
    </View>
  )
}

const styles = StyleSheet.create({
  whole: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  photo: { position: 'absolute', top: size(12), right: size(12), bottom: size(12), left: size(12) },
  play: {
    width: size(64),
    height: size(64),
    borderRadius: size(32),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  playIcon: { width: size(36), height: size(36) },
  voice: { flexDirection: 'row', alignItems: 'center', gap: size(12) },
  bubble: { width: size(200), height: size(44), borderRadius: size(22) },
})
