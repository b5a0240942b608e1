import { range } from 'es-toolkit'
import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Picture, type PictureSource } from '.'

type TilesProps = {
  source: PictureSource
  /** How wide a tile is, and how high where it is no square. */
  side: number
  height?: number
  style?: StyleProp<ViewStyle>
}

/** A picture without an edge, repeated over the whole place. */
export const Tiles = ({ source, side, height = side, style }: TilesProps) => {
  const [place, setPlace] = useState({ width: 0, height: 0 })
  const amount = Math.ceil(place.width / side) * Math.ceil(place.height / height)
  return (
    <View
      style={[styles.place, style]}
      onLayout={({ nativeEvent: { layout } }) => setPlace({ width: layout.width, height: layout.height })}
    >
      <View style={[styles.tiles, { width: Math.ceil(place.width / side) * side }]}>
        {range(amount).map((tile) => (
          <Picture key={tile} source={source} resizeMode="stretch" style={{ width: side, height }} />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
})
