import phonics1 from '@/static/course-card/phonics_1.svg'
import phonics2 from '@/static/course-card/phonics_2.svg'
import phonics3 from '@/static/course-card/phonics_3.svg'
import science from '@/static/course-card/science.svg'
import sightWords from '@/static/course-card/sight_words.svg'
import { CourseId } from './courses'

/** The card of a minor course whose record brings no picture. */
export const MINOR_COURSE_BG: Record<number, number | undefined> = {
  [CourseId.PhonicsLevel1]: phonics1,
  [CourseId.PhonicsLevel2]: phonics2,
  [CourseId.PhonicsLevel3]: phonics3,
  [CourseId.ScienceLevel1]: science,
  [CourseId.NationalPhonicsLevel1]: phonics1,
  [CourseId.NationalPhonicsLevel2]: phonics2,
  [CourseId.SightWords]: sightWords,
}
