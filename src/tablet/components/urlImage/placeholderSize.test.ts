import type { ImageStyle, StyleProp } from 'react-native'
import { getPlaceholderSize } from './placeholderSize'

test.each<[StyleProp<ImageStyle>, object]>([
  [{ width: 300, height: 200 }, { height: 80 }],
  [[{ width: 200 }, { height: 300 }], { width: 80 }],
  [{ width: '50%' }, { height: 0 }],
  [undefined, { width: 0 }],
])('%j', (style, size) => {
  expect(getPlaceholderSize(style)).toEqual(size)
})
