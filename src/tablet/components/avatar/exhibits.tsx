import type { Exhibit } from '@/workbench/exhibits'
import { size } from '../theme'
import { Avatar } from '.'

export const exhibits: Exhibit[] = [
  { name: 'Avatar', show: () => <Avatar /> },
  { name: 'Avatar of a teacher', show: () => <Avatar isTeacher size={size(96)} border /> },
]
