import { View, type ViewStyle } from 'react-native'
import type { FadingEdgesProps } from './types'

/** What is scrolled fades towards the two ends of its list, instead of being cut. */
export const FadingEdges = ({ start = 0, end = 0, isHorizontal = false, children }: FadingEdgesProps) => {
  const maskImage = `linear-gradient(to ${isHorizontal ? 'right' : 'bottom'}, transparent, #000 ${start}px, #000 calc(100% - ${end}px), transparent)`
  return <View style={{ flexGrow: 1, flexShrink: 1, minHeight: 0, maskImage } as ViewStyle}>{children}</View>
}
