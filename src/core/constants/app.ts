import { IS_DEV } from '../config'

/** How this edition of the app calls itself towards the school and the classroom engine. */
export const APP_NAME = '青禾学伴'
export const LOGIN_APP_NAME_PAD = 'app-tovia-student'
export const REGISTER_CHANNEL_PAD = 'app_tovia_student'
export const JS_VERSION = '1.0.0'

/** Query value of catalogue requests: a development build is not answered from the server's cache. */
export const noCache = IS_DEV ? 1 : 0

export const MAX_EMAIL_LENGTH = 60
export const MAX_ACCOUNT_LENGTH = 30
export const MAX_PASSWORD_LENGTH = 30

/** The business entities under which the school accounts its lessons. */
export const BUSINESS_ENTITY_IDS = {
  training: 1,
  placement: 2,
  z_arvo: 3,
  z_arvo_cn: 4,
  agent: 5,
  vemra: 6,
  z_arvo_tr: 7,
  z_arvo_kr: 8,
  z_arvo_class: 9,
  z_arvo_school: 10,
  z_arvo_us: 11,
  z_arvo_training_camp: 12,
  z_arvo_reception: 13,
  z_arvo_ai: 14,
  z_arvo_art: 15,
  z_arvo_th: 17,
  z_arvo_math: 20,
  adultEnglish: 43,
  z_arvo_eloquence: 24,
  z_arvo_piano: 28,
  z_arvo_math_k12: 34,
  z_arvo_read_speculative: 36,
  z_arvo_read_book: 37,
  z_arvo_mongolia: 38,
  z_arvo_hongkong: 39,
} as const
