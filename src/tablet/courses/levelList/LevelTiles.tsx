import { StyleSheet, View } from 'react-native'
import type { Course } from '@/core/models/courseModel'
import { CardView } from '../../components/cardView'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { getTileName, getUsualLook, type LevelLook } from './LevelCard'

type LevelTilesProps = {
  levels: Course[]
  activeIndex: number
  onChangeIndex(index: number): void
  /** An arrow marks the learner's own level. */
  isOwnLevel(course: Course): boolean
  getLook?(course: Course): LevelLook
}

/** All levels in a row, to go straight to one. */
export const LevelTiles = ({ levels, activeIndex, onChangeIndex, isOwnLevel, getLook = getUsualLook }: LevelTilesProps) => (
  <View style={styles.row} role="tablist">
    {levels.map((course, index) => {
      const isActive = index === activeIndex
      const name = getTileName(course)
      const tile = (
        <View style={[styles.tile, { backgroundColor: getLook(course).dark }]}>
          <Text numberOfLines={1} style={[styles.name, name.length > 4 && styles.longName]}>
            {name}
          </Text>
        </View>
      )
      return (
        <Touchable
          key={course.id}
          style={[styles.place, isActive && styles.activePlace]}
          onPress={() => onChangeIndex(index)}
          accessibilityRole="tab"
          aria-selected={isActive}
        >
          {isActive ? (
            <CardView border={size(4)} shadowRadius={size(6)} shadowOpacity={0.1} style={styles.frame}>
              {tile}
            </CardView>
          ) : (
            <View style={styles.resting}>{tile}</View>
          )}
          {isOwnLevel(course) && <View style={styles.arrow} testID="own-level" />}
        </Touchable>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    height: size(98),
  },
  // A finger needs more room than a tile has.
  place: { height: size(62), justifyContent: 'center', paddingHorizontal: size(2) },
  activePlace: { marginHorizontal: size(6), transform: [{ scale: 1.2 }] },
  frame: { borderRadius: size(4), padding: size(1.5), backgroundColor: theme.fill_base },
  resting: { opacity: 0.4 },
  tile: {
    width: size(40),
    height: size(30),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(2),
  },
  name: { ...GothamFont.bold, color: theme.text_color_inverse, fontSize: theme.font_size_md },
  longName: { fontSize: size(10) },
  arrow: {
    position: 'absolute',
    bottom: size(2),
    alignSelf: 'center',
    borderWidth: size(6),
    borderTopWidth: 0,
    borderColor: 'transparent',
    borderBottomColor: theme.brandOrange,
  },
})
