import { useEffect, useState } from 'react'
import { useIsLoggedIn } from '@/core/account/useLogin'
import { AppId } from '@/core/constants/subjects'
import { appIdModel } from '@/core/models/appIdModel'
import { userModel } from '@/core/models/userModel'
import { AgreementAndPolicyController } from '../agreement'
import { EnterClassReminder } from '../classroom'
import { PageBackgroundImage } from '../components/background'
import { BasePage, Spin } from '../components/page'
import { AdultEnglishHome } from './adultHome'
import { AppList } from './appList'
import { getHomeBackground } from './backgrounds'
import { ChildCheck } from './ChildCheck'
import { loadSubjectHome } from './loadSubjectHome'
import { useLearnersCountry } from './useLearnersCountry'
import { useLoginWatch } from './useLoginWatch'

const useDefaultContent = (isLoggedIn: boolean) => {
  const [subjectHome, setSubjectHome] = useState<typeof import('./subjectHome/DefaultContent')>()
  useEffect(() => {
    if (isLoggedIn) loadSubjectHome().then(setSubjectHome)
  }, [isLoggedIn])
  return subjectHome?.DefaultContent
}

/** The first screen, which stays below all others. */
export const HomePage = () => {
  useLoginWatch()
  useLearnersCountry()
  const [isAskingForChild, setIsAskingForChild] = useState(false)
  const [isSwitching, setIsSwitching] = useState(false)
  // The home of the child who comes next has spinners of its own.
  const hasLearner = userModel.use((user) => !!user.id)
  const isLoggedIn = useIsLoggedIn()
  const DefaultContent = useDefaultContent(isLoggedIn)
  const current = appIdModel.use((state) => state.appId)
  const appId = isLoggedIn ? current : AppId.AdultEnglish
  const isAdultStyle = appId === AppId.AdultEnglish

  return (
    <BasePage
      hideNavBar
      showContent
      showSpin={isSwitching && hasLearner}
      isAdultStyle={isAdultStyle}
      renderBackgroundImage={() => <PageBackgroundImage resizeMode="cover" {...getHomeBackground(appId)} />}
    >
      {isAdultStyle && <AdultEnglishHome />}
      {!isAdultStyle && (DefaultContent ? <DefaultContent /> : <Spin animating />)}
      {isLoggedIn && <AppList isCovered={isAskingForChild} />}
      <EnterClassReminder />
      <AgreementAndPolicyController />
      <ChildCheck isAsking={isAskingForChild} onAsk={setIsAskingForChild} onLoading={setIsSwitching} />
    </BasePage>
  )
}
