import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { getLevelName } from '@/core/utils/names'
import { useTexts } from '@/i18n'
import corner from '@/static/test-result/corner.svg'
import gap from '@/static/test-result/gap.svg'
import lights from '@/static/test-result/grade_lights.svg'
import plate from '@/static/test-result/grade_plate.svg'
import ribbon from '@/static/test-result/grade_ribbon.svg'
import title from '@/static/test-result/grade_title.svg'
import letters from '@/static/test-result/letters_large.svg'
import pen from '@/static/test-result/pen.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { GothamFont, screenScale, theme } from '../../components/theme'

// A blackboard's white sister, dressed up for a party.

export const GradeTitle = ({ level }: { level?: number }) => {
  const t = useTexts()
  return (
    <View style={styles.top}>
      <Picture source={title} style={StyleSheet.absoluteFill} />
      <View style={styles.plate}>
        <Picture source={plate} style={StyleSheet.absoluteFill} />
        {level !== undefined && <Text style={styles.level}>{getLevelName(level)}</Text>}
        <Text bold style={styles.subtitle}>
          {t('upgradeTestResult:subTitle2')}
        </Text>
      </View>
    </View>
  )
}

export const GradeBoard = ({ children }: { children: ReactNode }) => (
  <View style={styles.board}>
    <View style={styles.frame}>
      <Picture source={lights} style={[styles.lights, { left: 0 }]} />
      <Picture source={lights} style={[styles.lights, { right: 0 }]} />
      {children}
    </View>
    {(['topLeft', 'topRight', 'bottomLeft', 'bottomRight'] as const).map((place) => (
      <Picture key={place} source={ribbon} style={[styles.ribbon, styles[place]]} />
    ))}
    <Picture source={letters} style={styles.letters} />
  </View>
)

type GradeSectionProps = { title: string; style?: StyleProp<ViewStyle>; children: ReactNode }
export const GradeSection = ({ title, style, children }: GradeSectionProps) => (
  <View style={[styles.section, style]}>
    <View style={styles.heading}>
      <Picture source={gap} style={styles.gap} />
      <Text bold style={styles.headingText}>
        {title}
      </Text>
      <Picture source={gap} style={[styles.gap, styles.mirrored]} />
    </View>
    {children}
  </View>
)

export const GradeNote = ({ children }: { children: string }) => (
  <View style={styles.note}>
    <View style={[styles.pin, { left: 20 * screenScale }]} />
    <View style={[styles.pin, { right: 20 * screenScale }]} />
    <Text style={styles.noteText}>{children}</Text>
    <Picture source={corner} style={styles.corner} />
    <Picture source={pen} style={styles.pen} />
  </View>
)

const styles = StyleSheet.create({
  top: { zIndex: 1, width: 1031 * screenScale, height: 409 * screenScale, alignItems: 'center', pointerEvents: 'none' },
  plate: { width: 351 * screenScale, height: 185 * screenScale, marginTop: 92 * screenScale, alignItems: 'center' },
  level: { ...GothamFont.bold, marginTop: 44 * screenScale, color: '#ff8150', fontSize: 32 * screenScale },
  subtitle: { color: theme.text_color_strong, fontSize: 30 * screenScale },

  board: {
    width: 952 * screenScale,
    minHeight: 512 * screenScale,
    marginTop: -288 * screenScale,
    marginBottom: 60 * screenScale,
    padding: 24 * screenScale,
    borderRadius: theme.radius_xl,
    backgroundColor: theme.fill_base,
  },
  frame: {
    flexGrow: 1,
    padding: 24 * screenScale,
    borderWidth: 3 * screenScale,
    borderColor: 'rgba(85, 198, 244, 0.3)',
    borderRadius: 6 * screenScale,
  },
  lights: { position: 'absolute', top: 0, width: 297 * screenScale, height: 61 * screenScale },
  ribbon: { position: 'absolute', width: 76 * screenScale, height: 76 * screenScale },
  topLeft: { top: 0, left: 0 },
  topRight: { top: 0, right: 0, transform: [{ rotate: '90deg' }] },
  bottomLeft: { bottom: 0, left: 0, transform: [{ rotate: '-90deg' }] },
  bottomRight: { bottom: 0, right: 0, transform: [{ rotate: '180deg' }] },
  letters: {
    position: 'absolute',
    bottom: 0,
    left: -80 * screenScale,
    width: 310 * screenScale,
    height: 260 * screenScale,
    pointerEvents: 'none',
  },

  section: { alignItems: 'center', marginTop: 80 * screenScale },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 16 * screenScale, marginBottom: 24 * screenScale },
  headingText: { color: theme.text_color_strong, fontSize: 28 * screenScale },
  gap: { width: 37 * screenScale, height: 16 * screenScale },
  mirrored: { transform: [{ scaleX: -1 }] },

  note: {
    minHeight: 160 * screenScale,
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingVertical: 40 * screenScale,
    paddingHorizontal: 142 * screenScale,
    borderRadius: 32 * screenScale,
    borderBottomLeftRadius: 48 * screenScale,
    backgroundColor: '#ffd74b',
  },
  noteText: { color: '#90690b', fontSize: 22 * screenScale, lineHeight: 30 * screenScale, textAlign: 'center' },
  pin: {
    position: 'absolute',
    top: 16 * screenScale,
    width: 12 * screenScale,
    height: 12 * screenScale,
    borderRadius: 6 * screenScale,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  corner: { position: 'absolute', bottom: 0, left: 0, width: 60 * screenScale, height: 60 * screenScale },
  pen: {
    position: 'absolute',
    right: 24 * screenScale,
    bottom: -24 * screenScale,
    width: 90 * screenScale,
    height: 110 * screenScale,
  },
})
