import { type ComponentType, useEffect, useState } from 'react'
import { loadSharedCode } from '@/platform/sharedCode'
import { useIsHere } from '@/platform/useIsHere'
import { restartWhenOutdated } from './restartWhenOutdated'
import { StandIn } from './StandIn'

// biome-ignore lint/suspicious/noExplicitAny: each screen has properties of its own, which its route names
type Any = any
export type Screen = ComponentType<Any>
export type Load<Properties = Any> = () => Promise<{ default: ComponentType<Properties> }>

/** A screen that comes when it is opened. Where the line is too bad for it, the learner can ask again or go back. */
export const onDemand = (load: Load): Screen => {
  let Page: Screen | undefined
  const OnDemand = (props: object) => {
    const [attempt, setAttempt] = useState(1)
    const [failedAttempt, setFailedAttempt] = useState(0)
    const [, setIsThere] = useState(!!Page)
    const isHere = useIsHere()
    useEffect(() => {
      if (Page) return
      const fail = () => setFailedAttempt(attempt)
      loadSharedCode()
        .then(load)
        .then(
          (module) => {
            Page = module.default
            setIsThere(true)
          },
          () => (attempt > 1 ? restartWhenOutdated(isHere, fail) : fail()),
        )
    }, [attempt, isHere])

    if (Page) return <Page {...props} />
    const hasFailed = failedAttempt === attempt
    return <StandIn showNetError={hasFailed} onRetryFetchData={() => setAttempt(attempt + 1)} showSpin={!hasFailed} />
  }
  return OnDemand
}
