import { useState } from 'react'
import type { Exhibit } from '@/workbench/exhibits'
import { Text } from '../text'
import { size, theme } from '../theme'
import { ProgressBar } from '.'

const width = size(320)
const height = size(8)

const Draggable = () => {
  const [progress, setProgress] = useState(0.3)
  const move = (step: number) => setProgress((last) => Math.min(1, Math.max(0, last + step)))
  return (
    <>
      <ProgressBar
        {...{ width, height, progress }}
        buffer={0.8}
        label="Volume"
        draggable
        dragColor={theme.fill_base}
        dragBorderColor={theme.brandPrimary}
        progressColor={theme.brandPrimary}
        onDragMove={move}
        onDragRelease={move}
        onBarClick={setProgress}
      />
      <Text>{progress.toFixed(2)}</Text>
    </>
  )
}

export const exhibits: Exhibit[] = [
  ...[0, 0.01, 0.4, 1].map((progress) => ({
    name: `ProgressBar at ${progress}`,
    show: () => <ProgressBar {...{ width, height, progress }} progressColor={theme.brandOrange} />,
  })),
  {
    name: 'ProgressBar, square until it is full',
    show: () => <ProgressBar {...{ width, height }} progress={0.6} progressColor={theme.brandGreen} showRightRadius={false} />,
  },
  { name: 'ProgressBar to drag', show: Draggable },
]
