import { useState } from 'react'
import { ZARVO_ANALYTICS_EVENT_TEXTBOOK_VIDEO, zarvoAnalytic } from '@/core/analytics'
import { userCourseModel } from '@/core/models/userCourseModel'
import { getWholeUrl } from '@/core/utils'
import { useNewest } from '@/platform/useNewest'
import { VideoPage } from '../components/videoPage'
import { findByVideo, getStartTime, type LearnedItem } from './textbookItems'
import { videoProgressModel } from './videoProgressModel'

/** Tells the school how far a film was watched. */
const report = async (item: LearnedItem, videoTime: number, watchTime: number) => {
  const { courseId = 0, lessonId = 0, index = 0, isVideoWatched } = item
  await videoProgressModel.saveVideoProgress(courseId, lessonId, videoTime, watchTime, index)
  userCourseModel.course(courseId, false)
  const props = { courseId, lessonId, index, isWatched: Number(!!isVideoWatched), videoTime, watchTime }
  zarvoAnalytic.sendAnalyticsEvent({ event: ZARVO_ANALYTICS_EVENT_TEXTBOOK_VIDEO, props })
}

/** Plays the films of a list one after the other, each from where it was left. */
export const useTextbookVideos = (items: LearnedItem[], isReported: boolean) => {
  const [isWatching, setIsWatching] = useState(false)
  const newest = useNewest(items)
  const watch = (item: LearnedItem) => {
    if (!item.videoUri) return
    setIsWatching(true)
    VideoPage.show({
      url: getWholeUrl(item.videoUri),
      seriesVideoUri: items.flatMap(({ videoUri }) => (videoUri ? [getWholeUrl(videoUri)] : [])),
      timeOffset: getStartTime(item),
      onGone: () => setIsWatching(false),
      onPlayFinish: (videoTime, watchTime, url) => {
        setIsWatching(false)
        const watched = findByVideo(newest.current, url)
        // What never loaded has no length.
        if (videoTime && isReported && watched) report(watched, videoTime, watchTime).catch(() => {})
      },
    })
  }
  return { isWatching, watch }
}
