import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { TestType } from '@/core/constants/tests'
import { deviceBus } from '@/core/events'
import type { TestInfo } from '@/core/models/testModel'
import type { TestSummary } from '@/core/models/userLessonModel'
import { STORAGE_GIFT_VIDEO, storage } from '@/core/storage'
import { getWholeUrl } from '@/core/utils/url'
import { countryIsCn, type TextKey, useTexts } from '@/i18n'
import { Loop } from '@/platform/loop'
import { useNewest } from '@/platform/useNewest'
import egg from '@/static/test/egg.svg'
import eggVideo from '@/static/test/egg_video.svg'
import previewVideo from '@/static/test/preview_video.svg'
import previewVideoAdult from '@/static/test/preview_video_adult.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Toast } from '../../components/toast'
import { Touchable } from '../../components/touchable'
import { VideoPage } from '../../components/videoPage'

/** The video that a finished practice unlocks. */
export const getRewardVideo = ({ bonusSceneSD, bonusScene }: TestInfo) => getWholeUrl(bonusSceneSD?.[0] || bonusScene?.[0])

/** Whether the egg of this test has been opened, now or some other day. */
const useOpenedEgg = (testInfo: TestInfo) => {
  const id = String(testInfo.id)
  const [isOpened, setIsOpened] = useState(false)
  const open = () => {
    setIsOpened(true)
    storage.note(STORAGE_GIFT_VIDEO, id)
  }
  const latest = useNewest(open)
  useEffect(() => {
    storage.has(STORAGE_GIFT_VIDEO, id).then((wasOpened) => wasOpened && setIsOpened(true))
    return deviceBus.on('EVENT_OPEN_EGG_VIDEO', (openedId) => openedId === id && latest.current())
  }, [id])
  return { isOpened, open }
}

/** Whatever waits in an egg makes it wobble now and then. */
const Wobbling = ({ source }: { source: number }) => (
  <Loop
    duration={2500}
    at={[0, 0.3, 0.6, 1]}
    y={[0, size(-6), 0, 0]}
    squeeze={[1, 1.04, 1, 1]}
    stretch={[1, 0.98, 1, 1]}
    style={styles.picture}
  >
    <Picture source={source} style={StyleSheet.absoluteFill} />
  </Loop>
)

type VideoButtonProps = { testInfo: TestInfo; testType: TestType; summary?: TestSummary; isAdultStyle: boolean }

/** The video before a lesson, or the present after its practice. */
export const VideoButton = ({ testInfo, testType, summary, isAdultStyle }: VideoButtonProps) => {
  const t = useTexts()
  const { isOpened, open } = useOpenedEgg(testInfo)
  const isBefore = testType === TestType.Preview || testType === TestType.UnitReview
  const url = isBefore ? countryIsCn() && getWholeUrl(testInfo.previewHD?.[0]) : getRewardVideo(testInfo)
  if (!url) return null

  const press = () => {
    if (!isBefore && (summary?.progress ?? 0) < 100) return Toast.show(t('test:giftVideoLock'))
    if (!isBefore && !isOpened) open()
    VideoPage.show({ url, isAdultStyle })
  }
  const title: TextKey = isBefore ? 'test:previewVideo' : isOpened ? 'test:eggVideo' : 'test:unlockVideo'
  const source = isBefore ? (isAdultStyle ? previewVideoAdult : previewVideo) : eggVideo
  return (
    <Touchable style={styles.button} onPress={press} accessibilityLabel={t(title)}>
      {isBefore || isOpened ? <Picture source={source} style={styles.picture} /> : <Wobbling source={egg} />}
      <Text bold numberOfLines={2} style={styles.title}>
        {t(title)}
      </Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: size(12),
    bottom: size(24),
    width: size(160),
    height: size(160),
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  picture: { position: 'absolute', top: 0, width: size(160), height: size(160) },
  title: {
    overflow: 'hidden',
    maxWidth: size(160),
    paddingHorizontal: size(7),
    paddingVertical: size(4),
    borderRadius: size(14),
    backgroundColor: theme.fill_base,
    color: theme.text_color_medium,
    fontSize: theme.font_size_md,
    textAlign: 'center',
  },
})
