import { createModel } from '@/core/model/createModel'
import { sendReport } from '@/core/models/progressReports'

export const videoProgressModel = createModel('videoProgress', {}).methods(() => ({
  /** How far a film was watched, in whole seconds. */
  saveVideoProgress: (courseId: number, lessonId: number, videoTime: number, watchTime: number, idx = 0) =>
    sendReport(`film ${courseId} ${lessonId} ${idx}`, {
      path: `/s/progress/courses/${courseId}/lessons/${lessonId}/video`,
      body: { videoTime, watchTime, idx },
    }),
}))
