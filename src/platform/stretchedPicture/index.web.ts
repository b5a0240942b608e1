import { Asset } from 'expo-asset'
import type { ToStretched } from './types'

/** A browser lets a drawing keep its proportions, also where it is to fill its place, unless its address says otherwise. */
export const toStretched: ToStretched = (picture) => {
  const { uri } = typeof picture === 'number' ? Asset.fromModule(picture) : picture
  return /\bsvg\b/.test(uri) ? { uri: `${uri}#svgView(preserveAspectRatio(none))` } : picture
}
