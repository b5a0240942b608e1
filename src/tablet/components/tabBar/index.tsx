import { type ComponentType, type ReactNode, useEffect, useRef } from 'react'
import { Animated, ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { isCn, isKo } from '@/i18n'
import sliderPicture from '@/static/tabs/slider.svg'
import sliderPictureEn from '@/static/tabs/slider_en.svg'
import { Picture } from '../picture'
import { size } from '../theme'
import { Touchable } from '../touchable'
import { getFirstTab } from './window'

/** A tab as its owner describes it, with whatever else the owner wants to draw. */
export type TabBarItemPressProps = { index: number }
/** What the owner draws a tab from. */
export type TabBarItemFragmentProps<T extends TabBarItemPressProps = TabBarItemPressProps> = T & {
  activeIndex: number
  isLast: boolean
}
export type TabBarProps<T extends TabBarItemPressProps = TabBarItemPressProps> = {
  tabs: T[]
  activeIndex: number
  onChangeIndex(index: number): void
  renderTabBarItem(tab: TabBarItemFragmentProps<T>): ReactNode
  tabWidth: number
  /** What slides under the chosen tab. */
  SliderComponent?: ComponentType
  /** How long it slides; 0 moves it at once. */
  duration?: number
  /** It springs there with this tension, instead of sliding. */
  tension?: number
  /** With more tabs than these the bar scrolls by itself. */
  maxShowTabItemNumber?: number
  opacityActive?: number
  style?: StyleProp<ViewStyle>
}

const DefaultSlider = () => {
  const isShort = isCn() || isKo()
  return (
    <Picture
      source={isShort ? sliderPicture : sliderPictureEn}
      resizeMode="stretch"
      style={[styles.slider, { width: size(isShort ? 184 : 194) }]}
    />
  )
}

export const TabBar = <T extends TabBarItemPressProps>({
  tabs,
  activeIndex,
  onChangeIndex,
  renderTabBarItem,
  tabWidth,
  SliderComponent,
  duration = 200,
  tension = 0,
  maxShowTabItemNumber = 6,
  opacityActive,
  style,
}: TabBarProps<T>) => {
  const scroll = useRef<ScrollView>(null)
  const lastIndex = useRef(activeIndex)
  // The picture of the last tab ends with the bar.
  const isLast = activeIndex === tabs.length - 1
  const inset = !SliderComponent && isLast && (isCn() || isKo()) ? size(4) : 0
  const place = tabWidth * activeIndex - inset
  const slider = useRef(new Animated.Value(place)).current

  useEffect(() => {
    const way = { toValue: place, useNativeDriver: true }
    if (tension) Animated.spring(slider, { ...way, tension }).start()
    else if (duration) Animated.timing(slider, { ...way, duration }).start()
    else slider.setValue(place)
  }, [slider, place, duration, tension])

  // A tab that is ticked off is no other one.
  const lastCount = useRef(tabs.length)
  useEffect(() => {
    if (lastCount.current !== tabs.length) scroll.current?.scrollTo({ x: 0, animated: false })
    lastCount.current = tabs.length
  }, [tabs.length])
  useEffect(() => {
    const first = getFirstTab(lastIndex.current, activeIndex, tabs.length, maxShowTabItemNumber)
    if (first !== undefined) scroll.current?.scrollTo({ x: first * tabWidth })
    lastIndex.current = activeIndex
  }, [activeIndex, tabs.length, maxShowTabItemNumber, tabWidth])

  return (
    <ScrollView
      ref={scroll}
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      style={[styles.bar, { width: tabWidth * Math.min(tabs.length, maxShowTabItemNumber) }, style]}
      role="tablist"
    >
      <Animated.View style={[styles.track, { transform: [{ translateX: slider }] }]}>
        {SliderComponent ? <SliderComponent /> : <DefaultSlider />}
      </Animated.View>
      {tabs.map((tab) => (
        <Touchable
          key={tab.index}
          style={{ width: tabWidth }}
          activeOpacity={opacityActive}
          onPress={() => tab.index !== activeIndex && onChangeIndex(tab.index)}
          accessibilityRole="tab"
          aria-selected={tab.index === activeIndex}
        >
          {renderTabBarItem({ ...tab, activeIndex, isLast: tab.index === tabs.length - 1 })}
        </Touchable>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  bar: { height: size(60), flexGrow: 0, overflow: 'hidden' },
  track: { position: 'absolute', left: 0, top: 0, bottom: 0, pointerEvents: 'none' },
  slider: { height: size(60), marginLeft: size(-20) },
})
