/*
 * Draws a row with the current choice that unfolds a list of all of them. One animated `progress`
 * from 0 to 1 drives height, opacity, arrow and backdrop, while `state` says whether the list is
 * mounted and what a press means. Presses on the row or outside go through `turn`, picks through
 * `pick`, and the owner's `toggle` through an effect; all three end in `move`. The choice itself
 * belongs to the owner, who gets it by `onChange` and hands it back as `activeId`.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Animated, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { pressOnce } from '@/core/utils/taps'
import { type TextKey, useTexts } from '@/i18n'
import arrowPicture from '@/static/icons/dropdown_arrow.svg'
import solidArrowPicture from '@/static/icons/dropdown_arrow_solid.svg'
import { Picture, type PictureSource } from '../picture'
import { Text } from '../text'
import { GothamFont, size, theme } from '../theme'
import { Outside, Touchable } from '../touchable'

/**
 * Ids are compared strictly, so 1 and '1' are different options. They also serve as keys and must
 * be unique within a list.
 */
export type DropdownOption = {
  id: number | string
  title: string
  /** A picture, or the address of one. */
  icon?: PictureSource | string
  /** Picking it is only reported. */
  disabled?: boolean
}

type DropdownSelectProps<Option extends DropdownOption> = {
  list: Option[]
  /**
   * An id that is not in the list, or none, makes the first option show as the current one, though
   * none is marked as checked in the list.
   */
  activeId?: Option['id']
  /**
   * `disabled` is true for a locked option and left out for a real pick, so an owner must look at
   * it before storing the id.
   */
  onChange?(id: Option['id'], disabled?: boolean): void
  /** The choice counts while the list still closes. */
  isPickedAtOnce?: boolean
  activeColor?: string
  /** The titles are text keys. */
  translate?: boolean
  /** The interface's own font instead of the Latin one. */
  autoFont?: boolean
  /** Dims what lies below while the list is open. */
  showBackdrop?: boolean
  /**
   * For this, `baseViewOpacity` and `animateDuration`, 0 means the default: 0.3, 0.2 and 200 ms.
   */
  backdropOpacity?: number
  baseViewOpacity?: number
  /**
   * Falls back to `rowHeight`, which must therefore stand before it where the props are taken
   * apart.
   */
  dropdownOptionHeight?: number
  /** The height of the row that always shows, and of the others where they have none of their own. */
  rowHeight?: number
  iconSize?: number
  radius?: number
  animateDuration?: number
  /** For an owner that closes the list: it does so by turning this off. */
  toggle?: boolean
  /**
   * Called when a press on the row or outside turns the list. Closing by a pick or by `toggle`
   * does not call it.
   */
  onToggle?(isOpen: boolean): void
  optionTextStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

/** A choice in the corner of a page. It lies over its parent, at the upper right unless `style` moves it. */
export const DropdownSelect = <Option extends DropdownOption>({
  list,
  activeId,
  onChange,
  isPickedAtOnce = false,
  activeColor = theme.brandPrimary,
  translate = false,
  autoFont = false,
  showBackdrop = false,
  backdropOpacity,
  baseViewOpacity,
  rowHeight = size(50),
  dropdownOptionHeight = rowHeight,
  iconSize = size(32),
  radius = size(16),
  animateDuration,
  toggle,
  onToggle,
  optionTextStyle,
  style,
}: DropdownSelectProps<Option>) => {
  const t = useTexts()
  // `closing` keeps the list mounted while it folds up; `closed` takes it away.
  const [state, setState] = useState<'closed' | 'open' | 'closing'>('closed')
  // A ref, because it must hold for the very next press, before a render has taken place.
  const isPicking = useRef(false)
  const progress = useRef(new Animated.Value(0)).current
  const follow = (inputRange: number[], outputRange: number[] | string[]) => progress.interpolate({ inputRange, outputRange })

  // Moves the list to open or closed, then runs `then`. A new move on the same value interrupts
  // the one under way, which ends with `finished` false and so runs neither its `then` nor its
  // unmounting.
  const move = (toValue: 0 | 1, then?: () => void) => {
    setState(toValue ? 'open' : 'closing')
    // Height and margin are animated too, which the native driver cannot do.
    Animated.timing(progress, { toValue, duration: animateDuration || 200, useNativeDriver: false }).start(({ finished }) => {
      if (!finished) return
      setTimeout(() => {
        // The list may have been opened again within the 50 ms, so it is unmounted only if it is
        // still closing.
        if (!toValue) setState((last) => (last === 'closing' ? 'closed' : last))
        then?.()
      }, 50)
    })
  }
  const turn = () => {
    if (isPicking.current) return
    // A list that is still closing counts as not open, so a press then opens it again from where
    // it stands.
    const isOpening = state !== 'open'
    move(isOpening ? 1 : 0)
    onToggle?.(isOpening)
  }
  const pick = ({ id, disabled }: Option) => {
    if (isPicking.current) return
    // Leaves before the flag is set, so the list stays open and takes further presses.
    if (disabled) return onChange?.(id, true)
    // Blocks more picks and turns until the list has closed. By default `onChange` follows about
    // 250 ms after the press, 200 for the movement and 50 for the pause, unless `isPickedAtOnce`
    // sends it ahead. The flag is cleared in the `then` of the move, so an interrupted move would
    // leave it set.
    isPicking.current = true
    if (isPickedAtOnce) onChange?.(id)
    move(0, () => {
      isPicking.current = false
      if (!isPickedAtOnce) onChange?.(id)
    })
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the owner's change closes it
  useEffect(() => {
    // Checking `state` spares a list that is already closing. A second move would interrupt the
    // first and lose the pick waiting in its `then`.
    if (toggle === false && state === 'open') move(0)
  }, [toggle])

  // Draws the content of both the current row and the options; `end` is where the row puts its
  // arrow. An icon given as a string is taken as an address.
  const drawOption = ({ icon, title }: Option, color: string, end?: ReactNode) => (
    <>
      {!!icon && (
        <Picture source={typeof icon === 'string' ? { uri: icon } : icon} style={{ width: iconSize, height: iconSize }} />
      )}
      <Text bold numberOfLines={1} style={[styles.title, !autoFont && GothamFont.bold, { color }, optionTextStyle]}>
        {translate ? t(title as TextKey) : title}
      </Text>
      {end}
    </>
  )
  const current = list.find(({ id }) => id === activeId) ?? list[0]
  // An empty list draws nothing. This return must stay below the hooks, which have to run on every
  // render.
  if (!current) return null
  const arrow = list.length > 1 && (
    <Animated.View style={{ transform: [{ rotate: follow([0, 1], ['0deg', '180deg']) }] }}>
      <Picture source={showBackdrop ? arrowPicture : solidArrowPicture} style={styles.arrow} />
    </Animated.View>
  )
  // The layer behind the control is there even without a backdrop, at opacity 0, to catch presses
  // outside. The list has its full height at 0.9 and starts to appear at 0.8: four options of 50
  // are 100 high at 0.45, still unseen, and 200 from 0.9 on.
  return (
    <>
      {state !== 'closed' && (
        <Animated.View style={[styles.backdrop, { opacity: showBackdrop ? follow([0, 1], [0, backdropOpacity || 0.3]) : 0 }]}>
          <Outside onPress={() => state === 'open' && turn()} />
        </Animated.View>
      )}
      <View style={[styles.control, style]}>
        <View style={[styles.ground, { borderRadius: radius, opacity: baseViewOpacity || 0.2 }]} />
        <Touchable
          style={[styles.current, { height: rowHeight }]}
          disabled={list.length === 1}
          onPress={() => pressOnce(turn)}
          aria-expanded={state === 'open'}
        >
          {drawOption(current, theme.text_color_inverse, arrow)}
        </Touchable>
        {state !== 'closed' && (
          <Animated.View
            role="radiogroup"
            style={[
              styles.list,
              {
                height: follow([0, 0.9, 1], [0, dropdownOptionHeight * list.length, dropdownOptionHeight * list.length]),
                opacity: follow([0, 0.8, 1], [0, 0, 1]),
                marginBottom: follow([0, 0.5, 1], [0, 0.5, size(16)]),
              },
            ]}
          >
            {list.map((option) => (
              <Touchable
                key={option.id}
                style={[styles.option, { height: dropdownOptionHeight }]}
                onPress={() => pick(option)}
                accessibilityRole="radio"
                aria-checked={option.id === activeId}
              >
                {drawOption(option, option.id === activeId ? activeColor : theme.text_color_inverse)}
              </Touchable>
            ))}
          </Animated.View>
        )}
      </View>
    </>
  )
}

const row = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(6) } as const
/**
 * The control lies one step above the backdrop, so presses on the row and the options reach them
 * and not the layer that closes the list. `overflow: 'hidden'` clips the options while the height
 * is still growing.
 */
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, zIndex: 19, backgroundColor: '#000000' },
  control: {
    position: 'absolute',
    zIndex: 20,
    top: size(28),
    right: size(32),
    width: size(132),
  },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: '#000000' },
  current: { ...row, paddingHorizontal: size(12) },
  list: { overflow: 'hidden' },
  option: { ...row, paddingHorizontal: size(12) },
  title: { flexShrink: 1, fontSize: size(22) },
  arrow: { width: size(16), height: size(16) },
})
