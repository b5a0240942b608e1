/*
 * Turns what a tab view says of its pages into a row of tabs with a mark for the active one. It
 * keeps no state: a press calls goToPage, and the bar changes when it is handed another activeTab.
 * The row is left to TabBar, which gets a component for the mark and a function that draws a tab.
 */
import { type ReactNode, useCallback } from 'react'
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { TabBar } from '../tabBar'
import { size } from '../theme'
import { type TabInfo, TabItem } from './TabItem'

/** What a tab view tells its bar. */
export type TabViewBarProps = {
  /** `animated` holds over the tab view's own setting. */
  goToPage(page: number, animated?: boolean): void
  /**
   * Only the two overlay kinds matter here: they take the bar out of the layout and lay it over
   * the pages. Otherwise the place comes from the order in which the tab view draws bar and pages.
   */
  tabBarPosition: 'top' | 'bottom' | 'overlayTop' | 'overlayBottom'
  tabs: TabInfo[]
  activeTab: number
  /**
   * Decides how many tabs are shown at once, and limits the mark's default width.
   */
  containerWidth: number
  tabWidth?: number
  tabStyle?: StyleProp<ViewStyle>
  /** What marks the active tab. */
  activeStyleType?: 'underline' | 'block' | 'none'
  /** Of the underline, and of the block. Without it they are as wide as the tab. */
  underLineWidth?: number
  underlineStyle?: StyleProp<ViewStyle>
  activeBlockStyle?: StyleProp<ViewStyle>
  /**
   * Tints the icon of the active tab, too.
   */
  activeTextColor?: ColorValue
  inactiveTextColor?: ColorValue
  textStyle?: StyleProp<TextStyle>
  activeTextStyle?: StyleProp<TextStyle>
  backgroundColor?: ColorValue
  style?: StyleProp<ViewStyle>
  /** Are drawn last, inside the bar. */
  tabBarChildren?: ReactNode
}

type DefaultTabBarProps = TabViewBarProps & {
  /** With which the mark springs to another tab; 0 lets it slide. */
  tension?: number
}

/**
 * A setting that comes as undefined takes its default, so the tab view can pass on what it was not
 * given. The default mark is no wider than an equal share of the bar: with 4 tabs of 100 in 320 it
 * is 80. It is counted from tabs, containerWidth and tabWidth, which must therefore stand before
 * it.
 */
export const DefaultTabBar = ({
  goToPage,
  tabBarPosition,
  tabs,
  activeTab,
  containerWidth,
  tabWidth = size(100),
  tabStyle,
  activeStyleType = 'underline',
  underLineWidth = Math.min(tabWidth, containerWidth / tabs.length),
  underlineStyle,
  activeBlockStyle,
  activeTextColor = 'navy',
  inactiveTextColor = 'black',
  textStyle,
  activeTextStyle,
  backgroundColor,
  style,
  tabBarChildren,
  tension = 80,
}: DefaultTabBarProps) => {
  // To React a new function is another component, and the mark would be taken down and built
  // again. It is kept while its settings are the same; a style object made anew for each drawing
  // undoes that.
  const Mark = useCallback(
    () => (
      <View style={[styles.place, { width: tabWidth }]}>
        {activeStyleType === 'block' && <View style={[styles.block, { width: underLineWidth }, activeBlockStyle]} />}
        {activeStyleType === 'underline' && <View style={[styles.underline, { width: underLineWidth }, underlineStyle]} />}
      </View>
    ),
    [activeStyleType, tabWidth, underLineWidth, underlineStyle, activeBlockStyle],
  )
  // With tabs of 100 in a bar of 299.6, the added 1 makes room for 3 tabs instead of 2. A press
  // passes on the index alone, so the tab view's own setting decides whether the pages glide.
  return (
    <View
      style={[
        styles.bar,
        tabBarPosition === 'overlayTop' && [styles.overlay, { top: 0 }],
        tabBarPosition === 'overlayBottom' && [styles.overlay, { bottom: 0 }],
        { backgroundColor },
        style,
      ]}
    >
      <TabBar
        tabs={tabs.map((tabInfo, index) => ({ index, tabInfo }))}
        activeIndex={activeTab}
        onChangeIndex={(index) => goToPage(index)}
        tabWidth={tabWidth}
        // Rounding must not cost a tab its place.
        maxShowTabItemNumber={Math.max(1, Math.floor((containerWidth + 1) / tabWidth))}
        SliderComponent={Mark}
        tension={tension}
        style={styles.tabs}
        renderTabBarItem={({ index, tabInfo }) => (
          <TabItem
            tabInfo={tabInfo}
            isActive={index === activeTab}
            color={index === activeTab ? activeTextColor : inactiveTextColor}
            textStyle={textStyle}
            activeTextStyle={activeTextStyle}
            style={tabStyle}
          />
        )}
      />
      {tabBarChildren}
    </View>
  )
}

/**
 * The bar's border is transparent until a caller gives it a colour. The automatic margin pushes
 * the underline to the bottom of a place that otherwise centres its content.
 */
const styles = StyleSheet.create({
  bar: {
    flexShrink: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    height: size(30),
    borderBottomWidth: size(1),
    borderBottomColor: 'transparent',
  },
  overlay: { position: 'absolute', left: 0, right: 0 },
  tabs: { height: '100%' },
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  block: { height: '100%' },
  underline: { height: size(4), marginTop: 'auto', backgroundColor: 'navy' },
})
