import { Children, cloneElement, type ReactElement, useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { audioDownloadPlayer } from '@/core/sound/audioDownloadPlayer'
import { isCn, isKo, useTexts } from '@/i18n'
import { Picture, type PictureSource } from '../picture'
import { TabBar, type TabBarItemFragmentProps } from '../tabBar'
import { Text } from '../text'
import { size, theme } from '../theme'

type Tab = { index: number; title: string; icon?: PictureSource }

type TabViewsProps = {
  tabs: Tab[]
  /** A page for each tab, in their order. It is told the `activeIndex`. */
  children: ReactElement<{ activeIndex?: number }> | ReactElement<{ activeIndex?: number }>[]
  defaultIndex?: number
  tabBarDuration?: number
}

/** A page is first drawn when the way to it is done. */
const buildDelay = 500

const TabViewItem = ({ index, title, icon, activeIndex }: TabBarItemFragmentProps<Tab>) => (
  <View style={styles.tab}>
    {!!icon && <Picture source={icon} style={styles.icon} />}
    <Text bold numberOfLines={1} style={[styles.title, index === activeIndex && styles.chosenTitle]}>
      {title}
    </Text>
  </View>
)

/** Tabs above a page for each. A page comes with its first choice and stays as it was left. */
export const TabViews = ({ tabs, children, defaultIndex = 0, tabBarDuration }: TabViewsProps) => {
  useTexts()
  const [activeIndex, setActiveIndex] = useState(defaultIndex)
  const [built, setBuilt] = useState([defaultIndex])
  const [width, setWidth] = useState(0)
  const pager = useRef<ScrollView>(null)
  const hasMoved = activeIndex !== defaultIndex || built.length > 1
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first page stands there at once
  useEffect(() => pager.current?.scrollTo({ x: activeIndex * width, animated: hasMoved }), [activeIndex, width])

  const change = (index: number) => {
    audioDownloadPlayer.release()
    setActiveIndex(index)
    setTimeout(() => setBuilt((last) => [...last, index]), buildDelay)
  }
  const tabWidth = size(isCn() || isKo() ? 140 : 154)
  return (
    <View style={styles.box} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <View style={[styles.menu, { width: tabWidth * tabs.length }]}>
        <TabBar
          tabs={tabs}
          activeIndex={activeIndex}
          onChangeIndex={change}
          renderTabBarItem={(tab) => <TabViewItem {...tab} />}
          tabWidth={tabWidth}
          duration={tabBarDuration}
          style={styles.bar}
        />
      </View>
      {width > 0 && (
        <ScrollView ref={pager} horizontal scrollEnabled={false} showsHorizontalScrollIndicator={false} style={styles.pager}>
          {Children.toArray(children).map((page, index) => (
            // Pages out of sight take no part in what the keyboard reaches.
            <View key={index} style={{ width }} aria-hidden={index !== activeIndex} {...{ inert: index !== activeIndex }}>
              {built.includes(index) && cloneElement(page as ReactElement<{ activeIndex?: number }>, { activeIndex })}
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  )
}

const corners = { borderTopLeftRadius: size(20), borderTopRightRadius: size(20) }
const styles = StyleSheet.create({
  box: { flex: 1 },
  menu: { ...corners, overflow: 'hidden' },
  bar: { ...corners, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  // Rounding must not leave a line between the tabs and the page.
  pager: { marginTop: size(-0.2), backgroundColor: theme.fill_base },
  tab: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  icon: { width: size(32), height: size(32), marginRight: size(4) },
  title: { color: theme.text_color_inverse, fontSize: theme.font_size_xl, letterSpacing: size(-1) },
  chosenTitle: { color: theme.text_color_medium },
})
