/*
 * Frames a part of a test's result: a box for the children, a plate with the title across its
 * upper edge and, if wanted, a ribbon and a mascot. Whether isPassed is given decides about the
 * mascot, and with it the card switches to a second set of offsets that moves box, plate and
 * ribbon down to make room.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import failed from '@/static/test-result/failed.svg'
import passed from '@/static/test-result/passed.svg'
import plate from '@/static/test-result/plate.svg'
import ribbon from '@/static/test-result/ribbon.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'

type ResultCardProps = {
  title: string
  hasRibbon?: boolean
  /** Where it is told, Tuki looks over the card's edge, glad or sad. */
  isPassed?: boolean
  /**
   * Applied last to the outer card, so it can replace the width and the top padding.
   */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A part of a test's result, with its title over the edge. */
export const ResultCard = ({ title, hasRibbon = false, isPassed, style, children }: ResultCardProps) => {
  // False and undefined mean different things here: false shows the sad picture, undefined shows
  // none.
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
      {hasRibbon && <Picture source={ribbon} style={[styles.ribbon, hasMascot && styles.lowRibbon]} />}
    </View>
  )
}

/**
 * The plate is 100 high and the box starts at 50, so the plate's middle lies on the box's edge.
 * With a mascot the box starts at 151 and the plate at 102, which keeps that to within one unit.
 * The mascot is drawn before the box, which hides its lower end: 168 - 151 = 17 units, or 23 for
 * the sad one, set 6 lower. Change these offsets together.
 */
const styles = StyleSheet.create({
  card: { width: size(924), paddingTop: size(50) },
  withMascot: { paddingTop: size(151) },
  mascot: {
    position: 'absolute',
    top: 0,
    right: size(50),
    width: size(242),
    height: size(168),
  },
  lowMascot: { top: size(6) },
  box: {
    alignItems: 'center',
    paddingTop: size(63),
    paddingBottom: size(40),
    paddingHorizontal: size(40),
    ...theme.panel,
  },
  plate: {
    position: 'absolute',
    top: 0,
    width: size(372),
    height: size(100),
    alignSelf: 'center',
    alignItems: 'center',
    paddingTop: size(23),
  },
  lowPlate: { top: size(102) },
  title: { color: '#FF8150', fontSize: size(28), lineHeight: size(40) },
  ribbon: {
    position: 'absolute',
    top: size(17),
    left: size(50),
    width: size(62),
    height: size(62),
  },
  lowRibbon: { top: size(117) },
})
