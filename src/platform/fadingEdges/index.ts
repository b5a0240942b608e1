import type { ScrollViewProps } from 'react-native'

/** What is scrolled fades towards the upper and the lower edge of its list, over these lengths. On iOS it is cut. */
export const fadeEdges = (start: number, end = 0): Pick<ScrollViewProps, 'fadingEdgeLength' | 'style'> => ({
  fadingEdgeLength: { start, end },
})
