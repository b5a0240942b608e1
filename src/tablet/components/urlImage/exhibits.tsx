import type { Exhibit } from '@/workbench/exhibits'
import { size } from '../theme'
import { URLImage } from '.'

const wide = { width: size(300), height: size(200), borderRadius: size(16) }
const tall = { width: size(200), height: size(300), borderRadius: size(16) }

export const exhibits: Exhibit[] = [
  { name: 'URLImage without an address', show: () => <URLImage style={wide} /> },
  { name: 'URLImage that fails', show: () => <URLImage source={{ uri: '/missing.png' }} style={tall} /> },
]
