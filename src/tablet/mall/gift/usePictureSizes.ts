import type { ImageErrorEventData, ImageLoadEventData } from 'expo-image'
import { useEffect, useState } from 'react'

/** Height by width of a picture that did not come: as most of them are. */
const usualShape = 520 / 924
/** So long, in milliseconds, the page waits for its pictures. */
const patience = 5000

type Told = ImageLoadEventData | ImageErrorEventData

/** How high pictures are for their width. All are told of together: a page that grew with each of them would jump. */
export const usePictureSizes = (uris: string[]) => {
  const [shapes, setShapes] = useState<Record<string, number>>({})
  const [isLate, setIsLate] = useState(false)
  const isWaiting = uris.length > 0
  useEffect(() => {
    if (!isWaiting) return
    const timer = setTimeout(() => setIsLate(true), patience)
    return () => clearTimeout(timer)
  }, [isWaiting])

  return {
    isMeasured: isLate || uris.every((uri) => shapes[uri]),
    getShape: (uri: string) => shapes[uri] ?? usualShape,
    measure: (uri: string) => (told: Told) => {
      const { width = 0, height = 0 } = 'source' in told ? told.source : {}
      setShapes((last) => ({ ...last, [uri]: width && height ? height / width : usualShape }))
    },
  }
}
