import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { tokenModel } from '@/core/account/tokenModel'
import { AppId } from '@/core/constants/subjects'
import { eventEmitter } from '@/core/events'
import { type ApiFailure, isUnanswered } from '@/core/http'
import { appointmentModel } from '@/core/models/appointmentModel'
import { courseListModel } from '@/core/models/courseListModel'
import { membershipsModel } from '@/core/models/membershipsModel'
import { upgradeModel } from '@/core/models/upgradeModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { userModel } from '@/core/models/userModel'
import { useAsyncLoad, useFetch } from '@/core/useFetch'
import { useNewest } from '@/platform/useNewest'
import { CoverSpin } from '../components/coverSpin'
import { useAskAnew } from '../components/page'
import { studentAppsModel } from '../placement/surveyModels'
import { offerRetry } from './offerRetry'
import { recommendPlansModel } from './plansModels'
import { getReadingLevel, useOwnReadingCourse, useReadingLevel } from './readingCourse'
import { offerPurchase } from './readingPurchase'
import { readingTimelinesModel } from './readingTimelinesModel'
import { hasReadingRight, loadReadingRights } from './useReadingRight'

/** Whoever has never read here takes the subject up by coming in. */
const joinReading = async () => {
  await userModel.getUserInfo(true)
  if (getReadingLevel()) return
  await studentAppsModel.activateApp(AppId.Reading)
  await userModel.getUserInfo()
}

const loadCamp = async () => {
  await joinReading()
  await Promise.all([courseListModel.getCourseList(true), loadReadingRights(), appointmentModel.getAppointment()])
}

/** Today's classes, of the learner's own level. */
const loadPlans = async (courseId: number) => {
  // A reply that is still on its way may belong to the level before, or to a right that has ended.
  recommendPlansModel.dropPending()
  if (hasReadingRight()) await recommendPlansModel.getTodayPlans(courseId)
  else recommendPlansModel.resetPlans()
}

const loadCourse = async (courseId: number, isOwn: boolean) => {
  upgradeModel.dropPending()
  const besides: Promise<unknown>[] = [userCourseModel.course(courseId), upgradeModel.getUpgradeTestSummary(courseId)]
  if (isOwn) besides.push(loadPlans(courseId))
  // There are books, whatever else the school refuses, or somebody has asked for again.
  const tolerate = (failure: ApiFailure) => {
    if (isUnanswered(failure)) throw failure
  }
  await Promise.all([readingTimelinesModel.getTimelines(courseId), ...besides.map((part) => part.catch(tolerate))])
}

/** The reading camp of a learner: their own level first, and any other that they choose. */
export const useReadingCamp = () => {
  const { isFocused } = useNavigation()
  const isInFront = useIsFocused()
  const [isNews, setIsNews] = useState(false)
  const camp = useFetch(loadCamp, () => setIsNews(true))
  const level = useReadingLevel()
  const own = useOwnReadingCourse()
  const [chosenId, setChosenId] = useState<number>()
  const courseId = chosenId ?? own?.id ?? 0
  /** The last one stays until the next has come. */
  const [shownId, setShownId] = useState<number>()
  const course = useAsyncLoad(
    [camp.ready, courseId],
    async () => {
      if (!camp.ready) return
      if (courseId) await loadCourse(courseId, courseId === own?.id)
      return courseId
    },
    setShownId,
  )

  // Whoever has just been placed, or has moved up, goes on there.
  const lastLevel = useRef(level)
  useEffect(() => {
    if (camp.ready && lastLevel.current !== level) {
      setChosenId(undefined)
      camp.onRetryFetch()
    }
    lastLevel.current = level
  }, [level, camp.ready, camp.onRetryFetch])

  // Each time somebody comes in, and not over the page on which their level is found.
  useEffect(() => {
    if (!isNews || !isInFront || !level) return
    setIsNews(false)
    if (!hasReadingRight() && membershipsModel.isNewUser(AppId.Reading)) offerPurchase(isFocused)
  }, [isNews, isInFront, level, isFocused])

  const newest = useNewest({
    loadAgain: async () => {
      if (camp.ready && courseId) await loadCourse(courseId, courseId === own?.id)
    },
    refreshRights: async () => {
      CoverSpin.show()
      try {
        await loadReadingRights()
        if (own) await loadPlans(own.id)
      } catch {
        offerRetry(() => newest.current.refreshRights())
      }
      CoverSpin.hide()
    },
    /** The home shows what is of the learner's own level. */
    leave: () => {
      if (camp.ready && own && tokenModel.isLogin()) loadCourse(own.id, true).catch(() => {})
    },
  })
  useEffect(() => {
    const stop = eventEmitter.on('EVENT_READING_VIP_REFRESH', () => newest.current.refreshRights())
    return () => {
      stop()
      newest.current.leave()
    }
  }, [])

  useAskAnew(async () => {
    // They decide whether there is a class today.
    await loadReadingRights().catch(() => {})
    await newest.current.loadAgain()
  })

  return { camp, course, courseId, shownId, level, showCourse: setChosenId }
}
