import { useIsHere } from '@/platform/useIsHere'
import { Guard } from '@/tablet/components/guard'
import type { Screen } from './onDemand'
import { restartWhenOutdated } from './restartWhenOutdated'
import { StandIn } from './StandIn'

/** A screen that can't be drawn offers to try again, and lets the learner go back. */
export const guarded = (Page: Screen): Screen => {
  const Guarded = (props: object) => {
    const isHere = useIsHere()
    return (
      <Guard instead={(retry) => <StandIn showNetError onRetryFetchData={() => restartWhenOutdated(isHere, retry)} />}>
        <Page {...props} />
      </Guard>
    )
  }
  return Guarded
}
