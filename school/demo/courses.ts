import { CourseId, CourseSeriesId } from '../../src/core/constants/courses'
import { LessonStatus } from '../../src/core/constants/lessons'
import { course, learn, lesson, own, review } from './courseBuilder'
import { englishCourses } from './englishCourses'
import { otherCourses } from './otherCourses'
import { subjects } from './subjects'

// The courses that the school offers, and how far the demo learners are in them.

const generalL2 = course(
  '',
  6201,
  {
    id: CourseId.AdvancedEnglishL2,
    seriesId: CourseSeriesId.AdvancedEnglish,
    level: 2,
    name: '通用英语 L2',
    nameEn: 'General L2',
  },
  {
    'New in Town': [
      lesson('hello', '1', 'Introduce yourself to a neighbour'),
      lesson('at_school', '2', 'Ask the way'),
      lesson('my_family', '3', 'Talk about where you come from'),
      lesson('songs', '4', 'Say what you like'),
      lesson('good_story', '5', 'Unit test', '', review),
    ],
    'Free Time': [
      lesson('work_week', '6', 'Talk about your week'),
      lesson('weekend', '7', 'Plan a weekend'),
      lesson('market', '8', 'Shop at the market'),
      lesson('letter_home', '9', 'Write a letter home'),
      lesson('space', '10', 'Unit test', '', review),
    ],
  },
)

export const courses = [...englishCourses, generalL2, ...otherCourses, ...subjects.flatMap((subject) => subject.courses ?? [])]

const practised = (overall: number, scores = {}) => ({ testProgress: 100, testSummary: { overall, progress: 100, ...scores } })
const { Done, Booked } = LessonStatus
const online = { roomId: 820_001, roomTypeId: 2 }

/** An adult with one failed unit test and one passed by a hair. */
export const generalTwo = [
  own(
    generalL2,
    [
      learn(6201, Done, online),
      learn(6205, Done, practised(59, { listening: 70, grammar: 45, vocabulary: 62, reading: 59 })),
      learn(6207, Booked),
      learn(6210, Done, practised(60, { listening: 70, grammar: 46, vocabulary: 64, reading: 60 })),
    ],
    true,
  ),
]
