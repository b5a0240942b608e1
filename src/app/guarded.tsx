import { appIdModel } from '@/core/models/appIdModel'
import { Guard } from '@/tablet/components/guard'
import { BasePage } from '@/tablet/components/page'
import { theme } from '@/tablet/components/theme'
import type { Screen } from './onDemand'

/** A screen that can't be drawn offers to try again, and lets the learner go back. */
export const guarded = (Page: Screen): Screen => {
  const Guarded = (props: object) => (
    <Guard
      instead={(retry) => {
        const isAdultStyle = !appIdModel.get().isMultiSubjectUser
        const color = isAdultStyle ? theme.fill_base : theme.page_color
        return <BasePage isAdultStyle={isAdultStyle} backgroundProps={{ color }} showNetError onRetryFetchData={retry} />
      }}
    >
      <Page {...props} />
    </Guard>
  )
  return Guarded
}
