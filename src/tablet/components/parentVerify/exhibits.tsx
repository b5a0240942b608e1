/*
 * Opens the parent question from a button and lists the outcomes below it in order, 'passed' or
 * 'closed'. They are added up instead of replaced, so a callback that came twice for one question
 * would show.
 */
import { useState } from 'react'
import type { Exhibit } from '@/workbench/exhibits'
import { Button } from '../button'
import { Text } from '../text'
import { size } from '../theme'
import { ParentVerify } from '.'

const Gate = () => {
  const [outcomes, setOutcomes] = useState<string[]>([])
  const ask = () => ParentVerify.show((passed) => setOutcomes((last) => [...last, passed ? 'passed' : 'closed']))
  return (
    <>
      <Button
        title="Exchange"
        style={{ width: size(220), height: size(60), borderRadius: size(30) }}
        backgroundColors={[]}
        onPress={ask}
      />
      <Text testID="outcomes">{outcomes.join(', ')}</Text>
    </>
  )
}

export const exhibits: Exhibit[] = [{ name: 'ParentVerify', show: Gate }]
