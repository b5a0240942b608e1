import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Exhibit } from '@/workbench/exhibits'
import { Text } from '../text'
import { screenScale, screenWidth, theme } from '../theme'
import { AlienSwitchSwiper } from '.'

const Levels = () => {
  const [index, setIndex] = useState(1)
  const pages = [1, 2, 3, 4, 5].map((level) => (
    <View key={level} style={styles.card}>
      <Text bold style={styles.text}>{`Level ${level}`}</Text>
    </View>
  ))
  return (
    <View style={{ width: screenWidth, marginHorizontal: -24 * screenScale }}>
      <AlienSwitchSwiper
        pages={pages}
        slideWidth={448 * screenScale}
        slideSpace={110 * screenScale}
        index={1}
        scrollToIndex={index}
        onIndexChange={setIndex}
        contentContainerStyle={{ paddingVertical: 30 * screenScale }}
      />
      <Text testID="level" style={styles.count}>{`${index + 1} of 5`}</Text>
    </View>
  )
}

export const exhibits: Exhibit[] = [{ name: 'AlienSwitchSwiper', show: Levels }]

const styles = StyleSheet.create({
  card: {
    width: 448 * screenScale,
    height: 300 * screenScale,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 36 * screenScale,
    backgroundColor: '#FFFFFF',
  },
  text: { color: theme.text_color_strong, fontSize: theme.font_size_header },
  count: { alignSelf: 'center', color: theme.text_color_normal, fontSize: theme.font_size_md },
})
