import {
  Children,
  cloneElement,
  type ReactElement,
  type ReactNode,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react'
import { Animated, type ScrollViewProps, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { type ScrollEvent, SnapScroll, type SnapScrollHandle } from '../snapScroll'
import { DefaultTabBar, type TabViewBarProps } from './DefaultTabBar'
import type { TabInfo } from './TabItem'
import { TabPane, TabScene } from './TabPane'
import { useCurrentPage } from './useCurrentPage'

export { DefaultTabBar, TabPane }

type ScrollableTabViewProps = Pick<
  TabViewBarProps,
  'tabWidth' | 'tabStyle' | 'activeStyleType' | 'activeBlockStyle' | 'tabBarChildren'
> & {
  /** A `TabPane` for each page. */
  children: ReactNode
  /** The page to begin with; shown again whenever it changes. */
  initialPage?: number
  tabBarPosition?: TabViewBarProps['tabBarPosition']
  /** Pages change only by their tabs. */
  locked?: boolean
  scrollWithoutAnimation?: boolean
  /** So many pages on each side of the current one are built, and drawn anew with the tab view. */
  prerenderingSiblingsNumber?: number
  /** Is told the first page, too, as both of them. */
  onChangeTab?(from: number, to: number): void
  onScroll?(event: ScrollEvent): void
  /** For the scroll view of the pages; they hold over its own settings. */
  contentProps?: Omit<ScrollViewProps, 'horizontal' | 'onScroll'>
  style?: StyleProp<ViewStyle>
  /** Of the text in place of a page that is not built yet. */
  loadTextStyle?: StyleProp<TextStyle>
  /** A bar in place of `DefaultTabBar`. What the element does not say itself, it is given. */
  renderTabBar?(bar: TabViewBarProps): ReactElement<Partial<TabViewBarProps>>
  tabBarBackgroundColor?: TabViewBarProps['backgroundColor']
  tabBarActiveTextColor?: TabViewBarProps['activeTextColor']
  tabBarInactiveTextColor?: TabViewBarProps['inactiveTextColor']
  tabBarTextStyle?: TabViewBarProps['textStyle']
  tabBarActiveTextStyle?: TabViewBarProps['activeTextStyle']
  tabBarUnderlineStyle?: TabViewBarProps['underlineStyle']
  tabBarUnderLineWidth?: TabViewBarProps['underLineWidth']
  tabBarStyle?: TabViewBarProps['style']
}

/** Pages side by side, with a tab for each. They change by a swipe, too. */
export const ScrollableTabView = ({
  children,
  initialPage = 0,
  tabBarPosition = 'top',
  locked = false,
  scrollWithoutAnimation = false,
  prerenderingSiblingsNumber = 0,
  onChangeTab,
  onScroll,
  contentProps,
  style,
  loadTextStyle,
  renderTabBar,
  tabBarBackgroundColor,
  tabBarActiveTextColor,
  tabBarInactiveTextColor,
  tabBarTextStyle,
  tabBarActiveTextStyle,
  tabBarUnderlineStyle,
  tabBarUnderLineWidth,
  tabBarStyle,
  ...barSettings
}: ScrollableTabViewProps) => {
  const pages = Children.toArray(children) as ReactElement<TabInfo>[]
  const [current, change] = useCurrentPage(pages, initialPage, onChangeTab)

  const pager = useRef<SnapScrollHandle>(null)
  const [offset] = useState(() => new Animated.Value(0))
  const goToPage = (page: number, animated = !scrollWithoutAnimation) => {
    change(page)
    pager.current?.choose(page, animated)
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another first page is shown
  useEffect(() => {
    if (pages.length) goToPage(Math.min(initialPage, pages.length - 1))
  }, [initialPage])

  const [width, setWidth] = useState(0)
  const keys = pages.map(({ key }) => key).join()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page stays when the room or the tabs change
  useLayoutEffect(() => pager.current?.choose(current, false), [width, keys])
  // A tablet would show another page until the effect scrolls; a browser does not, and knows nothing of this.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it counts when the pages get their room
  const start = useMemo(() => ({ x: current * width, y: 0 }), [width])

  const follow = (_: number, heading: number | undefined, event: ScrollEvent) => {
    onScroll?.(event)
    // Pages that have just got other room are moved by that.
    const hasSameRoom = Math.abs(event.nativeEvent.layoutMeasurement.width - width) < 1
    if (heading !== undefined && hasSameRoom) change(heading)
  }

  const bar: TabViewBarProps = {
    ...barSettings,
    goToPage,
    tabBarPosition,
    tabs: pages.map(({ props: { tabLabel, tabIcon, tabNew } }) => ({ tabLabel, tabIcon, tabNew })),
    activeTab: current,
    containerWidth: width,
    backgroundColor: tabBarBackgroundColor,
    activeTextColor: tabBarActiveTextColor,
    inactiveTextColor: tabBarInactiveTextColor,
    textStyle: tabBarTextStyle,
    activeTextStyle: tabBarActiveTextStyle,
    underlineStyle: tabBarUnderlineStyle,
    underLineWidth: tabBarUnderLineWidth,
    style: tabBarStyle,
  }
  const drawBar = () => {
    const own = renderTabBar?.(bar)
    return own ? cloneElement(own, { ...bar, ...own.props }) : <DefaultTabBar {...bar} />
  }
  return (
    <View style={[styles.view, style]} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && (
        <>
          {tabBarPosition === 'top' && drawBar()}
          <SnapScroll
            ref={pager}
            horizontal
            step={width}
            count={pages.length}
            offset={offset}
            onMove={follow}
            onChoose={change}
            contentOffset={start}
            scrollEnabled={!locked}
            disableIntervalMomentum
            directionalLockEnabled
            scrollsToTop={false}
            scrollEventThrottle={16}
            keyboardDismissMode="on-drag"
            contentContainerStyle={styles.pages}
            {...contentProps}
          >
            {pages.map((page, index) => (
              // Pages out of sight take no part in what the keyboard reaches.
              <View key={page.key} style={{ width }} aria-hidden={index !== current} {...{ inert: index !== current }}>
                <TabScene isInRange={Math.abs(index - current) <= prerenderingSiblingsNumber} loadTextStyle={loadTextStyle}>
                  {page}
                </TabScene>
              </View>
            ))}
          </SnapScroll>
          {tabBarPosition !== 'top' && drawBar()}
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  // Each page scrolls by itself.
  pages: { height: '100%' },
})
