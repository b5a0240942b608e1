import { CourseId, CourseSeriesId } from '../../../src/core/constants/courses'
import { LessonStatus } from '../../../src/core/constants/lessons'
import { BusinessType } from '../../../src/core/constants/subjectIds'
import { course, learn, lesson, own } from '../courseBuilder'

// The course of those who learn English with a teacher of their own, and how far a child is in it.

const { Done } = LessonStatus

export const oneToOneL4 = course(
  BusinessType.English,
  9401,
  { id: CourseId.OneToOneLevel4, seriesId: CourseSeriesId.EnglishOneToOne, level: 4, name: '一对一 L4', nameEn: 'One to One L4' },
  {
    'About Me': [
      lesson('my_family', '1', 'Talk about a person you like.'),
      lesson('weekend', '2', 'Say what you do in your free time.'),
    ],
    'Out and About': [
      lesson('market', '3', 'Buy something to eat.'),
      lesson('space', '4', 'Talk about a place you want to see.'),
    ],
  },
)

const online = { roomId: 820_001, roomTypeId: 2 }

export const oneToOneFour = own(oneToOneL4, [learn(9401, Done, online)])
