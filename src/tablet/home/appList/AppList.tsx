import { useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { APP_LIST, AppId, type AppListEntry } from '@/core/constants/subjects'
import { appIdModel } from '@/core/models/appIdModel'
import { pressOnce } from '@/core/utils/taps'
import { useTexts } from '@/i18n'
import { Picture } from '../../components/picture'
import { useLayer } from '../../components/popIn'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { AppListGuide } from './AppListGuide'
import { SubjectButton } from './SubjectButton'
import { saveSubject } from './subjectChoice'
import { useAppListGuide } from './useAppListGuide'
import { useSubjects } from './useSubjects'

/** A list that slides open and shut; `open` runs from 0 to 1. */
const useSlide = () => {
  const open = useRef(new Animated.Value(0)).current
  const [isOpen, setIsOpen] = useState(false)
  const isWanted = useRef(false)
  /** Runs `after` once the list has come to rest. Only the first of equal wishes counts, and says so. */
  const slide = (opens: boolean, after?: () => void) => {
    if (isWanted.current === opens) return false
    isWanted.current = opens
    if (opens) setIsOpen(true)
    const rest = () => {
      setIsOpen(isWanted.current)
      after?.()
    }
    Animated.timing(open, { toValue: Number(opens), duration: 200, useNativeDriver: true }).start(
      ({ finished }) => finished && setTimeout(rest, 50),
    )
    return true
  }
  return { open, isOpen, slide }
}

const rise = (open: Animated.Value) => ({
  opacity: open.interpolate({ inputRange: [0, 0.6, 1], outputRange: [0, 0, 1] }),
  transform: [{ translateY: open.interpolate({ inputRange: [0, 1], outputRange: [size(80), 0] }) }, { scale: open }],
})

type SubjectListProps = {
  subjects: AppListEntry[]
  current: AppListEntry
  open: Animated.Value
  onChoose(appId: AppId): void
  onClose(): void
}

const SubjectList = ({ subjects, current, open, onChoose, onClose }: SubjectListProps) => {
  const t = useTexts()
  const layer = useLayer(onClose)
  return (
    <Animated.View ref={layer} style={[styles.list, rise(open)]} role="menu">
      {subjects.map((subject) => (
        <Touchable key={subject.appId} style={styles.row} accessibilityRole="menuitem" onPress={() => onChoose(subject.appId)}>
          <Picture source={subject.icon} style={styles.icon} />
          <Text bold style={[styles.name, subject === current && styles.current]}>
            {t(subject.name)}
          </Text>
        </Touchable>
      ))}
    </Animated.View>
  )
}

/** Switches between the learner's subjects. It also decides with which one a learner begins. `isCovered` puts its guide off. */
export const AppList = ({ isCovered = false }) => {
  const t = useTexts()
  const { userId, subjects, hasChoice, isDecided } = useSubjects()
  const guide = useAppListGuide(hasChoice && isDecided && !isCovered)
  const { open, isOpen, slide } = useSlide()
  const appId = appIdModel.use((state) => state.appId)
  /** Shows on the button already while the list closes; the home follows. */
  const [chosen, setChosen] = useState<AppId>()
  if (!userId || !hasChoice) return null

  const current = subjects.find((subject) => subject.appId === (chosen ?? appId)) ?? APP_LIST.at(-1)!
  const button = { name: current.name, isAdultStyle: appId === AppId.AdultEnglish, open }
  const toggle = () => pressOnce(() => slide(!isOpen))
  const choose = (next: AppId) => {
    const isClosing = slide(false, () => {
      appIdModel.setAppInfo({ appId: next })
      saveSubject({ appId: next, userId })
      setChosen(undefined)
    })
    if (isClosing) setChosen(next)
  }
  return (
    <>
      {isOpen && <Touchable style={styles.backdrop} accessibilityLabel={t('spoken:close')} onPress={toggle} />}
      <View style={styles.corner}>
        {isOpen && (
          <SubjectList subjects={subjects} current={current} open={open} onChoose={choose} onClose={() => slide(false)} />
        )}
        <SubjectButton {...button} onPress={toggle} />
      </View>
      {guide.isVisible && (
        <AppListGuide backgroundColor={current.tabBarColor} onClose={guide.close} onButtonPress={toggle}>
          <SubjectButton {...button} />
        </AppListGuide>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, zIndex: 10 },
  corner: {
    position: 'absolute',
    zIndex: 10,
    bottom: size(26),
    left: size(24),
    alignItems: 'flex-start',
    gap: size(12),
    pointerEvents: 'box-none',
  },
  list: {
    minWidth: size(220),
    paddingVertical: size(12),
    borderRadius: size(28),
    backgroundColor: 'rgba(8, 56, 92, 0.94)',
    transformOrigin: 'bottom left',
  },
  row: { height: size(54), flexDirection: 'row', alignItems: 'center', gap: size(14), paddingHorizontal: size(20) },
  icon: { width: size(36), height: size(36) },
  name: { color: theme.text_color_inverse, fontSize: size(19) },
  current: { color: '#32E9FF' },
})
