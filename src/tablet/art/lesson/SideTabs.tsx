import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useRef } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import comments from '@/static/art-course/tab_comments.svg'
import commentsOff from '@/static/art-course/tab_comments_off.svg'
import materials from '@/static/art-course/tab_materials.svg'
import materialsOff from '@/static/art-course/tab_materials_off.svg'
import steps from '@/static/art-course/tab_steps.svg'
import stepsOff from '@/static/art-course/tab_steps_off.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'

export enum BUTTON_TYPE {
  PREPARE = 0,
  VIDEO = 1,
  COMMENTS = 2,
}

const tabs = [
  { type: BUTTON_TYPE.PREPARE, title: 'course:prepareTitle', icon: materials, unselectIcon: materialsOff },
  { type: BUTTON_TYPE.VIDEO, title: 'course:stepVideo', icon: steps, unselectIcon: stepsOff },
  { type: BUTTON_TYPE.COMMENTS, title: 'course:commentTitle', icon: comments, unselectIcon: commentsOff },
] as const

type SideTabProps = { tab: (typeof tabs)[number]; isActive: boolean; onPress(): void }

const SideTab = ({ tab: { title, icon, unselectIcon }, isActive, onPress }: SideTabProps) => {
  const t = useTexts()
  const scale = useRef(new Animated.Value(isActive ? 1.12 : 1)).current
  useEffect(() => {
    const toValue = isActive ? 1.12 : 1
    Animated.timing(scale, { toValue, duration: 188, easing: Easing.elastic(1), useNativeDriver: true }).start()
  }, [scale, isActive])
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Touchable style={styles.tab} onPress={onPress} accessibilityRole="tab" aria-selected={isActive}>
        {isActive && (
          <LinearGradient
            colors={['#FE706E', '#FD866A']}
            start={{ x: 0, y: 0.5 }}
            end={{ x: 1, y: 0.5 }}
            style={StyleSheet.absoluteFill}
          />
        )}
        <Picture source={isActive ? icon : unselectIcon} style={styles.icon} />
        <Text bold numberOfLines={1} style={[styles.title, isActive && styles.activeTitle]}>
          {t(title)}
        </Text>
      </Touchable>
    </Animated.View>
  )
}

type SideTabsProps = { active: BUTTON_TYPE; onPress(type: BUTTON_TYPE): void }

/** The parts of an art lesson: what to prepare, how it is made, and the learner's own work. */
export const SideTabs = ({ active, onPress }: SideTabsProps) => (
  <View style={styles.column} role="tablist">
    {tabs.map((tab) => (
      <SideTab key={tab.type} tab={tab} isActive={tab.type === active} onPress={() => onPress(tab.type)} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  column: { marginTop: size(334), alignItems: 'center', gap: size(24) },
  tab: {
    width: size(180),
    height: size(50),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(8),
    overflow: 'hidden',
    borderRadius: size(52),
    backgroundColor: '#FFFDF3',
  },
  icon: { width: size(28), height: size(28) },
  title: { color: '#FF6F6F', fontSize: theme.font_size_xxl },
  activeTitle: { color: theme.text_color_inverse },
})
