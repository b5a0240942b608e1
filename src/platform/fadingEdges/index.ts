import type { ScrollViewProps } from 'react-native'

/** What is scrolled fades towards the two ends of its list, over these lengths. On iOS it is cut. */
export const fadeEdges = (
  start: number,
  end = 0,
  _isHorizontal = false,
): Pick<ScrollViewProps, 'fadingEdgeLength' | 'style'> => ({
  fadingEdgeLength: { start, end },
})
