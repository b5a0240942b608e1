import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Exhibit } from '@/workbench/exhibits'
import { Text } from '../text'
import { size, theme } from '../theme'
import { TabBar } from '.'

const Units = ({ count }: { count: number }) => {
  const [activeIndex, setActiveIndex] = useState(0)
  return (
    <TabBar
      tabs={Array.from({ length: count }, (_, index) => ({ index }))}
      activeIndex={activeIndex}
      onChangeIndex={setActiveIndex}
      tabWidth={size(142)}
      SliderComponent={() => <View style={styles.slider} />}
      renderTabBarItem={({ index }) => (
        <View style={styles.tab}>
          <Text bold style={[styles.text, index === activeIndex && styles.chosen]}>{`Unit ${index + 1}`}</Text>
        </View>
      )}
      style={styles.bar}
    />
  )
}

export const exhibits: Exhibit[] = [
  { name: 'TabBar', show: () => <Units count={4} /> },
  { name: 'TabBar with more tabs than fit', show: () => <Units count={10} /> },
]

const styles = StyleSheet.create({
  bar: { height: size(54), borderRadius: size(27), backgroundColor: '#F8F9FA' },
  slider: {
    width: size(142),
    height: size(54),
    borderRadius: size(27),
    backgroundColor: theme.brandPrimary,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { color: theme.text_color_weak, fontSize: theme.font_size_xl },
  chosen: { color: theme.text_color_inverse },
})
