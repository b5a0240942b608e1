/*
 * Shows the nickname field in a box size(420) wide, with and without random names. `Field` keeps
 * the name in its own state, since the input shows the `value` it is given.
 */
import { useState } from 'react'
import { View } from 'react-native'
import type { Exhibit } from '@/workbench/exhibits'
import { size } from '../theme'
import { NicknameInput } from '.'

const Field = (look: { isAdultStyle: boolean; randomEnable?: boolean }) => {
  const [name, setName] = useState('')
  return (
    <View style={{ width: size(420) }}>
      <NicknameInput {...look} gender={2} value={name} onChange={setName} />
    </View>
  )
}

export const exhibits: Exhibit[] = [
  { name: 'NicknameInput', show: Field },
  { name: 'NicknameInput without random names', show: (look) => <Field {...look} randomEnable={false} /> },
]
