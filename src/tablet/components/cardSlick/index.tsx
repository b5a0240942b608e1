/*
 * Lays cards out in a horizontal row that moves card by card, with a row of dots below. The scroll
 * position lives in one animated value, `offset`, which is handed to the scroller and from which
 * each card derives its scale. Moves that the scroller reports go through `follow`, which turns a
 * position into an index, stores it as `current` and passes it to the owner. `current` then
 * decides which carousel is active and which dot is lit. The surrounding page gets `error`,
 * `loading` and `ready` to choose what appears.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { BasePage } from '../page'
import { SnapScroll, type SnapScrollHandle } from '../snapScroll'
import { Text } from '../text'
import { HYZhengYuanFont, screenWidth, size, theme } from '../theme'
import { Touchable } from '../touchable'
import { CardImage, CardImageCarousel, type CardPicture } from './CardImageCarousel'

export type CardSlickItem = {
  id: number | string
  /** A picture, or several that take turns. One of these may itself be a stack of pictures. */
  image: CardPicture | (CardPicture | CardPicture[])[]
  title?: string
  subtitle?: string
  /** Stands at the right of the texts. */
  extraElement?: ReactNode
  /**
   * Gets the id of the pressed card. Without it the card has no press handler at all.
   */
  onClickEvent?(id: CardSlickItem['id']): void
}

type CardSlickProps = {
  list: CardSlickItem[]
  loading?: boolean
  error?: boolean
  /**
   * Once this is true, `loading` no longer brings up the spinner, so a reload leaves the cards in
   * view.
   */
  ready?: boolean
  onRetryFetchData?(): void
  /** The card to turn to. */
  initIndex?: number
  /**
   * The index is not compared with the one before, so the same number may come several times in a
   * row.
   */
  onActiveIndexChange?(index: number): void
  /** The picture that the middle card turns to; 0 asks for none. */
  updateImageIndex?: number
  showPageIndex?: boolean
}

// Whole pixels, since a browser rounds where it scrolls to.
const cardWidth = Math.round(size(460))
const cardHeight = Math.round(size(442))
/**
 * Half of it pads each side of a card, which makes a place exactly one `step` wide.
 */
const gap = Math.round(size(90))
const step = cardWidth + gap
/**
 * Centres the first and the last place in the window. If sizes were taken as they are in a window
 * 1112 wide, a step would be 460 + 90 = 550 and each side (1112 - 550) / 2 = 281.
 */
const sideSpace = Math.round((screenWidth - step) / 2)
/**
 * The middle card grows by 13%: at a height of 442 that is about 29 above and below, which fits
 * into the row's vertical padding of 32. A larger growth needs more padding there.
 */
const growth = 0.13

/** Large cards in a row. The one in the middle of the window is the current one, and larger. */
export const CardSlick = ({
  list,
  loading = false,
  error = false,
  ready = false,
  onRetryFetchData,
  initIndex,
  onActiveIndexChange,
  updateImageIndex,
  showPageIndex = true,
}: CardSlickProps) => {
  const [current, setCurrent] = useState(0)
  const cards = useRef<SnapScrollHandle>(null)
  const offset = useRef(new Animated.Value(0)).current
  useEffect(() => {
    // Compared with undefined, because 0 is a card that can be asked for.
    if (initIndex === undefined) return
    // If no scroller is mounted when the timer fires, as with an empty list, the call does
    // nothing.
    const timer = setTimeout(() => cards.current?.goTo(initIndex), 200)
    // A newer `initIndex`, or leaving the screen, cancels a turn that is still waiting.
    return () => clearTimeout(timer)
  }, [initIndex])

  const follow = (x: number) => {
    // A card that is short of its place by a pixel has arrived.
    const index = Math.floor((x + 1) / step)
    // With a step of 550, x = 548 still gives 0 and x = 549 gives 1. Going forward, the index
    // changes on arrival; going back, it changes as soon as the card has left its place by more
    // than a pixel.
    setCurrent(index)
    onActiveIndexChange?.(index)
  }
  const toScale = (index: number) => {
    // A lone card has no neighbours to stand out from.
    if (list.length === 1) return 1
    // A card is largest when the offset equals its own place and is back at 1 a full step to
    // either side. Halfway between two cards both have a scale of 1.065.
    const inputRange = [(index - 1) * step, index * step, (index + 1) * step]
    return offset.interpolate({ inputRange, outputRange: [1, 1 + growth, 1] })
  }
  return (
    <BasePage
      isChildComponent
      hideNavBar
      showNetError={error}
      onRetryFetchData={onRetryFetchData}
      showContent={ready}
      showSpin={loading && !ready}
      contentContainerStyle={styles.content}
    >
      {list.length > 0 && (
        <SnapScroll
          ref={cards}
          horizontal
          step={step}
          count={list.length}
          offset={offset}
          onMove={follow}
          pinchGestureEnabled={false}
          style={styles.cards}
          contentContainerStyle={styles.row}
        >
          {list.map(({ id, image, title, subtitle, extraElement, onClickEvent }, index) => (
            <Animated.View key={id} style={[styles.place, { transform: [{ scale: toScale(index) }] }]}>
              <Touchable style={styles.card} activeOpacity={1} onPress={onClickEvent && (() => onClickEvent(id))}>
                <View style={styles.picture}>
                  {Array.isArray(image) ? (
                    <CardImageCarousel
                      images={image}
                      active={index === current}
                      updateImageIndex={updateImageIndex}
                      style={StyleSheet.absoluteFill}
                    />
                  ) : (
                    <CardImage source={image} />
                  )}
                </View>
                <View style={styles.texts}>
                  <View style={styles.lines}>
                    <Text numberOfLines={1} style={[styles.title, HYZhengYuanFont.bold]}>
                      {title}
                    </Text>
                    <Text numberOfLines={1} style={[styles.subtitle, HYZhengYuanFont.normal]}>
                      {subtitle}
                    </Text>
                  </View>
                  {extraElement}
                </View>
              </Touchable>
            </Animated.View>
          ))}
        </SnapScroll>
      )}
      {list.length > 0 && showPageIndex && (
        <View style={styles.dots}>
          {list.map(({ id }, index) => (
            <View key={id} style={[styles.dot, index === current && styles.currentDot]} />
          ))}
        </View>
      )}
    </BasePage>
  )
}

/**
 * `cards` must not grow, so that the row takes only the height it needs and is centred together
 * with the dots.
 */
const styles = StyleSheet.create({
  content: { justifyContent: 'center' },
  cards: { flexGrow: 0 },
  // Room for the card that is enlarged.
  row: { paddingHorizontal: sideSpace, paddingVertical: size(32) },
  place: { width: step, paddingHorizontal: gap / 2 },
  card: {
    height: cardHeight,
    overflow: 'hidden',
    ...theme.panel,
  },
  picture: { height: '74%', overflow: 'hidden' },
  texts: {
    height: size(102),
    paddingHorizontal: size(24),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  lines: { flexShrink: 1 },
  title: { color: theme.text_color_strong, fontSize: size(25) },
  subtitle: { marginTop: size(4), color: '#676C75', fontSize: theme.font_size_md },
  dots: {
    height: size(80),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(12),
  },
  dot: {
    width: size(12),
    height: size(12),
    borderRadius: size(6),
    backgroundColor: 'rgba(255, 255, 255, 0.3)',
  },
  currentDot: { backgroundColor: theme.fill_base },
})
