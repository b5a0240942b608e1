/*
 * Keeps the choice in state so that the selector reacts to presses; it starts at 0, with neither
 * chosen.
 */
import { useState } from 'react'
import type { Exhibit } from '@/workbench/exhibits'
import { GenderSelect } from '.'

const Choice = (look: { isAdultStyle: boolean }) => {
  const [gender, setGender] = useState(0)
  return <GenderSelect {...look} value={gender} onChange={setGender} />
}

export const exhibits: Exhibit[] = [{ name: 'GenderSelect', show: Choice }]
