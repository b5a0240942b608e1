import { noCache } from '@/core/constants/app'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'
import type { TestInfo, TestSubmission } from '@/core/models/testModel'

// Tests that repeat a unit or a level before the exam. The school keeps their scores, not their answers.

type Scores = Pick<TestSubmission, 'testSummary'>

export const unitReviewModel = createModel('unitReview', null).requests({
  getTests: (lessonId: number) => $api.get<TestInfo>(`/courses/lessons/${lessonId}/reviewTests`, { query: { noCache } }),
  saveTest: (courseId: number, lessonId: number, body: Scores) =>
    $api.post(`/s/progress/courses/${courseId}/lessons/${lessonId}/reviewTests`, { body }),
})

export const upgradeReviewModel = createModel('upgradeReview', null).requests({
  getTests: (courseId: number) => $api.get<TestInfo>(`/courses/${courseId}/reviewTests`, { query: { noCache } }),
  saveTest: (courseId: number, body: Scores) => $api.post(`/s/progress/courses/${courseId}/courseReviewTests`, { body }),
})
