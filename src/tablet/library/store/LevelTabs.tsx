import { StyleSheet, View } from 'react-native'
import { getShortLevelName } from '@/core/utils'
import ownLevel from '@/static/picture-book/own_level.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { BOOKSTORE_LEVEL_LIST } from './levels'

type LevelTabsProps = {
  list?: typeof BOOKSTORE_LEVEL_LIST
  currentLevel: number
  userLevel: number
  onLevelChange(level: number): void
}

export const LevelTabs = ({ list = BOOKSTORE_LEVEL_LIST, currentLevel, userLevel, onLevelChange }: LevelTabsProps) => (
  <View style={styles.row} accessibilityRole="tablist">
    {list.map(({ id, title, color }) => {
      const isChosen = id === currentLevel
      return (
        <Touchable
          key={id}
          style={[styles.frame, isChosen && styles.chosen]}
          onPress={() => onLevelChange(id)}
          accessibilityRole="tab"
          accessibilityLabel={title}
          aria-selected={isChosen}
        >
          <View style={[styles.tab, { backgroundColor: color }, !isChosen && styles.faint]}>
            <Text style={[styles.name, id < 0 && styles.word]}>{getShortLevelName(id)}</Text>
          </View>
          {id === userLevel && <Picture source={ownLevel} style={styles.own} />}
        </Touchable>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', height: size(84), gap: size(10) },
  frame: { padding: size(7), borderRadius: size(14) },
  chosen: {
    marginHorizontal: size(10),
    backgroundColor: theme.fill_base,
    boxShadow: `0 ${size(2)}px ${size(8)}px rgba(0, 0, 0, 0.12)`,
    transform: [{ scale: 1.2 }],
  },
  tab: { width: size(52), height: size(38), alignItems: 'center', justifyContent: 'center', borderRadius: size(9) },
  faint: { opacity: 0.55 },
  name: { ...GothamFont.bold, color: theme.text_color_inverse, fontSize: size(19) },
  word: { fontSize: size(12) },
  own: { position: 'absolute', bottom: size(-4), alignSelf: 'center', width: size(20), height: size(12) },
})
