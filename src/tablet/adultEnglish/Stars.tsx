import { range } from 'es-toolkit'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import lit from '@/static/adult-course/star_lit.svg'
import unlit from '@/static/adult-course/star_unlit.svg'
import { Picture } from '../components/picture'
import { size } from '../components/theme'
import { Touchable } from '../components/touchable'

type StarsProps = {
  /** How many shine; half a star does not. */
  number?: number
  total?: number
  starSize?: number
  /** Beside each star. */
  gap?: number
  isYellow?: boolean
  style?: StyleProp<ViewStyle>
  /** Makes them a choice; hears the number that was chosen. */
  onChoose?(number: number): void
}

export const Stars = ({
  number = 0,
  total = 5,
  starSize = size(16),
  gap = size(3),
  isYellow = false,
  style,
  onChoose,
}: StarsProps) => {
  const count = Math.min(Math.floor(number), total)
  const look = { width: starSize, height: starSize, marginHorizontal: gap }
  const draw = (place: number) => (
    <Picture source={place <= count ? lit : unlit} style={[look, isYellow && place <= count && styles.yellow]} />
  )
  const places = range(1, total + 1)
  if (onChoose) {
    return (
      <View style={[styles.row, style]} role="radiogroup">
        {places.map((place) => (
          <Touchable
            key={place}
            givesWay
            accessibilityRole="radio"
            accessibilityLabel={`${place}/${total}`}
            aria-checked={place === count}
            onPress={() => onChoose(place)}
          >
            {draw(place)}
          </Touchable>
        ))}
      </View>
    )
  }
  return (
    <View style={[styles.row, style]} accessibilityRole="image" accessibilityLabel={`${count}/${total}`}>
      {places.map((place) => (
        <View key={place}>{draw(place)}</View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, yellow: { tintColor: '#FEC926' } })
