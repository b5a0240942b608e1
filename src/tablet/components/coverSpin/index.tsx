import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { type OverlayHandle, showOverlay } from '../overlay'
import { Spin } from '../page/Spin'
import { useLayer } from '../popIn'

type SpinProps = ComponentProps<typeof Spin>

/** It takes the keyboard and the back key too: the button that was pressed must not be pressed again. */
const Cover = (props: SpinProps) => (
  <View ref={useLayer(() => {})} style={styles.cover}>
    <Spin {...props} />
  </View>
)

let sibling: OverlayHandle | undefined

/** A spinner over the whole app, for requests during which nothing may be touched. Whoever shows it hides it. */
export const CoverSpin = {
  show: (props?: Partial<SpinProps>) => {
    CoverSpin.hide()
    sibling = showOverlay(<Cover type="system" animating {...props} />, { isOfApp: true })
  },
  hide: () => {
    sibling?.destroy()
    sibling = undefined
  },
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 5 } })
