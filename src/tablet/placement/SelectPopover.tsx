import { useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { getPrimaryColor } from '@/core/utils'
import { useTexts } from '@/i18n'
import arrow from '@/static/placement/choices_arrow.svg'
import arrowAdult from '@/static/placement/choices_arrow_adult.svg'
import { Button } from '../components/button'
import { showOverlay } from '../components/overlay'
import { Picture } from '../components/picture'
import { ownLayer, usePopover } from '../components/popIn'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import type { Option, Textbook } from './options'

type SelectOptions = {
  popoverData: (Option | Textbook)[]
  selectedValue?: number
  onPopoverPress(id: number): void
  /** The panel's upper edge on the screen. */
  marginTop: number
  isAdultStyle?: boolean
}

const Choices = ({
  popoverData,
  onPopoverPress,
  marginTop,
  isAdultStyle = false,
  onHide,
  ...props
}: SelectOptions & { onHide(): void }) => {
  const t = useTexts()
  const [selected, setSelected] = useState(props.selectedValue)
  const { ref, shown, close } = usePopover(onHide, { duration: 200 })

  const choose = (id: number) => {
    if (!close()) return
    setSelected(id)
    onPopoverPress(id)
  }
  const opacity = shown.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0, 1] })
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [size(-50), 0] })
  const look = isAdultStyle ? adult : kid
  return (
    <View ref={ref} style={styles.layer} role="dialog" aria-modal>
      <Touchable style={styles.backdrop} activeOpacity={1} accessibilityLabel={t('spoken:close')} onPress={close} />
      <Animated.View style={[styles.panel, look.panel, ownLayer, { marginTop, opacity, transform: [{ translateY }] }]}>
        <Picture source={isAdultStyle ? arrowAdult : arrow} style={[styles.arrow, look.arrow]} />
        {popoverData.map((choice) => {
          const isSelected = choice.id === selected
          return (
            <Button
              key={choice.id}
              title={'level' in choice ? t('survey:level', { level: choice.level }) : t(choice.name)}
              titleStyle={[styles.title, look.title, isSelected && styles.chosenTitle]}
              style={[
                look.choice,
                isSelected ? { borderWidth: 0, backgroundColor: getPrimaryColor(!isAdultStyle) } : styles.choice,
              ]}
              onPress={() => choose(choice.id)}
            />
          )
        })}
      </Animated.View>
    </View>
  )
}

/** A few choices that open below the row they belong to. */
export const SelectPopover = {
  show: (options: SelectOptions) => {
    const popover = showOverlay(<Choices {...options} onHide={() => popover.destroy()} />)
    return popover
  },
}

const kid = StyleSheet.create({
  panel: { width: size(548), minHeight: size(205), paddingHorizontal: size(32), gap: size(32), borderRadius: size(30) },
  arrow: { top: size(-13), right: size(78), width: size(40), height: size(14) },
  choice: { width: size(140), height: size(60), borderRadius: size(30) },
  title: { fontSize: theme.font_size_xl },
})
const adult = StyleSheet.create({
  panel: { width: size(410), minHeight: size(188), paddingHorizontal: size(20), gap: size(20), borderRadius: size(16) },
  arrow: { top: size(-6), right: size(27), width: size(20), height: size(7) },
  choice: { width: size(110), height: size(50), borderRadius: size(12) },
  title: { fontSize: theme.font_size_md },
})
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 100, alignItems: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.15)' },
  panel: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    paddingVertical: size(24),
    backgroundColor: theme.fill_base,
  },
  arrow: { position: 'absolute' },
  choice: { borderWidth: size(2), borderColor: theme.border_color },
  title: { color: '#696D76' },
  chosenTitle: { color: theme.text_color_inverse },
})
