import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'

export const videoProgressModel = createModel('videoProgress', {}).requests({
  /** How far a film was watched, in whole seconds. */
  saveVideoProgress: (courseId: number, lessonId: number, videoTime: number, watchTime: number, idx = 0) =>
    $api.post(`/s/progress/courses/${courseId}/lessons/${lessonId}/video`, { body: { videoTime, watchTime, idx } }),
})
