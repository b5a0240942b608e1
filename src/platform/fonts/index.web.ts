import comic from '@fontsource/comic-neue/files/comic-neue-latin-700-normal.woff2'
import manuscript from '@fontsource/edu-sa-beginner/files/edu-sa-beginner-latin-500-normal.woff2'
import normal from '@fontsource/nunito/files/nunito-latin-600-normal.woff2'
import bold from '@fontsource/nunito/files/nunito-latin-800-normal.woff2'
import normalExtended from '@fontsource/nunito/files/nunito-latin-ext-600-normal.woff2'
import boldExtended from '@fontsource/nunito/files/nunito-latin-ext-800-normal.woff2'
import normalVietnamese from '@fontsource/nunito/files/nunito-vietnamese-600-normal.woff2'
import boldVietnamese from '@fontsource/nunito/files/nunito-vietnamese-800-normal.woff2'
import { Asset } from 'expo-asset'
import normalThai from '@/static/fonts/Mitr-Thai-Regular.woff2'
import boldThai from '@/static/fonts/Mitr-Thai-SemiBold.woff2'
import { onConnected } from '../network'
import { whenLineIsFree } from '../whenLineIsFree'
import type { Face, FontStyle } from './types'

export type { Face, FontStyle } from './types'

// The browser fetches only the parts whose letters a page shows.
const latin = 'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+0304,U+0308,U+0329,U+2000-206F,U+20AC,U+2122'
const latinExtended = 'U+0100-02BA,U+1E00-1E9F,U+1EF2-1EFF,U+20A0-20AB,U+20AD-20C0'
const vietnamese = 'U+0102-0103,U+0110-0111,U+0128-0129,U+0168-0169,U+01A0-01A1,U+01AF-01B0,U+1EA0-1EF9'
const thai = 'U+0E01-0E5B'
const parts: [family: string, weight: FontStyle['fontWeight'], file: number, letters: string][] = [
  ['Gotham Rounded', 'normal', normal, latin],
  ['Gotham Rounded', 'normal', normalExtended, latinExtended],
  ['Gotham Rounded', 'normal', normalVietnamese, vietnamese],
  ['Gotham Rounded', 'normal', normalThai, thai],
  ['Gotham Rounded', 'bold', bold, latin],
  ['Gotham Rounded', 'bold', boldExtended, latinExtended],
  ['Gotham Rounded', 'bold', boldVietnamese, vietnamese],
  ['Gotham Rounded', 'bold', boldThai, thai],
  ['TANGYUANTIANDONG', 'normal', bold, latin],
  ['Comic Sans MS', 'normal', comic, latin],
  ['Zarvo Manuscript RJ 2.0', 'normal', manuscript, latin],
]

/** `mark`: what makes a known address another one. */
const offer = (offered: typeof parts, mark = '') => {
  const style = document.createElement('style')
  style.textContent = offered
    .map(
      ([family, weight, file, letters]) =>
        `@font-face{font-family:"${family}";font-weight:${weight};font-display:swap;` +
        `src:url("${Asset.fromModule(file).uri}${mark}") format("woff2");unicode-range:${letters}}`,
    )
    .join('')
  document.head.append(style)
}

/** A browser asks for an address but once. What was lost with the line comes when the line is back. */
const restoreLost = () => {
  const lost = new Set<string>()
  let attempt = 0
  document.fonts.addEventListener('loadingerror', ({ fontfaces }) => {
    for (const { family } of fontfaces) lost.add(family.replaceAll('"', ''))
  })
  onConnected(() => {
    if (!lost.size) return
    attempt += 1
    offer(
      parts.filter(([family]) => lost.has(family)),
      `#${attempt}`,
    )
    lost.clear()
  })
}

export const loadFonts = async () => {
  offer(parts)
  restoreLost()
  // Words of a lesson that change their letters while they are read are hard to follow.
  whenLineIsFree(() => {
    for (const family of ['Comic Sans MS', 'Zarvo Manuscript RJ 2.0']) document.fonts.load(`16px "${family}"`).catch(() => {})
  })
}

/** Chinese, Korean and Japanese letters come from the system, Latin and Thai ones beside them stay the app's own. */
const fallback = '"Gotham Rounded","PingFang SC","Hiragino Sans","Noto Sans CJK SC","Noto Sans SC","Microsoft YaHei",sans-serif'

export const toFontStyle = ({ family, weight }: Face): FontStyle => ({
  fontFamily: `"${family}",${fallback}`,
  fontWeight: weight,
})
