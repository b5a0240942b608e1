import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { formatField, useTexts } from '@/i18n'
import tuki from '@/static/course/unit_note.svg'
import { Picture } from '../../components/picture'
import { TabBar, type TabBarItemFragmentProps } from '../../components/tabBar'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import type { IntroducedUnit } from './courseIntroModel'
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
            tabWidth={size(142)}
            SliderComponent={Slider}
            renderTabBarItem={(tab) => <UnitTab {...tab} />}
            style={styles.tabs}
          />
          <UnitDescription unit={unit} />
        </>
      )}
      <LessonTable lessons={unit.lessons} style={units.length > 1 && styles.table} />
    </>
  )
}

const pill = { height: size(54), borderRadius: size(27) }
const styles = StyleSheet.create({
  tabs: { ...pill, marginTop: size(40), backgroundColor: theme.fill_quiet },
  slider: { ...pill, width: size(142), backgroundColor: theme.brandPrimary },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  tabTitle: { ...GothamFont.bold, color: theme.text_color_weak, fontSize: theme.font_size_xl },
  activeTitle: { color: theme.text_color_inverse },
  table: { marginTop: size(36) },
  description: { width: size(857), marginTop: size(36) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: size(10) },
  mark: { width: size(6), height: size(22), borderRadius: size(3), backgroundColor: '#FF8EB4' },
  name: { color: theme.text_color_medium, fontSize: size(22) },
  note: {
    marginTop: size(36),
    paddingVertical: size(18),
    paddingLeft: size(24),
    paddingRight: size(110),
    borderRadius: size(10),
    backgroundColor: theme.fill_quiet,
  },
  noteText: { color: theme.text_color_normal, fontSize: theme.font_size_lg, lineHeight: size(28) },
  tuki: {
    position: 'absolute',
    top: size(-46),
    right: size(16),
    width: size(80),
    height: size(72),
  },
})
