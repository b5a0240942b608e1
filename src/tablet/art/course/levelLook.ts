import { CourseId } from '@/core/constants/courses'
import { COURSE_PAGE_THEME } from '@/core/constants/pageColors'
import type { Course } from '@/core/models/courseModel'
import level1 from '@/static/art-course/level_ground_1.svg'
import level2 from '@/static/art-course/level_ground_2.svg'
import level3 from '@/static/art-course/level_ground_3.svg'
import level4 from '@/static/art-course/level_ground_4.svg'
import level5 from '@/static/art-course/level_ground_5.svg'
import type { LevelLook } from '../../courses/levelList/LevelCard'

const tell = (aim: string, ...[materials, techniques, artists, works]: number[]) => [
  aim,
  `体验${materials}种创作材料`,
  `学习${techniques}种艺术表现手法`,
  `认识${artists}位艺术大师`,
  `赏析${works}幅艺术作品`,
]
const advanced = tell('结合生活中的事物，学习空间与其他艺术元素的搭配运用。', 25, 20, 15, 20)

const levels = [
  {
    color: '#FFBF4F',
    page: 'rgb(255,245,200)',
    ground: level1,
    lines: tell('学习点、线、面的应用，感知色彩，了解简单的图案设计。', 50, 15, 8, 10),
  },
  {
    color: '#59D8B3',
    page: 'rgb(223,253,235)',
    ground: level2,
    lines: tell('学习色彩知识与搭配运用，二维空间意识的建立。', 40, 20, 8, 15),
  },
  {
    color: '#63D3FF',
    page: 'rgb(207,241,248)',
    ground: level3,
    lines: tell('从天文、自然等角度学习色彩、空间、构图，从二维转向三维。', 25, 20, 15, 10),
  },
  { color: '#8C8DF7', page: 'rgb(239,236,255)', ground: level4, lines: advanced },
  { color: '#FC8A8A', page: 'rgb(255,229,229)', ground: level5, lines: advanced },
]

const courses = [CourseId.ArtLevel1, CourseId.ArtLevel2, CourseId.ArtLevel3, CourseId.ArtLevel4, CourseId.ArtLevel5]
/** The colour of a level's book and lessons, also in another edition of its course. */
export const getArtColor = (level = 0) => COURSE_PAGE_THEME[courses[level - 1] ?? 0]

/** How the pages of a level look, by its number. */
export const getArtLevel = (level = 1) => levels[level - 1] ?? levels[0]!

export const getArtLook = ({ level }: Course): LevelLook => {
  const { color, lines } = getArtLevel(level)
  return { light: color, dark: color, lines }
}
