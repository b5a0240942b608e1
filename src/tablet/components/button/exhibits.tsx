import star from '@/static/icons/star.svg'
import type { Exhibit } from '@/workbench/exhibits'
import { size, theme } from '../theme'
import { Button } from '.'

const style = { width: size(260), height: size(60), borderRadius: size(30) }

export const exhibits: Exhibit[] = [
  { name: 'Button', show: () => <Button title="Start" style={[style, { backgroundColor: theme.brandPrimary }]} /> },
  { name: 'Button with a gradient', show: () => <Button title="Claim" style={style} backgroundColors={[]} /> },
  { name: 'Button with an icon', show: () => <Button title="Stars" icon={star} iconLeft style={style} backgroundColors={[]} /> },
  { name: 'Button, disabled', show: () => <Button title="Later" disabled style={style} backgroundColors={[]} /> },
]
