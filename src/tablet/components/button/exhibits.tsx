import star from '@/static/icons/star.svg'
import type { Exhibit } from '@/workbench/exhibits'
import { screenScale, theme } from '../theme'
import { Button } from '.'

const style = { width: 260 * screenScale, height: 60 * screenScale, borderRadius: 30 * screenScale }

export const exhibits: Exhibit[] = [
  { name: 'Button', show: () => <Button title="Start" style={[style, { backgroundColor: theme.brandPrimary }]} /> },
  { name: 'Button with a gradient', show: () => <Button title="Claim" style={style} backgroundColors={[]} /> },
  { name: 'Button with an icon', show: () => <Button title="Stars" icon={star} iconLeft style={style} backgroundColors={[]} /> },
  { name: 'Button, disabled', show: () => <Button title="Later" disabled style={style} backgroundColors={[]} /> },
]
