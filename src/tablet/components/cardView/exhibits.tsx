/*
 * Puts a white card into the shadow box. Both take the same frame and a radius of 16, so a painted
 * shadow follows the card's outline.
 */
import { View } from 'react-native'
import type { Exhibit } from '@/workbench/exhibits'
import { size } from '../theme'
import { CardView } from '.'

const frame = { width: size(240), height: size(120) }
const card = { ...frame, borderRadius: size(16), backgroundColor: '#FFFFFF' }

export const exhibits: Exhibit[] = [
  {
    name: 'CardView',
    show: () => (
      <CardView {...frame} border={size(10)} shadowRadius={size(16)} offsetY={size(4)}>
        <View style={card} />
      </CardView>
    ),
  },
]
