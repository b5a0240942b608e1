import { useState } from 'react'
import { useTexts } from '@/i18n'
import type { RouteParams } from '../routes'
import { ButtonList } from './ButtonList'
import { ButtonType, getSubPage } from './buttons'
import { DocumentLinks } from './DocumentLinks'
import { UserCenterFrame } from './UserCenterFrame'
import { useProfile } from './useProfile'

/** The beginner's guide, the settings, or the account: one list under its own title. */
const UserCenterSubPage = ({ pageType = ButtonType.beginnerGuide }: RouteParams['UserCenterSubPage']) => {
  const t = useTexts()
  const { isAdultStyle } = useProfile()
  const [isLoading, setIsLoading] = useState(false)
  const { title, buttons } = getSubPage(pageType, isAdultStyle)
  return (
    <UserCenterFrame title={t(title)} isAdultStyle={isAdultStyle} showSpin={isLoading}>
      <ButtonList buttonList={buttons} onLoading={setIsLoading} />
      {isAdultStyle && pageType === ButtonType.setting && <DocumentLinks isAdultStyle />}
    </UserCenterFrame>
  )
}

export default UserCenterSubPage
