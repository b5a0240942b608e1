import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getWholeUrl } from '@/core/utils/url'
import { size } from '../../../components/theme'
import { VideoPlayer } from '../../../components/videoPlayer'
import { BackButton } from '../BackButton'
import type { StarterTemplateInputs } from '../types'

/** A film to watch. Half of it is enough to have seen it. */
export const VideoPage = ({ question, isCurrentQuestion, isPause, onSaveTest, onTestPause }: StarterTemplateInputs) => {
  const navigation = useNavigation()
  const [duration, setDuration] = useState(0)
  const isSeen = useRef(false)
  const finish = () => {
    if (isSeen.current) return
    isSeen.current = true
    onSaveTest()
  }
  return (
    <View style={styles.page}>
      {isCurrentQuestion && (
        <VideoPlayer
          isFullScreen
          hidePoster
          url={getWholeUrl(question.videoUri)}
          forcePause={isPause}
          triggerTime={duration / 2}
          triggerEvent={() => onSaveTest(true)}
          onLoadSuccess={(load) => setDuration(load.duration)}
          onPlayEnd={finish}
          onHide={() => navigation.isFocused() && navigation.goBack()}
          renderTopArea={() => <BackButton onPress={onTestPause} style={styles.back} />}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000000' },
  back: { top: size(-8), left: size(-14) },
})
