import { STATIC_URL } from '../config'

const banner = (name: string) => `${STATIC_URL}/ryv/lesson-review/pic_${name}.png`

/** The banners over what was recorded in class. */
export const LESSON_REVIEW_BANNER_LIST = {
  reinforcement: banner('reinforcement'),
  reinforcementEn: banner('reinforcement_en'),
  application: banner('application'),
  applicationEn: banner('application_en'),
}
