import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { IntroducedUnit } from '@/core/models/courseIntroModel'
import { formatField, useTexts } from '@/i18n'
import tuki from '@/static/course/unit_note.svg'
import { Picture } from '../../components/picture'
import { TabBar, type TabBarItemFragmentProps } from '../../components/tabBar'
import { Text } from '../../components/text'
import { GothamFont, screenScale, theme } from '../../components/theme'
import { LessonTable } from './LessonTable'

const UnitTab = ({ index, activeIndex }: TabBarItemFragmentProps) => (
  <View style={styles.tab}>
    <Text style={[styles.tabTitle, index === activeIndex && styles.activeTitle]}>{`Unit ${index + 1}`}</Text>
  </View>
)
const Slider = () => <View style={styles.slider} />

const UnitDescription = ({ unit }: { unit: IntroducedUnit }) => {
  useTexts()
  const text = unit[formatField('description', false)]
  return (
    <View style={styles.description}>
      <View style={styles.heading}>
        <View style={styles.mark} />
        <Text bold style={styles.name}>
          {unit.name}
        </Text>
      </View>
      {!!text && (
        <View style={styles.note}>
          <Picture source={tuki} style={styles.tuki} />
          <Text style={styles.noteText}>{text}</Text>
        </View>
      )}
    </View>
  )
}

/** The units of a course. One alone needs no introduction. */
export const CourseIntroUnits = ({ units }: { units: IntroducedUnit[] }) => {
  const [activeIndex, setActiveIndex] = useState(0)
  const unit = units[activeIndex]
  if (!unit) return null
  return (
    <>
      {units.length > 1 && (
        <>
          <TabBar
            tabs={units.map((_, index) => ({ index }))}
            activeIndex={activeIndex}
            onChangeIndex={setActiveIndex}
            tabWidth={142 * screenScale}
            SliderComponent={Slider}
            renderTabBarItem={(tab) => <UnitTab {...tab} />}
            style={styles.tabs}
          />
          <UnitDescription unit={unit} />
        </>
      )}
      <LessonTable lessons={unit.lessons} />
    </>
  )
}

const pill = { height: 54 * screenScale, borderRadius: 27 * screenScale }
const styles = StyleSheet.create({
  tabs: { ...pill, marginTop: 40 * screenScale, backgroundColor: '#F8F9FA' },
  slider: { ...pill, width: 142 * screenScale, backgroundColor: theme.brandPrimary },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  tabTitle: { ...GothamFont.bold, color: theme.text_color_weak, fontSize: theme.font_size_xl },
  activeTitle: { color: theme.text_color_inverse },
  description: { width: 857 * screenScale, marginTop: 36 * screenScale },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10 * screenScale },
  mark: { width: 6 * screenScale, height: 22 * screenScale, borderRadius: 3 * screenScale, backgroundColor: '#FF8EB4' },
  name: { color: theme.text_color_medium, fontSize: 22 * screenScale },
  note: {
    marginTop: 36 * screenScale,
    paddingVertical: 18 * screenScale,
    paddingLeft: 24 * screenScale,
    paddingRight: 110 * screenScale,
    borderRadius: 10 * screenScale,
    backgroundColor: '#F8F9FA',
  },
  noteText: { color: theme.text_color_normal, fontSize: theme.font_size_lg, lineHeight: 28 * screenScale },
  tuki: {
    position: 'absolute',
    top: -46 * screenScale,
    right: 16 * screenScale,
    width: 80 * screenScale,
    height: 72 * screenScale,
  },
})
