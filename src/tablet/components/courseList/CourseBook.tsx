/*
 * Draws the backdrop for a course from absolutely placed layers in a box of fixed size: a
 * translucent cover, a piece of a disc as its binding, and the page on top.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture, type PictureSource } from '../picture'
import { size, theme } from '../theme'

/** The room for tabs over the page. */
export const bookTop = size(60)

type CourseBookProps = {
  /** Lies in the lower right corner of the page, behind the lessons. */
  decoration?: PictureSource | null
  /**
   * Rendered after the layers and in the box, not in the page. They therefore lie above the
   * decoration, are not cut off by the page, and have to keep clear of `bookTop` themselves.
   */
  children?: ReactNode
}

/** The open book in which a course stands. */
export const CourseBook = ({ decoration, children }: CourseBookProps) => (
  <View style={styles.box}>
    <View style={styles.cover} />
    <View style={styles.binding}>
      <View style={styles.disc} />
    </View>
    <View style={styles.page}>{!!decoration && <Picture source={decoration} style={styles.decoration} />}</View>
    {children}
  </View>
)

/**
 * The cover ends at 60 + 700 = 760 and the binding fills the last 30 of 790. They only touch; an
 * overlap would show as a brighter patch.
 */
const translucent = 'rgba(255, 255, 255, 0.28)'
/**
 * The cover shows 18 wide around the page: 18 + 1016 + 18 = 1052 across, and 700 - 682 = 18 below.
 * The disc is 72 high but stands at the bottom of a 30 high window, so only its lowest part is
 * seen.
 */
const styles = StyleSheet.create({
  box: { width: size(1052), height: size(790), overflow: 'hidden' },
  cover: {
    position: 'absolute',
    top: bookTop,
    width: '100%',
    height: size(700),
    borderRadius: size(50),
    backgroundColor: translucent,
  },
  binding: {
    position: 'absolute',
    bottom: 0,
    height: size(30),
    alignSelf: 'center',
    justifyContent: 'flex-end',
    overflow: 'hidden',
  },
  disc: {
    width: size(72),
    height: size(72),
    borderRadius: size(36),
    backgroundColor: translucent,
  },
  page: {
    position: 'absolute',
    top: bookTop,
    left: size(18),
    width: size(1016),
    height: size(682),
    overflow: 'hidden',
    ...theme.panel,
  },
  decoration: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: size(490),
    height: size(308),
  },
})
