import type { Exhibit } from '@/workbench/exhibits'
import { Button } from '../button'
import { screenScale } from '../theme'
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
        style={{ width: 240 * screenScale, height: 60 * screenScale }}
        backgroundColors={[]}
        onPress={spinThenTick}
      />
    ),
  },
]
