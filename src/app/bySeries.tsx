import type { CourseSeriesId } from '@/core/constants/courses'
import { type Load, onDemand } from './onDemand'

/** One route for all subjects: the series of the call decides which screen it shows. */
export const bySeries = (fallback: Load, others: Partial<Record<CourseSeriesId, Load>>): Load => {
  const FallbackPage = onDemand(fallback)
  const pages = Object.fromEntries(Object.entries(others).map(([seriesId, load]) => [seriesId, onDemand(load)]))
  const SeriesPage = (props: { seriesId?: CourseSeriesId }) => {
    const Page = pages[String(props.seriesId)] ?? FallbackPage
    return <Page {...props} />
  }
  return async () => ({ default: SeriesPage })
}
