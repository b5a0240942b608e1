/*
 * A button that plays the whole run: the spinner at once, and after two seconds the tick, which
 * replaces it and then removes itself.
 */
import type { Exhibit } from '@/workbench/exhibits'
import { Button } from '../button'
import { size } from '../theme'
import { CoverCircleSpin } from '.'

const spinThenTick = () => {
  CoverCircleSpin.show()
  setTimeout(CoverCircleSpin.showTick, 2000)
}

export const exhibits: Exhibit[] = [
  {
    name: 'CoverCircleSpin',
    show: () => (
      <Button
        title="Clear the cache"
        style={{ width: size(240), height: size(60) }}
        backgroundColors={[]}
        onPress={spinThenTick}
      />
    ),
  },
]
