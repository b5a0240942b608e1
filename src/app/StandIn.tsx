import { appIdModel } from '@/core/models/appIdModel'
import { BasePage, type BasePageProps } from '@/tablet/components/page'
import { theme } from '@/tablet/components/theme'

/** Takes the place of a screen that is still on its way, or can't be drawn. Whoever is there can ask again, or go back. */
export const StandIn = (page: BasePageProps) => {
  const isAdultStyle = !appIdModel.use().isMultiSubjectUser
  const color = isAdultStyle ? theme.fill_base : theme.page_color
  return <BasePage isAdultStyle={isAdultStyle} backgroundProps={{ color }} spinType="system" {...page} />
}
