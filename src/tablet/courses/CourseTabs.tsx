import type { ComponentType, ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { SlideIn } from '../components/slideIn'
import { TabBar, type TabBarItemFragmentProps, type TabBarItemPressProps } from '../components/tabBar'
import { size } from '../components/theme'

type CourseTabsProps<T extends TabBarItemPressProps> = {
  tabs: T[]
  activeIndex: number
  onChangeIndex(index: number): void
  tabWidth: number
  /** The sheet behind the chosen tab. */
  SliderComponent: ComponentType
  renderTab(tab: TabBarItemFragmentProps<T>): ReactNode
  /** When the tabs rise from behind the book, in milliseconds. */
  delay?: number
}

/** With more tabs than these the strip scrolls. */
const room = 6
const widest = size(684)

/** The tabs over a course's book. One alone needs none. */
export const CourseTabs = <T extends TabBarItemPressProps>({ tabs, delay = 900, renderTab, ...bar }: CourseTabsProps<T>) => (
  <SlideIn y={size(60)} duration={180} delay={delay} style={styles.strip}>
    {tabs.length > 1 && (
      <TabBar
        {...bar}
        tabs={tabs}
        renderTabBarItem={renderTab}
        duration={0}
        maxShowTabItemNumber={room}
        style={[styles.bar, { width: Math.min(widest, bar.tabWidth * tabs.length) }]}
      />
    )}
  </SlideIn>
)

const styles = StyleSheet.create({
  // Rounding must not leave a line between a tab and its page.
  strip: { top: size(0.5), height: size(60), alignItems: 'center' },
  bar: {
    borderTopLeftRadius: size(16),
    borderTopRightRadius: size(16),
    backgroundColor: 'rgba(0, 0, 0, 0.15)',
  },
})
