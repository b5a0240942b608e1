import { Guard } from '@/tablet/components/guard'
import type { Screen } from './onDemand'
import { StandIn } from './StandIn'

/** A screen that can't be drawn offers to try again, and lets the learner go back. */
export const guarded = (Page: Screen): Screen => {
  const Guarded = (props: object) => (
    <Guard instead={(retry) => <StandIn showNetError onRetryFetchData={retry} />}>
      <Page {...props} />
    </Guard>
  )
  return Guarded
}
