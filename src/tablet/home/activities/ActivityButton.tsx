/*
 * Draws the button of one campaign, decides whether it shows, and lets its picture pop up two
 * seconds after it appears. An entry with an achievement id first has the learner's progress
 * fetched, and that progress then governs both whether the button shows and what a press does;
 * other entries show at once. The pop-up and the press share one timer, so a press stops a pop-up
 * that is already counting down.
 */
import { useNavigation } from '@react-navigation/native'
import dayjs from 'dayjs'
import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useIsLoggedIn } from '@/core/account/useLogin'
import { type ActivityButtonEntry, NO_GIFT_ACTIVITY_STATUS } from '@/core/constants/activities'
import { useTexts } from '@/i18n'
import { ActivityModal } from '../../components/activityModal'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import type { Navigation } from '../../routes'
import { type Achievement, achievementsModel } from './achievementsModel'
import { isUnderWay } from './period'
import { getDueReminder } from './reminder'

/** So many finished lessons earn the gift. */
const lessonsForGift = 5

/**
 * Progress that has not loaded counts as 0 lessons. 4 finished lessons give false, 5 give true.
 */
const hasGift = ({ finishedLessonCount = 0 }: Partial<Achievement>) => finishedLessonCount >= lessonsForGift

/**
 * With `realEndTime` on 20 March and `endTime` on 31 March, both flags hold on the 10th, and on
 * the 25th only `isUnderWay` does. Without a `realEndTime` the two are the same.
 */
const getStage = ({ beginTime, endTime, realEndTime = endTime }: ActivityButtonEntry) => ({
  showsPicture: isUnderWay({ beginTime, endTime: realEndTime }),
  isUnderWay: isUnderWay({ beginTime, endTime }),
})

const useIsVisible = (entry: ActivityButtonEntry, achievement: Partial<Achievement>) => {
  const { achievementId } = entry
  // The answer is not used here: it lands in `achievementsModel`, and the button reads it from
  // there and renders again.
  useEffect(() => {
    if (achievementId) achievementsModel.getAchievement(achievementId)
  }, [achievementId])
  if (!achievementId) return true
  // An undefined status means that no answer has come yet, so the button stays hidden until one
  // does.
  if (achievement.status === undefined || achievement.status === NO_GIFT_ACTIVITY_STATUS) return false
  const stage = getStage(entry)
  // Once the picture's time is over, the button stays only for learners who have earned the gift.
  return stage.showsPicture || (stage.isUnderWay && hasGift(achievement))
}

/** The button of a campaign. Now and then its picture pops up by itself. */
export const ActivityButton = ({ entry }: { entry: ActivityButtonEntry }) => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  const isLoggedIn = useIsLoggedIn()
  const achievement = achievementsModel.use()
  const isVisible = useIsVisible(entry, achievement)
  const popUp = useRef<ReturnType<typeof setTimeout>>(undefined)
  const { name, desc, icon, background, modalImage, barTop, page, activityType, achievementId } = entry

  const showPicture = (isBarTop?: boolean, maskDarker = false) =>
    ActivityModal.show({ imageSrc: modalImage, imageStyle: styles.picture, barTop: isBarTop, maskDarker })

  // biome-ignore lint/correctness/useExhaustiveDependencies: it is tried each time the button appears
  useEffect(() => {
    if (!isVisible) return
    // The reminder is looked up asynchronously. If the button goes away meanwhile there is no
    // timer to clear yet, and this flag keeps one from starting afterwards.
    let isGone = false
    const { startTime = 0, targetFinishTime = 0 } = achievement
    const now = dayjs().unix()
    // Both times default to 0, and `now < 0` is false, so an achievement without times brings no
    // pop-up.
    const mayPopUp = achievementId ? startTime < now && now < targetFinishTime : !!modalImage
    if (mayPopUp) {
      getDueReminder(entry).then((remember) => {
        if (!remember || isGone) return
        // `remember` runs only once the picture has shown. A countdown that was cancelled leaves
        // the reminder due for the next time.
        popUp.current = setTimeout(() => {
          showPicture(true)
          remember()
        }, 2000)
      })
    }
    return () => {
      isGone = true
      clearTimeout(popUp.current)
    }
  }, [isVisible])

  const openAchievement = () => {
    // While the picture still shows it comes before the gift, even for a learner with enough
    // lessons.
    if (getStage(entry).showsPicture) showPicture(barTop)
    else if (hasGift(achievement)) navigate('ExpressInfoPage')
  }
  const openPage = () => {
    if (!isLoggedIn) return navigate('LoginPage')
    if (page === 'ActivityCoursePage') navigate(page, activityType ? { activityType } : {})
    else if (page) navigate(page)
  }
  const press = () => {
    clearTimeout(popUp.current)
    // The order matters: an entry with both an achievement and a picture goes by its progress, and
    // a page opens only when there is neither.
    if (achievementId) openAchievement()
    else if (modalImage) showPicture(barTop, true)
    else openPage()
  }

  // This return has to stay below the hooks, which must run in the same order on every render.
  if (!isVisible) return null
  return (
    <Touchable
      style={background ? styles.wide : styles.round}
      onPress={press}
      accessibilityLabel={name || desc ? undefined : t('spoken:activity')}
    >
      {!!background && <Picture source={background} resizeMode="stretch" style={StyleSheet.absoluteFill} />}
      <Picture source={icon} style={styles.icon} />
      {(!!name || !!desc) && (
        <View>
          <Text bold style={styles.name}>
            {name}
          </Text>
          <Text style={styles.desc}>{desc}</Text>
        </View>
      )}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  round: { width: size(58), height: size(58) },
  wide: { width: size(172), height: size(70), flexDirection: 'row', alignItems: 'center', gap: size(6), padding: size(6) },
  icon: { width: size(58), height: size(58) },
  name: { color: theme.text_color_inverse, fontSize: theme.font_size_md },
  desc: { color: theme.text_color_inverse, fontSize: size(12) },
  picture: { width: size(610), height: size(480) },
})
