import { lazy, Suspense, useEffect, useState } from 'react'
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
import { useLearnersCountry } from './useLearnersCountry'
import { useLoginWatch } from './useLoginWatch'

/** Visitors do not see it, so it comes with the login. */
const loadSubjectHome = () => import('./subjectHome')
const DefaultContent = lazy(async () => ({ default: (await loadSubjectHome()).DefaultContent }))

/** The first screen, which stays below all others. */
export const HomePage = () => {
  useLoginWatch()
  useLearnersCountry()
  const [isSwitching, setIsSwitching] = useState(false)
  const isLoggedIn = useIsLoggedIn()
  const current = appIdModel.use((state) => state.appId)
  const appId = isLoggedIn ? current : AppId.AdultEnglish
  const isAdultStyle = appId === AppId.AdultEnglish

  useEffect(() => {
    if (isLoggedIn) loadSubjectHome()
  }, [isLoggedIn])

  return (
    <BasePage
      hideNavBar
      showContent
      showSpin={isSwitching}
      isAdultStyle={isAdultStyle}
      renderBackgroundImage={() => <PageBackgroundImage resizeMode="cover" {...getHomeBackground(appId)} />}
    >
      <Suspense>{isAdultStyle ? <AdultEnglishHome /> : <DefaultContent />}</Suspense>
      {isLoggedIn && <AppList />}
      <EnterClassReminder />
      <AgreementAndPolicyController />
      <ChildCheck onLoading={setIsSwitching} />
    </BasePage>
  )
}
