import { useState } from 'react'
import { useIsLoggedIn } from '@/core/account/useIsLoggedIn'
import { AppId } from '@/core/constants/subjects'
import { appIdModel } from '@/core/models/appIdModel'
import { EnterClassReminder } from '../classroom'
import { PageBackgroundImage } from '../components/background'
import { BasePage } from '../components/page'
import { AdultEnglishHome } from './adultHome'
import { AgreementAndPolicyController } from './agreement'
import { AppList } from './appList'
import { getHomeBackground } from './backgrounds'
import { ChildCheck } from './ChildCheck'
import { DefaultContent } from './subjectHome'
import { useLearnersCountry } from './useLearnersCountry'
import { useLoginWatch } from './useLoginWatch'

/** The first screen, which stays below all others. */
export const HomePage = () => {
  useLoginWatch()
  useLearnersCountry()
  const [isSwitching, setIsSwitching] = useState(false)
  const isLoggedIn = useIsLoggedIn()
  const current = appIdModel.use((state) => state.appId)
  const appId = isLoggedIn ? current : AppId.AdultEnglish
  const isAdultStyle = appId === AppId.AdultEnglish

  return (
    <BasePage
      hideNavBar
      showContent
      showSpin={isSwitching}
      isAdultStyle={isAdultStyle}
      renderBackgroundImage={() => <PageBackgroundImage resizeMode="cover" {...getHomeBackground(appId)} />}
    >
      {isAdultStyle ? <AdultEnglishHome /> : <DefaultContent />}
      {isLoggedIn && <AppList />}
      <EnterClassReminder />
      <AgreementAndPolicyController />
      <ChildCheck onLoading={setIsSwitching} />
    </BasePage>
  )
}
