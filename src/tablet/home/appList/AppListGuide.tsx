import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import { Loop } from '@/platform/loop'
import finger from '@/static/icons/finger.svg'
import { Picture } from '../../components/picture'
import { useBackKey } from '../../components/popIn'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'

type AppListGuideProps = {
  backgroundColor: string
  onClose(): void
  onButtonPress(): void
  /** The button to point at. */
  children: ReactNode
}

/** Points at the list of subjects, with everything else in the dark. Any touch ends it. */
export const AppListGuide = ({ backgroundColor, onClose, onButtonPress, children }: AppListGuideProps) => {
  const t = useTexts()
  // A class may call above it, and has the keyboard then.
  useBackKey(onClose)
  const press = () => {
    onClose()
    onButtonPress()
  }
  return (
    <View style={styles.layer} testID="subject-guide">
      <Touchable style={styles.backdrop} activeOpacity={1} accessibilityLabel={t('spoken:close')} onPress={onClose} />
      <View style={styles.bubble}>
        <Text bold style={styles.tips}>
          {t('appList:tips')}
        </Text>
        <View style={styles.tail} />
      </View>
      <View style={styles.row}>
        <Touchable style={[styles.capsule, { backgroundColor }]} onPress={press}>
          <View style={styles.copy}>{children}</View>
        </Touchable>
        <Loop duration={1000} at={[0, 1, 2]} x={[0, size(10), 0]} y={[0, size(-10), 0]} style={styles.finger}>
          <Picture source={finger} style={styles.pointing} />
        </Loop>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 20, justifyContent: 'flex-end', alignItems: 'flex-start' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  bubble: {
    marginLeft: size(24),
    marginBottom: size(18),
    paddingHorizontal: size(24),
    paddingVertical: size(14),
    borderRadius: size(24),
    backgroundColor: theme.fill_base,
    pointerEvents: 'none',
  },
  tips: { color: theme.text_color_medium, fontSize: theme.font_size_xl },
  tail: {
    position: 'absolute',
    bottom: size(-7),
    left: size(62),
    width: size(18),
    height: size(18),
    borderRadius: size(4),
    backgroundColor: theme.fill_base,
    transform: [{ rotate: '45deg' }],
  },
  row: { flexDirection: 'row', alignItems: 'center', marginLeft: size(16), marginBottom: size(18), pointerEvents: 'box-none' },
  capsule: { padding: size(8), borderRadius: size(32) },
  copy: { pointerEvents: 'none' },
  pointing: { width: size(60), height: size(60), transform: [{ rotate: '-105deg' }] },
  // The light ground lifts the dark paw out of the dark.
  finger: {
    width: size(72),
    height: size(72),
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: size(6),
    overflow: 'hidden',
    borderRadius: size(36),
    backgroundColor: '#FFF2CC',
    pointerEvents: 'none',
  },
})
