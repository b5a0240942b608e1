import { range } from 'es-toolkit'
import { CocosProd } from '../../../src/core/constants/classroom'
import { CourseId, CourseSeriesId } from '../../../src/core/constants/courses'
import { LessonStatus } from '../../../src/core/constants/lessons'
import { BusinessType } from '../../../src/core/constants/subjectIds'
import type { Course, LessonSummary } from '../../../src/core/models/courseModel'
import type { LessonInfo } from '../../../src/core/models/lessonModel'
import { course, learn, lesson, own, unpublished } from '../courseBuilder'
import { toPastRoom } from '../pastClasses'
import { type ArtTool, artLevels, artTools, artTrials, artUnits, bigCat, takes } from './content'

// The art courses, what their lessons teach, and how far the demo learners are in them.

const { Done, Skipped, Booked } = LessonStatus
const courseIds = [CourseId.ArtLevel1, CourseId.ArtLevel2, CourseId.ArtLevel3, CourseId.ArtLevel4, CourseId.ArtLevel5]

type Planned = { picture: string; name: string; nameEn: string; descriptionCN: string }
const plan = ({ picture, name, nameEn, descriptionCN }: Planned, facts: Partial<LessonSummary> = {}) => {
  const logoUri = `/media/${picture}.svg`
  // The cards of the art course have room for a single description.
  return lesson('', name, descriptionCN, descriptionCN, { nameEn, logoUri, logoHDUri: logoUri, ...facts })
}

/** Whoever came with a trial pack has lessons of their own, by these numbers. */
const packLessons = [[4659], [4657, 4658], [4660], [4661], []]
const planTrials = (level: number) => [
  ...artTrials.slice(0, level === 2 ? 2 : 1).map((trial) => plan(trial, { trial: true })),
  ...packLessons[level - 1]!.map((id, index) => plan(artTrials[index]!, { trial: true, id })),
]
/** Taken back after it had been announced. */
const withdrawn = plan(artTrials[0], { id: 2257, ...unpublished })
const trials = [...planTrials(2), withdrawn]

const [artL1, artL2, ...higher] = artLevels.map((facts, index) => {
  const { level, name, nameEn, description } = facts
  const isSecond = level === 2
  // The other levels have one lesson for each painting, and leave out those that go on with it.
  const isTaught = ({ picture }: Planned) => isSecond || !picture.endsWith('_2')
  const units = Object.fromEntries(
    artUnits.map((unit) => [unit.name, unit.lessons.filter(isTaught).map((lesson) => plan(lesson))]),
  )
  return course(
    BusinessType.Art,
    // The first lesson of the first unit is 2301.
    isSecond ? 2301 - trials.length : 22_000 + 100 * level,
    {
      id: courseIds[index]!,
      seriesId: CourseSeriesId.Art,
      level,
      name,
      nameEn,
      description,
      descriptionEn: artUnits[index % artUnits.length]!.nameEn,
      logoUri: `/media/art-course/level_cover_${level}.svg`,
      published: !('published' in facts),
      meta: { cocosProd: CocosProd.art },
    },
    { 体验课: isSecond ? trials : planTrials(level), ...units },
  )
})
export const secondLevel = artL2!
export const artCourses = [artL1!, secondLevel, ...higher]

/** The films of a lesson lie beside each other, each with a picture of its beginning. */
const toFilm = (name: string) => `/ryv/art/${name}.mp4`

const tools = Object.keys(artTools) as ArtTool[]
const toMaterial = (tool: ArtTool) => {
  const { name, ...more } = artTools[tool]
  return {
    id: tools.indexOf(tool) + 1,
    name,
    logoUri: '',
    attachments: [
      { name: 'photo', uri: `/media/art-course/material_${tool}.svg` },
      ...('film' in more ? [{ name: 'animation_video', uri: toFilm(`material_${more.film}`) }] : []),
    ],
  }
}

/** The painting to which a lesson leads, by the lesson's picture. */
export const toPainting = (logoUri: string) => logoUri.match(/(\w+)\.svg$/)![1]!.replace(/^(lesson|trial)_|_2$/g, '')

export const teachArt = ({ logoUri, description }: LessonSummary, { level }: Course): Partial<LessonInfo> => {
  const painting = toPainting(logoUri)
  // Of the cat everything is there.
  const own = takes[painting]
  const strips = bigCat.strips.map(({ name }, index) => ({
    id: 11 + index,
    name,
    logoUri: '',
    attachments: [{ name: 'video', uri: toFilm(`strip_${index + 1}`) }],
  }))
  const film = toFilm(`making_${painting}${logoUri.endsWith('_2.svg') ? '_2' : ''}`)
  return {
    vocabulary: own ? own.map(toMaterial) : [...strips, ...bigCat.takes.map(toMaterial)],
    baseUri: '/media/art-course/material_card.svg',
    coverUri: `/media/art-cover/${level}_${painting}.svg`,
    demoUris: own
      ? [[{ name: description, uri: film }]]
      : bigCat.steps.map(({ name, film: step }) => [{ name, uri: toFilm(step) }]),
    picForDemoUri: '/media/art-course/comment_ground.svg',
    picForCommentUri: '/media/art-course/comment_ground.svg',
    picForMateriaUri: '/media/art-course/materials_ground.svg',
  }
}

const finish = (first: number, amount: number) =>
  range(amount).map((index) => learn(first + index, Done, { roomId: toPastRoom(first + index) }))

export const artTwo = own(secondLevel, [...finish(2301, 2), learn(2303, Booked)], true)
/** All of three units, one lesson skipped, and two lessons of the last. */
export const artAlmostDone = [own(secondLevel, [learn(2301, Skipped), ...finish(2302, 25), learn(2327, Booked)], true)]
export const artBegun = (lessons: number) => [own(secondLevel, finish(2301, lessons), true)]
