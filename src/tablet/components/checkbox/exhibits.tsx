/*
 * Shows a checkbox whose state is held by this example, since `Checkbox` only reports presses and
 * draws what it is given.
 */
import { useState } from 'react'
import checkOff from '@/static/icons/check_off.svg'
import checkOn from '@/static/icons/check_on.svg'
import type { Exhibit } from '@/workbench/exhibits'
import { Checkbox } from '.'

const Example = () => {
  const [check, setCheck] = useState(true)
  return (
    <Checkbox check={check} onChange={() => setCheck(!check)} icons={{ isCheck: checkOn, default: checkOff }} label="Agree" />
  )
}

export const exhibits: Exhibit[] = [{ name: 'Checkbox', show: Example }]
