import type { ViewStyle } from 'react-native'

export const fadeEdges = (start: number, end = 0) => {
  const maskImage = `linear-gradient(transparent, #000 ${start}px, #000 calc(100% - ${end}px), transparent)`
  return { style: { maskImage } as ViewStyle }
}
