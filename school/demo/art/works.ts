import { range, uniqBy } from 'es-toolkit'
import { WORKS_STATUS } from '../../../src/core/constants/lessons'
import type { GalleryEntry } from '../../../src/tablet/art/gallery/worksExhibitionModel'
import { day, toTime } from '../../core/clock'
import type { Learner, Painting } from '../../core/records'
import { lessons } from '../lessons'
import { recallClasses, toPastRoom } from '../pastClasses'
import { galleries, paintings, returnedWork, reviews } from './content'
import { secondLevel, toPainting } from './courses'

// What the demo learners have painted, and what their teacher says to it.

const { STUDENT_DRAFT, STUDENT_SUBMIT, TEACHER_DRAFT, TEACHER_SUBMIT, COMMENT_READY, RESUBMIT } = WORKS_STATUS
type Name = keyof typeof paintings

/** What a lesson leads to. */
const findPainting = (lessonId: number) => {
  const lesson = secondLevel.chapters.flatMap(({ lessons }) => lessons).find(({ id }) => id === lessonId)
  return toPainting(lesson!.logoUri) as Name
}

/** Said in a few words, where a work has no review of its own. */
export const usualReview: Partial<Painting> = {
  mainComment: '颜色大胆，线条也很有精神，一看就知道你画得很开心。下次动笔前，先用手指在纸上比一比，让主角再大一点。',
  stars: { originality: 4, composition: 4, colorMatching: 5 },
}
const toVoice = (name: string) => `/app/art/${name}.mp3`

const review = (name: Name): Partial<Painting> => {
  const own = Object.entries(reviews).find(([reviewed]) => reviewed === name)?.[1]
  if (!own) return usualReview
  return {
    stars: own.stars,
    mainComment: own.mainComment,
    mainVoiceComment: toVoice(`review_${name}`),
    detailComment: own.detailComment.map(({ coordinate, reference }, index) => ({
      coordinate,
      reference: [...reference],
      voice: toVoice(`note_${name}_${index + 1}`),
    })),
  }
}

const paint = (name: Name, lessonId: number, status: WORKS_STATUS): Painting => {
  const { paintingName, ...spoken } = paintings[name] as { paintingName: string; intro?: string }
  const { reason, otherReason } = returnedWork
  return {
    id: 60_000 + lessonId,
    roomId: toPastRoom(lessonId),
    lessonId,
    courseId: secondLevel.id,
    teacherId: lessons.smokingHouse.course.teacher.id,
    painting: `/media/painting/${name}.svg`,
    paintingName,
    paintingIntro: spoken.intro ? toVoice(`intro_${name}`) : '',
    paintingStyle: 0,
    paintingIntroDuration: spoken.intro ? 6000 : 0,
    status,
    ...(status === COMMENT_READY && review(name)),
    ...(status === RESUBMIT && { reason, otherReason }),
  }
}

/** A work that a teacher has seen hangs in the gallery. */
export const hang = ({ id, painting }: Painting): GalleryEntry => ({ id, userPaintingsId: id, painting, frame: 0 })

const hasWork = (status: WORKS_STATUS | null): status is WORKS_STATUS => status !== null

/** Classes from the latest back, with how far the work of each is. */
const learnAndPaint = (now: number, latest: number, statuses: (WORKS_STATUS | null)[]): Partial<Learner> => {
  const works = statuses.flatMap((status, index) =>
    hasWork(status) ? [paint(findPainting(latest - index), latest - index, status)] : [],
  )
  return {
    pastClasses: recallClasses(
      now,
      secondLevel,
      statuses.map((_, index) => latest - index),
    ).map((past, index) => ({ ...past, worksReviewStatus: statuses[index]! })),
    paintings: works,
    // Two lessons can lead to the same painting.
    gallery: uniqBy(works.filter(({ status }) => status === COMMENT_READY).map(hang), ({ painting }) => painting),
  }
}

/** Two lessons, of which the first has been looked at. */
export const firstPaintings = (now: number) => learnAndPaint(now, 2302, [null, COMMENT_READY])

/** Every state that a work can be in, and a gallery of all that were ever painted. */
export const manyPaintings = (now: number): Partial<Learner> => {
  const latest = [RESUBMIT, null, COMMENT_READY, STUDENT_SUBMIT, TEACHER_DRAFT, TEACHER_SUBMIT, STUDENT_DRAFT]
  const known = learnAndPaint(now, 2326, [...latest, ...range(25 - latest.length).map(() => COMMENT_READY)])
  const collected = (Object.keys(paintings) as Name[]).map((name, index) => ({
    ...paint(name, 2340 + index, COMMENT_READY),
    roomId: 846_000 + index,
  }))
  return {
    ...known,
    paintings: [...known.paintings!, ...collected],
    gallery: collected.map(({ id, painting }, index) => ({
      id: 70_000 + index,
      userPaintingsId: id,
      painting,
      frame: [0, 3, 5, 1, 7, 2, 4, 6][index % 8],
    })),
    // The last two kinds have not been used yet, and of each other kind one material.
    artMaterials: galleries
      .slice(0, 4)
      .flatMap(({ id, children }) =>
        children.slice(1).map((_, index) => ({ categoryId: id, materialId: id * 100 + index + 1, cIsNew: false, mIsNew: false })),
      ),
  }
}

/** Ill for a long time: the pages that come first hold nothing to show. */
export const longAbsence = (now: number): Partial<Learner> => {
  const known = learnAndPaint(now, 2305, [null, COMMENT_READY, COMMENT_READY, COMMENT_READY])
  const [first] = known.pastClasses!
  const missed = range(40).map((index) => ({
    ...first!,
    id: 91_000 + index,
    roomId: 845_000 + index,
    beginAt: toTime(now, -1, 18) - index * day,
    isAbsent: true,
  }))
  return {
    ...known,
    pastClasses: [...missed, ...known.pastClasses!.map((past) => ({ ...past, beginAt: past.beginAt - 40 * day }))],
  }
}
