import { StyleSheet, View } from 'react-native'
import { Button } from '../components/button'
import { SlideIn } from '../components/slideIn'
import { size, theme } from '../components/theme'

type BottomActionBarProps = { title: string; isAtEnd?: boolean; onPress(): void }

/** What a page is for, always at hand at its lower edge. */
export const BottomActionBar = ({ title, isAtEnd = false, onPress }: BottomActionBarProps) => (
  <SlideIn y={size(100)} duration={200} delay={100} style={styles.place}>
    <View style={[styles.bar, isAtEnd && styles.atEnd]}>
      <Button large="adult" title={title} titleStyle={styles.title} style={styles.button} onPress={onPress} />
    </View>
  </SlideIn>
)

export const barHeight = size(84)
const styles = StyleSheet.create({
  place: { position: 'absolute', zIndex: 5, left: 0, right: 0, bottom: 0 },
  bar: {
    height: barHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: size(40),
    backgroundColor: theme.fill_base,
    boxShadow: `0 ${size(-5)}px ${size(18)}px rgba(0, 0, 0, 0.05)`,
  },
  atEnd: { justifyContent: 'flex-end' },
  button: { width: size(355), height: size(48) },
  title: { fontSize: theme.font_size_lg },
})
