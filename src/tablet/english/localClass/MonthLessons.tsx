/*
 * Lists the lessons of one month in a card, each with its picture, name, time and description. The
 * whole schedule comes in and is narrowed here to the month, so a change of month in the calendar
 * needs no new request. A touch on a lesson opens ClassLessonPage with the lesson's id. Whether a
 * lesson counts as over is left to isOver, the same rule that the calendar uses.
 */
import { useNavigation } from '@react-navigation/native'
import dayjs, { type Dayjs } from 'dayjs'
import { StyleSheet, View } from 'react-native'
import { getLessonName } from '@/core/utils/names'
import { useTexts } from '@/i18n'
import { DefaultImage } from '../../components/defaultImage'
import { I18nText } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { isOver } from './calendarDays'
import type { ClassScheduleEntry } from './localClassModels'
import { SectionCard } from './SectionCard'

type MonthLessonsProps = { month: Dayjs; schedule: ClassScheduleEntry[]; now: number }

/** What a class at the school learns in the month that the calendar shows. */
export const MonthLessons = ({ month, schedule, now }: MonthLessonsProps) => {
  const t = useTexts()
  const navigation = useNavigation()
  // beginAt is in seconds, hence dayjs.unix, and the month is that of the device's time zone.
  // isSame compares the year as well, so April 2025 does not show up in April 2026. The filter
  // keeps the order of the schedule.
  const entries = schedule.filter(({ beginAt }) => dayjs.unix(beginAt).isSame(month, 'month'))
  // A month without lessons has no card at all, not even its title.
  if (!entries.length) return null
  return (
    <SectionCard title={t('class:offlineCourse')}>
      {entries.map((entry, index) => {
        // The entry is also kept whole, because isOver reads its status and its end, not its
        // beginning.
        const { beginAt, lesson } = entry
        // beginAt is the key too, so it has to differ between the lessons of a month. The line
        // above an item starts with the second one, as the first follows the title.
        return (
          <Touchable
            key={beginAt}
            style={[styles.item, index > 0 && styles.divided]}
            onPress={() => navigation.navigate('ClassLessonPage', { lessonId: lesson.id })}
          >
            <DefaultImage url={lesson.logoUri} style={styles.picture} />
            <View style={styles.texts}>
              <View style={styles.heading}>
                <I18nText isBold numberOfLines={1} style={styles.name}>
                  {getLessonName(lesson.name)}
                </I18nText>
                <I18nText isBold={!isOver(entry, now)} style={[styles.time, isOver(entry, now) && styles.pastTime]}>
                  {dayjs.unix(beginAt).format('M-DD HH:mm')}
                </I18nText>
              </View>
              <I18nText numberOfLines={2} style={styles.description}>
                {lesson.descriptionCN || lesson.description}
              </I18nText>
            </View>
          </Touchable>
        )
      })}
    </SectionCard>
  )
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: size(16), paddingVertical: size(14) },
  divided: { borderTopWidth: theme.border_width_sm, borderColor: theme.divider_color },
  picture: { width: size(68), height: size(80), borderRadius: size(10) },
  texts: { flex: 1, gap: size(8) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: size(12) },
  name: { flexShrink: 1, color: theme.text_color_strong, fontSize: theme.font_size_xl },
  time: {
    overflow: 'hidden',
    paddingVertical: size(4),
    paddingHorizontal: size(10),
    borderRadius: size(8),
    backgroundColor: '#EAFAFF',
    color: theme.brandPrimary,
    fontSize: theme.font_size_sm,
  },
  pastTime: { backgroundColor: theme.fill_past, color: theme.text_color_weak },
  description: { color: theme.text_color_normal, fontSize: theme.font_size_md, lineHeight: size(22) },
})
