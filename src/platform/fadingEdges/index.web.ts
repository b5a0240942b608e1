import type { ViewStyle } from 'react-native'

export const fadeEdges = (start: number, end = 0, isHorizontal = false) => {
  const maskImage = `linear-gradient(to ${isHorizontal ? 'right' : 'bottom'}, transparent, #000 ${start}px, #000 calc(100% - ${end}px), transparent)`
  return { style: { maskImage } as ViewStyle }
}
