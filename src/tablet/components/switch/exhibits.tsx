import { useState } from 'react'
import type { Exhibit } from '@/workbench/exhibits'
import { theme } from '../theme'
import { Switch } from '.'

const Example = ({ isOn }: { isOn: boolean }) => {
  const [value, setValue] = useState(isOn)
  const colors = { onTintColor: theme.brandPrimary, tintColor: theme.border_color }
  return <Switch {...colors} value={value} onValueChange={setValue} label="Eye protection" />
}

export const exhibits: Exhibit[] = [
  { name: 'Switch, on', show: () => <Example isOn /> },
  { name: 'Switch, off', show: () => <Example isOn={false} /> },
]
