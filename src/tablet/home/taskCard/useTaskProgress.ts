import { useEffect, useState } from 'react'
import { TestType } from '@/core/constants/tests'
import type { TaskItem } from '@/core/models/studentTasks'
import { taskModel } from '@/core/models/taskModel'
import { type UpgradeSummary, upgradeModel } from '@/core/models/upgradeModel'
import { type LessonProgress, type TestSummary, userLessonModel } from '@/core/models/userLessonModel'

/** The school needs a moment until a finished test counts. */
const reloadDelay = 3000

const toProgress = (summary?: TestSummary) => summary && (summary.progress ?? 100)

const findInLesson = (testType: TestType, lesson?: LessonProgress) => {
  if (testType === TestType.UnitReview) return lesson?.reviewTestProgress
  return toProgress(testType === TestType.Preview ? lesson?.preTestSummary : lesson?.testSummary)
}
const findInCourse = (testType: TestType, { summary, reviewSummary }: Partial<UpgradeSummary> = {}) =>
  toProgress(testType === TestType.UpgradeReview || testType === TestType.GradeReview ? reviewSummary : summary)

/** How much of a task is done. What the learner has just answered on this tablet counts before the school tells of it. */
export const useTaskProgress = ({ progress, actionParams: { testType, lessonId, courseId } }: TaskItem) => {
  const [shown, setShown] = useState(0)
  const inLesson = userLessonModel.use((lessons) =>
    testType !== undefined && lessonId ? findInLesson(testType, lessons[lessonId]) : undefined,
  )
  const inCourse = upgradeModel.use(({ upgradeSummary }) =>
    testType !== undefined && !lessonId && courseId ? findInCourse(testType, upgradeSummary[courseId]) : undefined,
  )
  const answered = inLesson ?? inCourse

  useEffect(() => {
    if (progress) setShown(progress)
  }, [progress])
  useEffect(() => {
    if (!answered) return
    if (answered < 100) setShown(answered)
    else setTimeout(() => taskModel.getList(), reloadDelay)
  }, [answered])
  return shown
}
