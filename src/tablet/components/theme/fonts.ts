import { isCn, isJa, isKo } from '@/i18n'
import { type Face, type FontStyle, toFontStyle } from '@/platform/fonts'

export type { FontStyle }

const face = (family: string, weight: Face['weight'], file: string) => toFontStyle({ family, weight, file })
const pair = (family: string, normal: string, bold: string) => ({
  normal: face(family, 'normal', normal),
  bold: face(family, 'bold', bold),
})

// The faces of the interface, one family for each script.
export const GothamFont = pair('Gotham Rounded', 'en/GothamRounded-Book', 'en/GothamRounded-Medium')
export const HYZhengYuanFont = pair('HYZhengYuan', 'cn/HYZhengYuan55W', 'cn/HYZhengYuan65W')
export const NanumGothicFont = pair('NanumGothic', 'ko/NanumGothicRegular', 'ko/NanumGothicExtraBold')
export const ShueiMGoStdFont = pair('A-OTF Shuei MaruGo Std', 'ja/ShueiMGoStd-L', 'ja/ShueiMGoStd-B')

// The faces of teaching material.
export const TangYuanTianDongFont = face('TANGYUANTIANDONG', 'normal', 'en/TANGYUANTIANDONG')
export const TestFont = {
  ComicSansMs: face('Comic Sans MS', 'normal', 'test/ComicSansMS'),
  manuscript: face('Zarvo Manuscript RJ 2.0', 'normal', 'test/manuscript'),
}
export const BookFont = {
  LinotteRegular: face('Linotte Regular Modified', 'normal', 'book/Linotte-Regular'),
  LinotteSemiBold: face('Linotte', 'bold', 'book/Linotte-SemiBold'),
  MuliRegular: face('Muli', 'normal', 'book/Muli-Regular'),
  MuliBold: face('Muli', 'bold', 'book/Muli-Bold'),
}

/** The face for the interface's language; `latin` asks for the Latin one in every language but Chinese. */
export const autoApplyFont = (bold = false, latin = false): FontStyle => {
  const font = isCn() ? HYZhengYuanFont : latin ? GothamFont : isKo() ? NanumGothicFont : isJa() ? ShueiMGoStdFont : GothamFont
  return bold ? font.bold : font.normal
}
