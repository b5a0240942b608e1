/*
 * Lays out the adult home: a header with the refresh button, a banner that slides in above the
 * timetable, and the tab bar along the bottom. It holds no state and passes none on; loading is
 * started by the refresh button.
 */
import { StyleSheet, View } from 'react-native'
import adultBanner from '@/static/home/adult_banner.svg'
import { Picture } from '../../components/picture'
import { SlideIn } from '../../components/slideIn'
import { size } from '../../components/theme'
import { HomeHeader } from '../HomeHeader'
import { TimetableSection } from '../timetableSection'
import { AdultEnglishRefreshButton } from './AdultEnglishRefreshButton'
import { AdultEnglishTabBar } from './AdultEnglishTabBar'

/** The home of adult learners, and of everyone who is not logged in. */
export const AdultEnglishHome = () => (
  <>
    <HomeHeader isAdultStyle>
      <AdultEnglishRefreshButton />
    </HomeHeader>
    <View style={styles.column}>
      <SlideIn y={50} style={styles.banner}>
        <Picture source={adultBanner} resizeMode="cover" style={StyleSheet.absoluteFill} />
      </SlideIn>
      <TimetableSection />
    </View>
    <AdultEnglishTabBar />
  </>
)

/**
 * The column ends 184 above the bottom and the tab bar is 140 high, which leaves a gap of 44.
 */
const styles = StyleSheet.create({
  column: { position: 'absolute', top: size(118), bottom: size(184), left: size(40), right: size(40) },
  banner: { height: size(180), overflow: 'hidden', borderRadius: size(12) },
})
