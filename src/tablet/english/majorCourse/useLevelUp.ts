import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { deviceBus } from '@/core/events'
import { transitionTime } from '../usePageVisible'
import { showLevelUp } from './LevelUp'

type Upgrade = { nextCourseId: number; nextLevel: number; isUpgrade: boolean }

/**
 * A test's result page tells that the next level has begun, as it closes. Back on the course page, and with nothing moving
 * any more, the learner sees it.
 */
export const useLevelUp = (showCourse: (courseId: number) => void) => {
  const navigation = useNavigation()
  const celebrate = useRef(({ nextCourseId, nextLevel, isUpgrade }: Upgrade) => {
    if (!isUpgrade || !nextCourseId) return
    showLevelUp(nextLevel)
    showCourse(nextCourseId)
  }).current

  useEffect(() => {
    let notice: Upgrade | undefined
    let settling: ReturnType<typeof setTimeout>
    const settle = () => {
      clearTimeout(settling)
      settling = setTimeout(() => {
        if (!notice || !navigation.isFocused()) return
        celebrate(notice)
        notice = undefined
      }, transitionTime)
    }
    const subscriptions = [
      deviceBus.on('EVENT_COURSE_UPGRADE', (upgrade) => {
        notice = upgrade
        settle()
      }),
      navigation.addListener('focus', settle),
    ]
    return () => {
      clearTimeout(settling)
      for (const unsubscribe of subscriptions) unsubscribe()
    }
  }, [navigation, celebrate])
}
