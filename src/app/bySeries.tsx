import { type ComponentType, lazy } from 'react'
import type { CourseSeriesId } from '@/core/constants/courses'

// biome-ignore lint/suspicious/noExplicitAny: each screen has properties of its own, which its route names
type Screen = ComponentType<any>
type Load = () => Promise<{ default: Screen }>

/** One route for all subjects: the series of the call decides which screen it shows. */
export const bySeries = (fallback: Load, others: Partial<Record<CourseSeriesId, Load>>): Load => {
  const FallbackPage = lazy(fallback)
  const pages = Object.fromEntries(Object.entries(others).map(([seriesId, load]) => [seriesId, lazy(load)]))
  const SeriesPage = (props: { seriesId?: CourseSeriesId }) => {
    const Page = pages[String(props.seriesId)] ?? FallbackPage
    return <Page {...props} />
  }
  return async () => ({ default: SeriesPage })
}
