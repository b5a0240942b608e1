import { Hono } from 'hono'
import { isFinishedLesson } from '../../src/core/constants/lessons'
import type { SignedIn } from '../core/school'
import { recommendThemes } from '../demo/english/courses'

/** What the school thinks a learner should do next, and which textbooks come with their courses. */
export const recommendations = new Hono<SignedIn>()
  .get('/s/recommendation/lessons', (c) => {
    const studied = c.var.learner.courses.filter(({ active }) => active)
    return c.json(
      studied.map(({ course: { id, level, seriesId, name, nameEn, chapters }, lessons }) => {
        const isOpen = (id: number) => !isFinishedLesson(lessons.find(({ lessonId }) => lessonId === id)?.status)
        const next = chapters.flatMap((chapter) => chapter.lessons).filter((lesson) => lesson.published && isOpen(lesson.id))
        return { id, level, seriesId, name, nameEn, recommendLessons: next.slice(0, 2) }
      }),
    )
  })
  .get('/s/recommendCourses', (c) => c.json(recommendThemes(c.var.school.clock.now())))
  .get('/s/textbooks', (c) =>
    c.json({ results: c.var.learner.courses.map(({ course, enabled }) => ({ courseId: course.id, status: enabled ? 0 : 1 })) }),
  )
