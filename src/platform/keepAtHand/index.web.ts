import { Asset } from 'expo-asset'
import { whenLineIsFree } from '../whenLineIsFree'

const known = new Set<string>()
const fetchAhead = (addresses: string[]) => {
  whenLineIsFree(() => {
    for (const href of addresses) {
      if (known.has(href)) continue
      known.add(href)
      document.head.append(Object.assign(document.createElement('link'), { rel: 'prefetch', as: 'image', href }))
    }
  })
}
// The exported screens name their small pictures by it (see scripts/sharedCode.mjs).
Object.assign(globalThis, { fetchAhead })

/** Fetches pictures, when there is time, that have to show once the line is down. */
export const keepAtHand = (pictures: number[]) => fetchAhead(pictures.map((picture) => Asset.fromModule(picture).uri))
