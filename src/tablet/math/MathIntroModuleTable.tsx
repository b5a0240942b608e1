/*
 * Draws the syllabus of a grade as a table of three columns. The header and the topics are
 * separate flex rows, and their columns line up because both use the same category and topic
 * widths and leave the rest to the points. Type, title and content arrive as text keys and are
 * translated here.
 */
import { StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import { I18nText } from '../components/text'
import { size, theme } from '../components/theme'
import type { SyllabusCategory } from './syllabus'

/** What a grade teaches: a group of rows for each category, and in it a row for each topic. */
export const MathIntroModuleTable = ({ modules }: { modules: SyllabusCategory[] }) => {
  const t = useTexts()
  // The type is the key among the groups and the title the key within a group, so neither may
  // occur twice there. The line above a topic starts with the second one, at index 1, because the
  // top border of the group already runs above the first.
  return (
    <View style={styles.table}>
      <View style={styles.head}>
        <I18nText style={[styles.heading, styles.category]}>{t('courseIntro:type')}</I18nText>
        <I18nText style={[styles.heading, styles.topic]}>{t('courseIntro:theme')}</I18nText>
        <I18nText style={[styles.heading, styles.points]}>{t('courseIntro:content')}</I18nText>
      </View>
      {modules.map(({ type, contents }) => (
        <View key={type} style={styles.group}>
          <View style={styles.category}>
            <I18nText style={[styles.text, styles.categoryText]}>{t(type)}</I18nText>
          </View>
          <View style={styles.rows}>
            {contents.map(({ title, content }, index) => (
              <View key={title} style={[styles.row, index > 0 && styles.ruled]}>
                <View style={[styles.cell, styles.topic]}>
                  <I18nText style={styles.text}>{t(title)}</I18nText>
                </View>
                <View style={[styles.cell, styles.points]}>
                  <I18nText style={[styles.text, styles.pointsText]}>{t(content)}</I18nText>
                </View>
              </View>
            ))}
          </View>
        </View>
      ))}
    </View>
  )
}

/**
 * Kept outside StyleSheet.create because it is spread into the group there and is also a style of
 * its own; lines between groups and lines between topics thus stay alike.
 */
const ruled = { borderColor: theme.line_color, borderTopWidth: theme.border_width_sm }
/**
 * Hiding the overflow clips the header's background to the rounded corners. The upright lines are
 * the left borders of topic and points; cells in a row stretch to the tallest one, so these lines
 * run down the whole row however long the points are. pointsText is listed after text where both
 * are used, so its left alignment wins over the centred one.
 */
const styles = StyleSheet.create({
  table: {
    overflow: 'hidden',
    borderWidth: theme.border_width_sm,
    borderColor: theme.line_color,
    borderRadius: size(16),
  },
  head: { flexDirection: 'row', backgroundColor: theme.fill_quiet },
  heading: { paddingVertical: size(18), color: theme.text_color_medium, fontSize: theme.font_size_xl, textAlign: 'center' },
  group: { flexDirection: 'row', ...ruled },
  rows: { flex: 1 },
  row: { flexDirection: 'row' },
  ruled,
  cell: { justifyContent: 'center', paddingVertical: size(24) },
  category: { width: size(140) },
  // A group is taller than the page: its name stands beside its first topic.
  categoryText: { paddingVertical: size(38) },
  topic: { width: size(240), paddingHorizontal: size(12), borderLeftWidth: theme.border_width_sm, borderColor: theme.line_color },
  points: { flex: 1, paddingHorizontal: size(36), borderLeftWidth: theme.border_width_sm, borderColor: theme.line_color },
  text: { color: theme.text_color_medium, fontSize: theme.font_size_lg, lineHeight: size(28), textAlign: 'center' },
  pointsText: { color: theme.text_color_normal, textAlign: 'left' },
})
