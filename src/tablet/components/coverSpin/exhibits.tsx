/*
 * A button that covers the app with the spinner and hides it two seconds later, since `CoverSpin`
 * does not end by itself.
 */
import type { Exhibit } from '@/workbench/exhibits'
import { Button } from '../button'
import { size } from '../theme'
import { CoverSpin } from '.'

const showForAWhile = () => {
  CoverSpin.show()
  setTimeout(CoverSpin.hide, 2000)
}

export const exhibits: Exhibit[] = [
  {
    name: 'CoverSpin',
    show: () => (
      <Button
        title="Wait 2 seconds"
        style={{ width: size(240), height: size(60) }}
        backgroundColors={[]}
        onPress={showForAWhile}
      />
    ),
  },
]
