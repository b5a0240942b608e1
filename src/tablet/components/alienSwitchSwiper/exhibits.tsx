import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Exhibit } from '@/workbench/exhibits'
import { Text } from '../text'
import { screenWidth, size, theme } from '../theme'
import { AlienSwitchSwiper } from '.'

const Levels = () => {
  const [index, setIndex] = useState(1)
  const pages = [1, 2, 3, 4, 5].map((level) => (
    <View key={level} style={styles.card}>
      <Text bold style={styles.text}>{`Level ${level}`}</Text>
    </View>
  ))
  return (
    <View style={{ width: screenWidth, marginHorizontal: size(-24) }}>
      <AlienSwitchSwiper
        pages={pages}
        slideWidth={size(448)}
        slideSpace={size(110)}
        index={1}
        scrollToIndex={index}
        onIndexChange={setIndex}
        contentContainerStyle={{ paddingVertical: size(30) }}
      />
      <Text testID="level" style={styles.count}>{`${index + 1} of 5`}</Text>
    </View>
  )
}

export const exhibits: Exhibit[] = [{ name: 'AlienSwitchSwiper', show: Levels }]

const styles = StyleSheet.create({
  card: {
    width: size(448),
    height: size(300),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(36),
    backgroundColor: '#FFFFFF',
  },
  text: { color: theme.text_color_strong, fontSize: theme.font_size_header },
  count: { alignSelf: 'center', color: theme.text_color_normal, fontSize: theme.font_size_md },
})
