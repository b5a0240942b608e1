import { chunk } from 'es-toolkit'
import { useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { CardView } from '../components/cardView'
import { useTabbedStrip } from '../components/tabbedStrip'
import { Text } from '../components/text'
import { GothamFont, size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import { useFreshCourse } from '../courses/useFreshProgress'
import { FooterView } from './FooterView'
import { TextbookClassroomItem } from './TextbookClassroomItem'
import { TextbookCover } from './TextbookCover'
import { textbookCard, textbookPitch } from './textbookCard'
import { findColumns, type LearnedItem } from './textbookItems'
import { isSongType, isVideoType, type TextbookType } from './textbookTypes'
import { useTextbookVideos } from './useTextbookVideos'

type UnitBarProps = { count: number; active: number; onChoose(index: number): void }
const UnitBar = ({ count, active, onChoose }: UnitBarProps) => (
  <View style={styles.units} role="tablist">
    {Array.from({ length: count }, (_, index) => {
      const isActive = index === active
      return (
        <Touchable
          key={index}
          style={[styles.unit, isActive && styles.activeUnit]}
          onPress={() => onChoose(index)}
          accessibilityRole="tab"
          aria-selected={isActive}
        >
          {isActive && (
            <CardView width={size(48)} height={size(36)} border={size(6)} offsetY={size(2)} style={StyleSheet.absoluteFill} />
          )}
          <View style={styles.unitGround} />
          <Text style={styles.unitName}>{`U${index + 1}`}</Text>
        </Touchable>
      )
    })}
  </View>
)

/** A film, with what can be practised after it. */
const TextbookItem = ({ item, isHidden, onPress }: { item: LearnedItem; isHidden: boolean; onPress?(): void }) => (
  <View style={[textbookCard, styles.film]}>
    {isHidden ? <View style={styles.cover} /> : <TextbookCover item={item} height={size(191)} onPress={onPress} />}
    <FooterView item={item} onPress={onPress} />
  </View>
)

type TextbookListProps = { items: LearnedItem[]; type: TextbookType; courseId?: number }

/** What a textbook holds, side by side. It opens at what was watched last. */
export const TextbookList = ({ items, type, courseId }: TextbookListProps) => {
  const isVideo = isVideoType(type)
  const { units, last } = findColumns(items, type)
  const [opening] = useState(last)
  const { active, choose, strip } = useTabbedStrip(
    units.map((column) => column * textbookPitch),
    opening * textbookPitch,
  )
  const { isWatching, watch } = useTextbookVideos(items, !isSongType(type))
  useFreshCourse(courseId)
  return (
    <View style={styles.list}>
      <UnitBar count={units.length} active={active} onChoose={choose} />
      <FlatList
        {...strip}
        data={chunk(items, isVideo ? 2 : 1)}
        keyExtractor={(_, index) => String(index)}
        getItemLayout={(_, index) => ({ length: textbookPitch, offset: textbookPitch * index, index })}
        initialScrollIndex={opening}
        style={styles.strip}
        contentContainerStyle={styles.columns}
        renderItem={({ item: column }: { item: LearnedItem[] }) => (
          <View style={styles.column}>
            {column.map((item, index) =>
              isVideo ? (
                <TextbookItem
                  key={index}
                  item={item}
                  isHidden={isWatching}
                  onPress={item.videoUri ? () => watch(item) : undefined}
                />
              ) : (
                <TextbookClassroomItem key={index} item={item} />
              ),
            )}
          </View>
        )}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1, justifyContent: 'center' },
  strip: { flexGrow: 0 },
  columns: { paddingHorizontal: size(48) },
  column: { gap: size(32) },
  film: { height: size(250) },
  cover: { height: size(191) },
  units: { flexDirection: 'row', justifyContent: 'center', marginTop: size(160), marginBottom: size(18) },
  unit: {
    width: size(48),
    height: size(36),
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: size(1),
    opacity: 0.4,
  },
  activeUnit: { marginHorizontal: size(6.5), opacity: 1, transform: [{ scale: 1.2 }] },
  unitGround: { ...StyleSheet.absoluteFill, borderRadius: size(2), backgroundColor: '#F6C850' },
  unitName: { ...GothamFont.bold, color: theme.text_color_inverse, fontSize: size(19), lineHeight: size(29) },
})
