/*
 * Provides an empty English `courseInfo`, checked against its Chinese counterpart.
 */
import type cn from '../cn/courseInfo'
import type { Translation } from '../translation'

export default {
  courseInfo: {},
} satisfies Translation<typeof cn>
