import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import failed from '@/static/test-result/failed.svg'
import passed from '@/static/test-result/passed.svg'
import plate from '@/static/test-result/plate.svg'
import ribbon from '@/static/test-result/ribbon.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { screenScale, theme } from '../../components/theme'

type ResultCardProps = {
  title: string
  hasRibbon?: boolean
  /** Where it is told, Tuki looks over the card's edge, glad or sad. */
  isPassed?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A part of a test's result, with its title over the edge. */
export const ResultCard = ({ title, hasRibbon = false, isPassed, style, children }: ResultCardProps) => {
  const hasMascot = isPassed !== undefined
  return (
    <View style={[styles.card, hasMascot && styles.withMascot, style]}>
      {hasMascot && <Picture source={isPassed ? passed : failed} style={[styles.mascot, !isPassed && styles.lowMascot]} />}
      <View style={styles.box}>{children}</View>
      <View style={[styles.plate, hasMascot && styles.lowPlate]}>
        <Picture source={plate} style={StyleSheet.absoluteFill} />
        <Text bold style={styles.title}>
          {title}
        </Text>
      </View>
      {hasRibbon && <Picture source={ribbon} style={styles.ribbon} />}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { width: 924 * screenScale, paddingTop: 50 * screenScale },
  withMascot: { paddingTop: 151 * screenScale },
  mascot: {
    position: 'absolute',
    top: 0,
    right: 50 * screenScale,
    width: 242 * screenScale,
    height: 168 * screenScale,
  },
  lowMascot: { top: 6 * screenScale },
  box: {
    alignItems: 'center',
    paddingTop: 63 * screenScale,
    paddingBottom: 40 * screenScale,
    paddingHorizontal: 40 * screenScale,
    borderRadius: theme.radius_xl,
    backgroundColor: theme.fill_base,
  },
  plate: {
    position: 'absolute',
    top: 0,
    width: 372 * screenScale,
    height: 100 * screenScale,
    alignSelf: 'center',
    alignItems: 'center',
    paddingTop: 23 * screenScale,
  },
  lowPlate: { top: 102 * screenScale },
  title: { color: '#FF8150', fontSize: 28 * screenScale, lineHeight: 40 * screenScale },
  ribbon: {
    position: 'absolute',
    top: 17 * screenScale,
    left: 50 * screenScale,
    width: 62 * screenScale,
    height: 62 * screenScale,
  },
})
