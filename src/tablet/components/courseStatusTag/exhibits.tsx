/*
 * Shows the tag in both its states; 6 of 10 lessons are just enough for the learned one.
 */
import type { Exhibit } from '@/workbench/exhibits'
import { CourseStatusTag } from '.'

export const exhibits: Exhibit[] = [
  { name: 'CourseStatusTag, learning', show: () => <CourseStatusTag active /> },
  { name: 'CourseStatusTag, learned', show: () => <CourseStatusTag totalLessons={10} finishedLessons={6} /> },
]
