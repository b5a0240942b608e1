import { isCn, isJa, isTr } from '@/i18n'
import {
  BRAND_INTRODUCE_MP4,
  BRAND_INTRODUCE_MP4_JA,
  BRAND_INTRODUCE_MP4_OTHER,
  BRAND_INTRODUCE_MP4_TR,
  POSTER_ABOUT_ZARVO,
} from './config'

/** The film about the school, in the interface's language. */
export const getBrandIntroduceVideo = () => {
  if (isCn()) return BRAND_INTRODUCE_MP4
  if (isTr()) return BRAND_INTRODUCE_MP4_TR
  return isJa() ? BRAND_INTRODUCE_MP4_JA : BRAND_INTRODUCE_MP4_OTHER
}

/** The Turkish film has no poster. */
export const getBrandIntroducePoster = () => (isTr() ? '' : POSTER_ABOUT_ZARVO)
