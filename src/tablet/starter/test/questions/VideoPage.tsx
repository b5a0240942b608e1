import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getWholeUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import { useIsHere } from '@/platform/useIsHere'
import { size } from '../../../components/theme'
import { Toast } from '../../../components/toast'
import { VideoPlayer } from '../../../components/videoPlayer'
import { BackButton } from '../BackButton'
import type { StarterTemplateInputs } from '../types'

/** A film to watch. Half of it is enough to have seen it. */
export const VideoPage = ({ question, isCurrentQuestion, isPause, onSaveTest, onTestPause }: StarterTemplateInputs) => {
  const t = useTexts()
  const navigation = useNavigation()
  const url = getWholeUrl(question.videoUri)
  const [duration, setDuration] = useState(0)
  const isSeen = useRef(false)
  const finish = () => {
    if (isSeen.current) return
    isSeen.current = true
    onSaveTest()
  }

  const isHere = useIsHere()
  const [isLost, setIsLost] = useState(false)
  /** Nobody can watch a film that the school has no more, and the next part waits for it. */
  const pass = () => {
    setIsLost(true)
    Toast.show(t('reach:comingSoon'))
    finish()
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is looked for once
  useEffect(() => {
    if (!isCurrentQuestion) return
    // A line that is down says nothing of the film.
    const look = fetch(url, { method: 'HEAD' }).catch(() => undefined)
    look.then((reply) => reply?.status === 404 && isHere.current && pass())
  }, [isCurrentQuestion, url])

  return (
    <View style={styles.page}>
      {isCurrentQuestion && !isLost && (
        <VideoPlayer
          isFullScreen
          hidePoster
          url={url}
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
