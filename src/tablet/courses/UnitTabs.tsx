import { StyleSheet, View } from 'react-native'
import finished from '@/static/icons/finished.svg'
import numberSlider from '@/static/tabs/number_slider.svg'
import { Picture } from '../components/picture'
import type { TabBarItemFragmentProps } from '../components/tabBar'
import { Text } from '../components/text'
import { GothamFont, size, theme } from '../components/theme'
import { CourseTabs } from './CourseTabs'

type UnitTab = { index: number; isFinished: boolean }

const Slider = () => <Picture source={numberSlider} style={styles.slider} />

const NumberTab = ({ index, activeIndex, isLast, isFinished }: TabBarItemFragmentProps<UnitTab>) => {
  const title = String(index + 1)
  const isActive = index === activeIndex
  const hasDivider = !isActive && !isLast && index !== activeIndex - 1
  return (
    <View style={styles.tab}>
      <Text style={[styles.title, isActive && styles.activeTitle, isFinished && title.length > 1 && styles.besideMark]}>
        {title}
      </Text>
      {hasDivider && <View style={styles.divider} />}
      {isFinished && <Picture source={finished} style={styles.mark} />}
    </View>
  )
}

type UnitTabsProps = { tabs: UnitTab[]; activeIndex: number; onChangeIndex(index: number): void }

/** The units of a course by their numbers; those that are done are ticked. */
export const UnitTabs = (props: UnitTabsProps) => (
  <CourseTabs {...props} tabWidth={size(80)} SliderComponent={Slider} renderTab={(tab) => <NumberTab {...tab} />} />
)

const styles = StyleSheet.create({
  slider: { width: size(112), height: size(60), marginLeft: size(-16) },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  title: { ...GothamFont.bold, color: 'rgba(255, 255, 255, 0.8)', fontSize: theme.font_size_xxl },
  activeTitle: { color: theme.text_color_medium },
  besideMark: { marginRight: size(8) },
  divider: {
    position: 'absolute',
    right: 0,
    width: theme.border_width_md,
    height: size(22),
    backgroundColor: 'rgba(0, 0, 0, 0.08)',
  },
  mark: {
    position: 'absolute',
    top: size(5),
    right: size(14),
    width: size(18),
    height: size(18),
  },
})
