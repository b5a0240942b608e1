import { CourseId } from '@/core/constants/courses'
import { COURSE_PAGE_THEME } from '@/core/constants/pageColors'
import type { Course } from '@/core/models/courseModel'
import { i18n } from '@/i18n'
import level1 from '@/static/art-course/level_ground_1.svg'
import level2 from '@/static/art-course/level_ground_2.svg'
import level3 from '@/static/art-course/level_ground_3.svg'
import level4 from '@/static/art-course/level_ground_4.svg'
import level5 from '@/static/art-course/level_ground_5.svg'
import type { LevelLook } from '../../courses/levelList/LevelCard'

/** What is counted: materials, techniques, artists and works. */
const counted = ['course:materials', 'course:techniques', 'course:artists', 'course:works'] as const

const levels = [
  {
    color: '#FFBF4F',
    page: 'rgb(255,245,200)',
    ground: level1,
    aim: 'course:aim_1',
    counts: [50, 15, 8, 10],
  },
  {
    color: '#59D8B3',
    page: 'rgb(223,253,235)',
    ground: level2,
    aim: 'course:aim_2',
    counts: [40, 20, 8, 15],
  },
  {
    color: '#63D3FF',
    page: 'rgb(207,241,248)',
    ground: level3,
    aim: 'course:aim_3',
    counts: [25, 20, 15, 10],
  },
  { color: '#8C8DF7', page: 'rgb(239,236,255)', ground: level4, aim: 'course:aim_4', counts: [25, 20, 15, 20] },
  { color: '#FC8A8A', page: 'rgb(255,229,229)', ground: level5, aim: 'course:aim_4', counts: [25, 20, 15, 20] },
] as const

const courses = [CourseId.ArtLevel1, CourseId.ArtLevel2, CourseId.ArtLevel3, CourseId.ArtLevel4, CourseId.ArtLevel5]
/** The colour of a level's book and lessons, also in another edition of its course. */
export const getArtColor = (level = 0) => COURSE_PAGE_THEME[courses[level - 1] ?? 0]

/** How the pages of a level look, by its number. */
export const getArtLevel = (level = 1) => levels[level - 1] ?? levels[0]!

export const getArtLook = ({ level }: Course): LevelLook => {
  const { color, aim, counts } = getArtLevel(level)
  const lines = [i18n.t(aim), ...counts.map((count, index) => i18n.t(counted[index]!, { count }))]
  return { light: color, dark: color, lines }
}
