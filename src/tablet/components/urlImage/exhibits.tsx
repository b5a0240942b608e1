import type { Exhibit } from '@/workbench/exhibits'
import { screenScale } from '../theme'
import { URLImage } from '.'

const wide = { width: 300 * screenScale, height: 200 * screenScale, borderRadius: 16 * screenScale }
const tall = { width: 200 * screenScale, height: 300 * screenScale, borderRadius: 16 * screenScale }

export const exhibits: Exhibit[] = [
  { name: 'URLImage without an address', show: () => <URLImage style={wide} /> },
  { name: 'URLImage that fails', show: () => <URLImage source={{ uri: '/missing.png' }} style={tall} /> },
]
