/*
 * Draws the tabs of a lesson and slides them into view from below. The parent owns the active
 * index and learns of presses through onChangeIndex. The number of types picks one of two sets of
 * measures, from which TabBar takes the pitch and the tabs and slider take the width.
 */
import { StyleSheet, View } from 'react-native'
import type { ReachCourseContentType } from '@/core/constants/courses'
import { SlideIn } from '../../components/slideIn'
import { TabBar } from '../../components/tabBar'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { contentTitles } from '../contentTypes'

/** With all six of them the tabs move together. */
const wide = { pitch: size(174), width: size(166) }
/**
 * Both pitches are 8 more than their widths, which leaves the gap between tabs. Six tabs at the
 * wide pitch would need 1044, more than the lesson panel's 1016; at this pitch they need 870, as
 * much as five wide ones.
 */
const narrow = { pitch: size(145), width: size(137) }

const createSlider = (width: number) => () => <View style={[styles.tab, styles.slider, { width }]} />
/**
 * Made once, outside the component: a slider created during rendering would be a new component
 * type each time, and React would remount it.
 */
const sliders = { wide: createSlider(wide.width), narrow: createSlider(narrow.width) }

type ReachLessonTabBarProps = { types: ReachCourseContentType[]; activeIndex: number; onChangeIndex(index: number): void }

export const ReachLessonTabBar = ({ types, activeIndex, onChangeIndex }: ReachLessonTabBarProps) => {
  const isFull = types.length === 6
  const { pitch, width } = isFull ? narrow : wide
  // The strip clips at size(58) and the slide distance is size(60), so a bar moved down by it is
  // wholly out of sight.
  return (
    <View style={styles.strip}>
      <SlideIn y={size(60)} duration={180} delay={400}>
        <TabBar
          tabs={types.map((type, index) => ({ index, title: contentTitles[type] }))}
          activeIndex={activeIndex}
          onChangeIndex={onChangeIndex}
          tabWidth={pitch}
          duration={0}
          SliderComponent={isFull ? sliders.narrow : sliders.wide}
          style={styles.bar}
          renderTabBarItem={({ index, title }) => {
            // In the styles below smallTitle comes last and overrides the larger active size, so
            // with six tabs the active title differs by colour alone.
            const isActive = index === activeIndex
            return (
              <View style={[styles.tab, { width }, !isActive && styles.quiet]}>
                <Text style={[styles.title, isActive && styles.activeTitle, isFull && styles.smallTitle]}>{title}</Text>
              </View>
            )
          }}
        />
      </SlideIn>
    </View>
  )
}

const styles = StyleSheet.create({
  strip: { height: size(58), overflow: 'hidden' },
  bar: { height: size(58) },
  tab: {
    height: size(58),
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: size(16),
    borderTopRightRadius: size(16),
  },
  slider: { backgroundColor: '#FFD701' },
  quiet: { backgroundColor: 'rgba(0, 0, 0, 0.15)' },
  title: { ...GothamFont.bold, color: theme.text_color_inverse, fontSize: size(19), letterSpacing: size(-0.6) },
  activeTitle: { color: '#000000', fontSize: size(21) },
  smallTitle: { fontSize: theme.font_size_md },
})
