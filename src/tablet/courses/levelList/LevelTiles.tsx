import { StyleSheet, View } from 'react-native'
import type { Course } from '@/core/models/courseModel'
import { CardView } from '../../components/cardView'
import { Text } from '../../components/text'
import { GothamFont, screenScale, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { getLevelColors, getTileName } from './LevelCard'

type LevelTilesProps = {
  levels: Course[]
  activeIndex: number
  onChangeIndex(index: number): void
  /** An arrow marks the learner's own level. */
  isOwnLevel(course: Course): boolean
}

/** All levels in a row, to go straight to one. */
export const LevelTiles = ({ levels, activeIndex, onChangeIndex, isOwnLevel }: LevelTilesProps) => (
  <View style={styles.row} role="tablist">
    {levels.map((course, index) => {
      const isActive = index === activeIndex
      const name = getTileName(course)
      const tile = (
        <View style={[styles.tile, { backgroundColor: getLevelColors(course.id)[1] }]}>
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
            <CardView border={4 * screenScale} shadowRadius={6 * screenScale} shadowOpacity={0.1} style={styles.frame}>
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
    height: 98 * screenScale,
  },
  // A finger needs more room than a tile has.
  place: { height: 62 * screenScale, justifyContent: 'center', paddingHorizontal: 2 * screenScale },
  activePlace: { marginHorizontal: 8 * screenScale, transform: [{ scale: 1.2 }] },
  frame: { borderRadius: 4 * screenScale, padding: 1.5 * screenScale, backgroundColor: theme.fill_base },
  resting: { opacity: 0.4 },
  tile: {
    width: 40 * screenScale,
    height: 30 * screenScale,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2 * screenScale,
  },
  name: { ...GothamFont.bold, color: theme.text_color_inverse, fontSize: theme.font_size_md },
  longName: { fontSize: 10 * screenScale },
  arrow: {
    position: 'absolute',
    bottom: 2 * screenScale,
    alignSelf: 'center',
    borderWidth: 6 * screenScale,
    borderTopWidth: 0,
    borderColor: 'transparent',
    borderBottomColor: theme.brandOrange,
  },
})
