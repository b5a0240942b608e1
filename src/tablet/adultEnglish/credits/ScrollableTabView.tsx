import { Children, type ReactNode, useCallback, useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { TabBar } from '../../components/tabBar'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'

/** Pages below their tabs. A page is built when it is first shown, and stays as it was left. */
export const ScrollableTabView = ({ labels, children }: { labels: string[]; children: ReactNode }) => {
  const [width, setWidth] = useState(0)
  const [current, setCurrent] = useState(0)
  const [built, setBuilt] = useState([current])
  const pager = useRef<ScrollView>(null)
  const isFirst = useRef(true)
  useEffect(() => {
    if (!width) return
    pager.current?.scrollTo({ x: current * width, animated: !isFirst.current })
    isFirst.current = false
  }, [current, width])
  const tabWidth = width / labels.length
  const Slider = useCallback(
    () => (
      <View style={[styles.slider, { width: tabWidth }]}>
        <View style={styles.underline} />
      </View>
    ),
    [tabWidth],
  )
  const change = (index: number) => {
    setBuilt((last) => [...last, index])
    setCurrent(index)
  }
  return (
    <View style={styles.view} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && (
        <>
          <TabBar
            tabs={labels.map((label, index) => ({ index, label }))}
            activeIndex={current}
            onChangeIndex={change}
            tabWidth={tabWidth}
            SliderComponent={Slider}
            style={styles.bar}
            renderTabBarItem={({ label, index, activeIndex }) => (
              <Text bold style={[styles.label, index === activeIndex && styles.activeLabel]}>
                {label}
              </Text>
            )}
          />
          <ScrollView
            ref={pager}
            horizontal
            scrollEnabled={false}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.pages}
          >
            {Children.toArray(children).map((page, index) => (
              // Pages out of sight take no part in what the keyboard reaches.
              <View key={index} style={{ width }} aria-hidden={index !== current} {...{ inert: index !== current }}>
                {built.includes(index) && page}
              </View>
            ))}
          </ScrollView>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  // Each page scrolls by itself.
  pages: { height: '100%' },
  bar: { height: size(46), flexShrink: 0, borderBottomWidth: size(1), borderBottomColor: theme.line_color },
  slider: { height: size(46), alignItems: 'center', justifyContent: 'flex-end' },
  underline: { width: size(30), height: size(3), borderRadius: size(2), backgroundColor: theme.adultPrimary },
  label: { color: theme.text_color_strong, fontSize: theme.font_size_lg, lineHeight: size(44), textAlign: 'center' },
  activeLabel: { color: theme.adultPrimary },
})
