/*
 * Shows the field in the workbench with a value and with only its placeholder, both equally wide.
 */
import type { Exhibit } from '@/workbench/exhibits'
import { size } from '../theme'
import { FormSelect } from '.'

const style = { width: size(320) }

export const exhibits: Exhibit[] = [
  { name: 'FormSelect', show: (look) => <FormSelect {...look} value="2015-06-06" placeholder="Birthday" style={style} /> },
  { name: 'FormSelect, empty', show: (look) => <FormSelect {...look} placeholder="Birthday" style={style} /> },
]
