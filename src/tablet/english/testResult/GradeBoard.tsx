/*
 * Holds the pieces that the result page of a grade test is put together from: the title picture
 * with the level, the framed board, its headed sections and a note. GradeTitle and GradeBoard
 * belong together as siblings, title first, because the board pulls itself up beneath the title
 * with a negative margin. Sections go into the board as children, and a note goes into a section.
 * None of them keeps state; what they show comes in through props.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { getLevelName } from '@/core/utils/names'
import { isCn, isKo, useTexts } from '@/i18n'
import corner from '@/static/test-result/corner.svg'
import gap from '@/static/test-result/gap.svg'
import lights from '@/static/test-result/grade_lights.svg'
import plate from '@/static/test-result/grade_plate.svg'
import ribbon from '@/static/test-result/grade_ribbon.svg'
import title from '@/static/test-result/grade_title.svg'
import titleFailed from '@/static/test-result/grade_title_failed.svg'
import letters from '@/static/test-result/letters_large.svg'
import pen from '@/static/test-result/pen.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'

// A blackboard's white sister, dressed up for a party.

/** Tuki cheers whoever has passed, and comforts whoever has not. */
export const GradeTitle = ({ level, isPassed }: { level?: number; isPassed: boolean }) => {
  // The level is compared with undefined instead of being tested for truth, so a level of 0 would
  // still be named. Without a level the plate shows the subtitle alone. Languages other than
  // Chinese and Korean get the subtitle in a fixed size of 30, through a style that comes later in
  // the array and so wins.
  const t = useTexts()
  return (
    <View style={styles.top}>
      <Picture source={isPassed ? title : titleFailed} style={StyleSheet.absoluteFill} />
      <View style={styles.plate}>
        <Picture source={plate} style={StyleSheet.absoluteFill} />
        {level !== undefined && <Text style={styles.level}>{getLevelName(level)}</Text>}
        <Text bold style={[styles.subtitle, !isCn() && !isKo() && styles.longSubtitle]}>
          {t('upgradeTestResult:subTitle2')}
        </Text>
      </View>
    </View>
  )
}

/**
 * The order of drawing matters. The lights come before the children and lie behind them, while the
 * ribbons and the letters come after the frame and lie over it. One ribbon picture serves the four
 * corners: it is drawn for the top left and turned by 90, -90 or 180 degrees for the others.
 */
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
    <View style={styles.letters}>
      <Picture source={letters} style={StyleSheet.absoluteFill} />
    </View>
  </View>
)

/**
 * The style is applied to the outer view, after the section's own, so a caller can replace the top
 * margin of 80.
 */
type GradeSectionProps = { title: string; style?: StyleProp<ViewStyle>; children: ReactNode }
/**
 * The heading stands between two copies of one ornament, the right one mirrored so that they face
 * each other.
 */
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

/**
 * Takes a plain string, as the children go straight into a Text. The pen is drawn last and hangs
 * 24 below the note's edge.
 */
export const GradeNote = ({ children }: { children: string }) => (
  <View style={styles.note}>
    <View style={[styles.pin, { left: size(20) }]} />
    <View style={[styles.pin, { right: size(20) }]} />
    <Text style={styles.noteText}>{children}</Text>
    <Picture source={corner} style={styles.corner} />
    <Picture source={pen} style={styles.pen} />
  </View>
)

/**
 * The title is 409 high and the board moves up by 288, so the board starts 121 below the title's
 * top. The zIndex keeps the title in front, and pointerEvents lets touches through to what it
 * overlaps; the letters do the same at the bottom left. The panel's theme is spread last, so a key
 * it shares with the board wins. In the note, the side padding of 142 keeps the text clear of the
 * pen, which reaches 24 + 90 = 114 in from the right.
 */
const styles = StyleSheet.create({
  top: { zIndex: 1, width: size(1031), height: size(409), alignItems: 'center', pointerEvents: 'none' },
  plate: { width: size(351), height: size(185), marginTop: size(92), alignItems: 'center' },
  level: { ...GothamFont.bold, marginTop: size(44), color: '#ff8150', fontSize: size(32) },
  subtitle: { color: theme.text_color_strong, fontSize: theme.font_size_header },
  longSubtitle: { fontSize: size(30) },

  board: {
    width: size(952),
    minHeight: size(512),
    marginTop: size(-288),
    marginBottom: size(60),
    padding: size(24),
    ...theme.panel,
  },
  frame: {
    flexGrow: 1,
    padding: size(24),
    borderWidth: size(3),
    borderColor: 'rgba(85, 198, 244, 0.3)',
    borderRadius: size(6),
  },
  lights: { position: 'absolute', top: 0, width: size(297), height: size(61) },
  ribbon: { position: 'absolute', width: size(76), height: size(76) },
  topLeft: { top: 0, left: 0 },
  topRight: { top: 0, right: 0, transform: [{ rotate: '90deg' }] },
  bottomLeft: { bottom: 0, left: 0, transform: [{ rotate: '-90deg' }] },
  bottomRight: { bottom: 0, right: 0, transform: [{ rotate: '180deg' }] },
  letters: {
    position: 'absolute',
    bottom: 0,
    left: size(-80),
    width: size(310),
    height: size(260),
    pointerEvents: 'none',
  },

  section: { alignItems: 'center', marginTop: size(80) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: size(16), marginBottom: size(24) },
  headingText: { color: theme.text_color_strong, fontSize: size(28) },
  gap: { width: size(37), height: size(16) },
  mirrored: { transform: [{ scaleX: -1 }] },

  note: {
    minHeight: size(160),
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingVertical: size(40),
    paddingHorizontal: size(142),
    borderRadius: size(32),
    borderBottomLeftRadius: size(48),
    backgroundColor: '#ffd74b',
  },
  noteText: { color: '#90690b', fontSize: size(22), lineHeight: size(30), textAlign: 'center' },
  pin: {
    position: 'absolute',
    top: size(16),
    width: size(12),
    height: size(12),
    borderRadius: size(6),
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  corner: { position: 'absolute', bottom: 0, left: 0, width: size(60), height: size(60) },
  pen: {
    position: 'absolute',
    right: size(24),
    bottom: size(-24),
    width: size(90),
    height: size(110),
  },
})
