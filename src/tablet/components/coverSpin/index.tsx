import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { type OverlayHandle, showOverlay } from '../overlay'
import { Spin } from '../page/Spin'
import { useLayer } from '../popIn'

type CoverProps = ComponentProps<typeof Spin> & {
  /** A dialog that opens meanwhile, such as the call to a class, waits below it. */
  isOverDialogs?: boolean
}

/** It takes the keyboard and the back key too: the button that was pressed must not be pressed again. */
const Cover = ({ isOverDialogs = false, ...spin }: CoverProps) => (
  <View ref={useLayer(() => {})} style={[styles.cover, isOverDialogs && styles.overDialogs]}>
    <Spin {...spin} />
  </View>
)

let sibling: OverlayHandle | undefined

/** A spinner over the whole app, for requests during which nothing may be touched. Whoever shows it hides it. */
export const CoverSpin = {
  show: (props?: Partial<CoverProps>) => {
    CoverSpin.hide()
    sibling = showOverlay(<Cover type="system" animating {...props} />, { isOfApp: true })
  },
  hide: () => {
    sibling?.destroy()
    sibling = undefined
  },
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 5 },
  overDialogs: { zIndex: 300 },
})
