import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useIsLoggedIn } from '@/core/account/useLogin'
import { appIdModel } from '@/core/models/appIdModel'
import { userModel } from '@/core/models/userModel'
import { countryIsCn } from '@/i18n'
import { size } from '../../components/theme'
import { ActivityTab, DevPianoClassroomButton, LuDaoActivityButton } from '../activities'
import { AppointmentArea } from '../appointmentArea'
import { HomeHeader } from '../HomeHeader'
import { TaskCard } from '../taskCard'
import type { Position } from '../userStatus'
import { BottomTips } from './BottomTips'
import { HomeDataLoader } from './HomeDataLoader'
import { HomeTabBar } from './HomeTabBar'
import { getTabItems } from './tabs'

/**
 * The home of a subject: who is learning, what is to do, what comes next, and the way to everything else. It comes first
 * when somebody is signed in; the build finds it by the name of this file (scripts/sharedCode.mjs).
 */
export const DefaultContent = () => {
  const [coinPosition, setCoinPosition] = useState<Position>()
  const isLoggedIn = useIsLoggedIn()
  const appId = appIdModel.use((state) => state.appId)
  // The country comes with the profile.
  userModel.use((user) => user.areaCode)
  const isInChina = countryIsCn()
  return (
    <>
      <HomeHeader setPosition={setCoinPosition}>
        <ActivityTab />
        <LuDaoActivityButton />
        <HomeDataLoader />
      </HomeHeader>
      <View style={styles.cards}>
        <TaskCard coinPosition={coinPosition} />
        <AppointmentArea />
      </View>
      <HomeTabBar tabItems={getTabItems(appId, isLoggedIn)} hasBottomTips={isInChina} />
      <BottomTips visible={isInChina} />
      <DevPianoClassroomButton />
    </>
  )
}

const styles = StyleSheet.create({
  cards: {
    position: 'absolute',
    top: size(136),
    left: size(32),
    right: size(32),
    height: size(432),
    flexDirection: 'row',
    gap: size(24),
  },
})
