import base1 from '@/static/unit-cover/base_1.svg'
import base2 from '@/static/unit-cover/base_2.svg'
import base3 from '@/static/unit-cover/base_3.svg'
import base4 from '@/static/unit-cover/base_4.svg'
import base5 from '@/static/unit-cover/base_5.svg'
import base6 from '@/static/unit-cover/base_6.svg'
import base7 from '@/static/unit-cover/base_7.svg'
import base8 from '@/static/unit-cover/base_8.svg'
import base9 from '@/static/unit-cover/base_9.svg'
import base10 from '@/static/unit-cover/base_10.svg'
import base11 from '@/static/unit-cover/base_11.svg'
import base12 from '@/static/unit-cover/base_12.svg'
import math from '@/static/unit-cover/math.svg'
import phonics1 from '@/static/unit-cover/phonics_1.svg'
import phonics2 from '@/static/unit-cover/phonics_2.svg'
import phonics3 from '@/static/unit-cover/phonics_3.svg'
import phonics4 from '@/static/unit-cover/phonics_4.svg'
import phonics5 from '@/static/unit-cover/phonics_5.svg'
import phonics6 from '@/static/unit-cover/phonics_6.svg'
import { CourseId } from './courses'

const phonics = [phonics1, phonics2, phonics3, phonics4, phonics5, phonics6]

/** The pictures of a course's units, in their order. */
export const COURSE_UNIT_COVERS: Record<number, number[] | undefined> = {
  [CourseId.BaseLevel12]: [base1, base2, base3, base4, base5, base6, base7, base8, base9, base10, base11, base12],
  [CourseId.PhonicsLevel2]: phonics,
  [CourseId.NationalPhonicsLevel2]: phonics,
  [CourseId.MathLevel2]: [math],
}
