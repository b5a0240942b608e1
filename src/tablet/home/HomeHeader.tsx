/*
 * Sets the learner's status at the left end of a row and the buttons that the page passes as
 * children at the right end, and hands `setPosition` on to `UserStatus` unchanged.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { size } from '../components/theme'
import { type Position, UserStatus } from './userStatus'

type HomeHeaderProps = { isAdultStyle?: boolean; setPosition?(position: Position): void; children: ReactNode }

/** Who is learning, and what the home offers beside it. */
export const HomeHeader = ({ isAdultStyle = false, setPosition, children }: HomeHeaderProps) => (
  <View style={[styles.header, isAdultStyle && styles.adult]}>
    <UserStatus isAdultStyle={isAdultStyle} setPosition={setPosition} />
    <View style={styles.buttons}>{children}</View>
  </View>
)

/**
 * `adult` comes later in the style list and overrides two values of `header`: 32 instead of 34
 * above, 40 instead of 32 at the sides. The height of 56 is the same for both.
 */
const styles = StyleSheet.create({
  header: {
    height: size(56),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: size(34),
    paddingHorizontal: size(32),
  },
  adult: { marginTop: size(32), paddingHorizontal: size(40) },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: size(20) },
})
