import { CourseSeriesId } from '../../../src/core/constants/courses'
import type { PastClass } from '../../core/records'
import { findAdultLesson, reportGround } from './courses'
import { advancedReport } from './texts'

// What tutors write after any class.

const usualReview = {
  id: 1,
  overall: 'Good',
  participation: '3',
  recordText:
    'You spoke from the first minute on, and you asked when something was not clear. Say the new words aloud once more tonight, then they will be there when you need them.',
  pronunciation: 'Clear and easy to follow. Take your time at the end of a word: the last sound counts, too.',
  grammar: 'Your questions were right. In long answers the verb sometimes got lost, so keep them short at first.',
  vocabulary: 'You used most of the new words, and two of them without any help.',
  notes: 'Before next time, tell somebody in three sentences what this lesson was about.',
}

/** Children get none. */
export const writeReport = ({ course, lesson }: PastClass): Partial<PastClass> => {
  if (!findAdultLesson(lesson.id)) return {}
  if (course.seriesId === CourseSeriesId.AdvancedEnglish)
    return { advancedReview: { ...advancedReport, remark: usualReview.recordText } }
  return { review: usualReview, lesson: { ...lesson, logoHDUri: reportGround } }
}
