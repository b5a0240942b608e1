import { View } from 'react-native'
import type { Exhibit } from '@/workbench/exhibits'
import { screenScale } from '../theme'
import { CardView } from '.'

const size = { width: 240 * screenScale, height: 120 * screenScale }
const card = { ...size, borderRadius: 16 * screenScale, backgroundColor: '#FFFFFF' }

export const exhibits: Exhibit[] = [
  {
    name: 'CardView',
    show: () => (
      <CardView {...size} border={10 * screenScale} shadowRadius={16 * screenScale} offsetY={4 * screenScale}>
        <View style={card} />
      </CardView>
    ),
  },
]
