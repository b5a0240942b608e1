import { pick, range, sum } from 'es-toolkit'
import type { TeacherFeedback, TeacherInfo } from '../../../src/tablet/adultEnglish/models/tutorModels'
import type { TeacherSlot } from '../../../src/tablet/adultEnglish/models/tutorSearch'
import { day, hour, minute, toTime } from '../../core/clock'
import { baseThree } from './courses'
import { tutorFeedbacks, tutors as tutorTexts } from './texts'

// Who teaches grown-ups, what learners say about them, and when they have time.

export type Tutor = Omit<TeacherInfo, 'follow'> & { following: number }

/** Where they are drawn, and what they show of themselves. */
const pictures: Record<string, { portrait: string; photos?: string[]; film?: string } | undefined> = {
  Daisy: { portrait: 'avatars/daisy' },
  Omar: { portrait: 'tutor/omar', photos: ['tutor/life_pot', 'tutor/life_chess'] },
  Ruth: { portrait: 'tutor/ruth', photos: ['tutor/life_garden', 'tutor/life_library'] },
  Lin: { portrait: 'avatars/lin' },
  Mei: { portrait: 'tutor/mei', photos: ['tutor/life_mountain'] },
  Grace: { portrait: 'tutor/grace', photos: ['tutor/life_beach', 'tutor/life_birds', 'tutor/life_grill'], film: 'hello_grace' },
  Layla: { portrait: 'tutor/layla', photos: ['tutor/life_travel'] },
  Lucas: { portrait: 'tutor/lucas', photos: ['tutor/life_guitar'] },
}
const toPath = (picture: string) => `/media/${picture}.svg`

export const tutors = tutorTexts.map((text): Tutor => {
  const { familyName, country, countryEn, state, city, highestDegree, subject, ...others } = text
  const { experiences, certificates, teacherRating180d, ...facts } = others
  const { id, nickname, gender } = facts
  const { portrait, photos = [], film } = pictures[nickname]!
  const picture = toPath(portrait)
  return {
    ...facts,
    username: nickname.toLowerCase(),
    givenName: nickname,
    familyName,
    middleName: '',
    headerSmall: picture,
    headerLarge: picture,
    address: [city, state, countryEn].filter(Boolean).join(', '),
    status: { employed: true, outerDisplay: true },
    experiences: experiences.map((experience, index) => ({ id: `${id}-${index}`, type: 1, ...experience })),
    certificates: [...certificates],
    teacherRecord: {
      ...{ gender, country, countryEn, state, city, highestDegree, subject },
      id: 2000 + id,
      teacherId: id,
      certificateHolderName: `${nickname} ${familyName}`,
      avatar: picture,
      recordNumber: `T${2000 + id}`,
      introVideo: film ? `/ryv/video/${film}.mp4` : '',
      introAudio: '',
      lifePhotos: photos.map(toPath),
    },
    performance: { teacherRating180d },
  }
})

type Feedback = { nickname: string; face?: string; daysAgo: number; rating: number; review: string }
const rated = baseThree.chapters.flatMap(({ lessons }) => lessons)
const texts: Record<number, readonly Feedback[] | undefined> = tutorFeedbacks
export const listFeedbacks = (tutorId: number, now: number) =>
  (texts[tutorId] ?? []).map(({ nickname, face, daysAgo, rating, review }, index): TeacherFeedback => {
    const avatar = toPath(face ? `learner/${face}` : 'avatars/default_adult')
    const student = { id: 1000 * tutorId + index, nickname, avatar }
    const { id, level, name, abbreviation = '', seriesId } = baseThree
    return {
      id: student.id,
      studentId: student.id,
      student,
      rating,
      review,
      course: { id, level, name, abbreviation, seriesId },
      lesson: pick(rated[index % rated.length]!, ['id', 'name']),
      beginAt: now - daysAgo * day - ((index * 7) % 9) * hour,
    }
  })

/** How many days ahead lessons can be booked. */
const horizon = 14
/** Nobody teaches on that day. */
const freeDay = 4
export const listDays = (now: number) =>
  range(horizon)
    .filter((days) => days !== freeDay)
    .map((days) => ({ days, midnight: toTime(now, days, 0) }))

const hours = [0.5, 7, 7.5, 9, 12.25, 14, 18, 18.5, 19, 20, 20.5, 21.5]
/** Always the same for the same hour: as good as chance. */
const dice = (...numbers: number[]) => (sum(numbers.map((number, index) => number * (index * 6 + 7))) * 2654435761) % 101

/** The hours of a tutor, some of which others have taken. On the last day all are. Whoever has just begun has none. */
export const listSlots = ({ id, teachingCount }: Pick<Tutor, 'id' | 'teachingCount'>, now: number): TeacherSlot[] =>
  (teachingCount ? listDays(now) : []).flatMap(({ days, midnight }) =>
    hours
      .filter((time) => dice(id, days, time * 4) < 45)
      .map((time) => ({ beginAt: midnight + time * hour, status: days === horizon - 1 || dice(id, days, time) < 35 ? 0 : 1 }))
      .filter(({ beginAt }) => beginAt > now + 30 * minute),
  )

/** When a lesson is given to four, and how many seats others have taken. */
export const listClassTimes = (lessonId: number, now: number) =>
  listDays(now).flatMap(({ days, midnight }) =>
    hours
      .filter((_, index) => index % 2 === (lessonId + days) % 2 || index === 4)
      .map((time) => ({
        // Within two weeks the day of the month tells days apart.
        id: lessonId * 10_000 + new Date(midnight * 1000).getDate() * 100 + hours.indexOf(time),
        beginAt: midnight + time * hour,
        taken: days === 6 ? 4 : dice(lessonId, days, time) % 5,
      }))
      .filter(({ beginAt }) => beginAt > now + 30 * minute),
  )
