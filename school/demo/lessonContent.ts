import { uniq } from 'es-toolkit'
import { CLASSROOM_RECORD_TEACHER_TYPE } from '../../src/core/constants/lessons'
import type { Course, CourseChapter, LessonSummary } from '../../src/core/models/courseModel'
import type { LessonInfo } from '../../src/core/models/lessonModel'
import type { IntroducedUnit } from '../../src/tablet/english/courseIntro/courseIntroModel'
import { courses } from './courses'
import { englishCourses } from './english/courses'
import type { TopicContent } from './english/topicContent'
import { findTopic, topics, toSentence, toWord } from './english/topics'
import { type Recordings, subjects } from './subjects'

// What stands on the page of a lesson, and in the introduction to its course.

const contentOf = (lesson: LessonSummary): TopicContent | undefined => {
  const topic = findTopic(lesson)
  return topic && topics[topic]
}

/** Stands above what is said. The covers of phonics are upright and would lose their heads there: a word shows in their place. */
const getWidePicture = ({ logoUri }: LessonSummary, [word]: string[] = []) =>
  logoUri.includes('/lesson/') ? logoUri : `/media/story/${word}.svg`

/** A lesson that repeats its unit has a little of each of the others. */
const teach = (lesson: LessonSummary, { lessons }: Pick<CourseChapter, 'lessons'>): Partial<LessonInfo> => {
  const own = contentOf(lesson)
  if (!own) return {}
  const taught = (lesson.review ? lessons.filter(({ review }) => !review) : [lesson]).map((other) => {
    const topic = contentOf(other)
    return { ...topic, picture: getWidePicture(other, topic?.words) }
  })
  const dialogs = taught.flatMap(({ talks = [], picture }) =>
    talks.slice(0, lesson.review ? 1 : undefined).map((talk, index) => ({
      logoUri: index ? undefined : picture,
      sentences: talk.map(toSentence),
    })),
  )
  const lines = own.lines ?? dialogs.flatMap(({ sentences }) => sentences.map(({ sentence }) => sentence))
  return {
    vocabulary: uniq(taught.flatMap((topic) => topic.words ?? []))
      .slice(0, 9)
      .map(toWord),
    dialogs,
    sentence: lines.join('\n'),
    grammar: own.grammar?.[1],
    grammarEn: own.grammar?.[0],
    culture: own.culture?.[1],
    cultureEn: own.culture?.[0],
    story: own.aim[1],
    storyEn: own.aim[0],
    plotEn: own.story,
    plotPicUri: own.story && lesson.logoUri,
    storyTr: own.story && `[storyTrPic]\n${own.story}`,
    storyTrPic: [{ uri: lesson.logoUri }],
    previewHD: ['/ryv/video/count_1.mp4'],
  }
}

const isEnglish = (course: Course) => englishCourses.some((other) => other === course)

export const findLessonInfo = (lessonId: number): LessonInfo | undefined => {
  for (const course of courses) {
    for (const chapter of course.chapters) {
      const lesson = chapter.lessons.find(({ id }) => id === lessonId)
      if (!lesson) continue
      const { published: _, ...summary } = lesson
      const { id, seriesId, level, meta } = course
      return {
        ...summary,
        ...(isEnglish(course) && teach(lesson, chapter)),
        ...subjects.find(({ courses }) => courses?.some((other) => other === course))?.teach?.(lesson, course),
        chapter: { id: chapter.id, course: { id, seriesId, level, meta } },
      }
    }
  }
}

/** What a unit is about, in the words of its lessons. */
const introduceUnit = ({ name, lessons }: CourseChapter): IntroducedUnit => {
  const taught = lessons.filter(({ review }) => !review)
  const join = (field: 'description' | 'descriptionCN', separator: string) =>
    uniq(taught.map((lesson) => lesson[field])).join(separator)
  return {
    name,
    description: join('descriptionCN', ''),
    descriptionEn: join('description', ' '),
    lessons: lessons.map((lesson) => {
      const { name, description, descriptionCN } = lesson
      const { vocabulary, sentence } = lesson.review ? {} : teach(lesson, { lessons })
      return { name, description, descriptionCN, vocabulary, sentence: sentence?.split('\n').slice(0, 2).join('\n') }
    }),
  }
}
export const introduceCourse = (courseId: number) => {
  const course = englishCourses.find(({ id }) => id === courseId)
  return course && { chapters: course.chapters.map(introduceUnit) }
}

/** Lessons of which the teachers have recorded a class to watch afterwards. */
const { chinese, foreign } = CLASSROOM_RECORD_TEACHER_TYPE
export const recordedLessons: Recordings = {
  ...Object.assign({}, ...subjects.map(({ recordings }) => recordings)),
  1401: [
    { teacherType: foreign, videoIndex: 0 },
    { teacherType: chinese, videoIndex: 1 },
  ],
  1402: [{ teacherType: chinese, videoIndex: 0 }],
}
