import { CourseSeriesId } from '../../../src/core/constants/courses'
import { LessonStatus } from '../../../src/core/constants/lessons'
import type { MaterialCategory, MetMaterial } from '../../../src/tablet/art/gallery/materialExhibitionModel'
import type { OwnCourse } from '../../core/records'
import { galleries } from './content'
import { teachArt } from './courses'

/** Those that come to life, by the names of their films. */
const films: Partial<Record<string, string>> = {
  铅笔: 'pencil',
  蜡笔: 'crayons',
  彩色铅笔: 'pencils',
  水彩笔: 'felt_pens',
  水彩: 'watercolour',
  水粉: 'gouache',
  手指颜料: 'finger_paint',
  墨汁: 'ink',
  白纸: 'white_paper',
  彩纸: 'coloured_paper',
  卡纸: 'card',
  皱纹纸: 'crepe',
  彩泥: 'plasticine',
  陶泥: 'clay',
  纸黏土: 'paper_clay',
  面团: 'dough',
}

/** The kinds of materials and what belongs to each, numbered through: 22301 is the first of 223. */
export const materialCategories: MaterialCategory[] = galleries.map(({ id, name, children }) => ({
  id,
  name,
  children: children.map((child, index) => ({
    id: id * 100 + index + 1,
    name: child,
    attachments: {
      preview: [{ uri: `/media/material/${id}_${index + 1}.svg` }],
      ...(films[child] && { animation_video: [{ uri: `/ryv/art/material_${films[child]}.mp4` }] }),
    },
  })),
}))

/** What the lessons took that a learner has had. */
export const listMet = (courses: OwnCourse[]): MetMaterial[] => {
  const taught = courses
    .filter(({ course }) => course.seriesId === CourseSeriesId.Art)
    .flatMap(({ course, lessons }) => {
      const isDone = (id: number) => lessons.some(({ lessonId, status }) => lessonId === id && status === LessonStatus.Done)
      const all = course.chapters.flatMap((chapter) => chapter.lessons)
      return all.filter(({ id }) => isDone(id)).flatMap((lesson) => teachArt(lesson, course).vocabulary ?? [])
    })
  return materialCategories.flatMap(({ id: categoryId, children }) =>
    children
      .filter((material) => taught.some(({ name }) => name === material.name))
      .map(({ id: materialId }) => ({ categoryId, materialId, cIsNew: false, mIsNew: false })),
  )
}
