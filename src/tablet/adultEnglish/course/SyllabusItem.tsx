import dayjs from 'dayjs'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { isFinishedLesson, LessonStatus } from '@/core/constants/lessons'
import type { LessonSummary } from '@/core/models/courseModel'
import { type TextKey, useTexts } from '@/i18n'
import comment from '@/static/adult-course/comment.svg'
import commentSeen from '@/static/adult-course/comment_seen.svg'
import booked from '@/static/adult-course/lesson_booked.svg'
import done from '@/static/adult-course/lesson_done.svg'
import report from '@/static/adult-course/report.svg'
import reportSeen from '@/static/adult-course/report_seen.svg'
import trialBadge from '@/static/adult-course/trial.svg'
import { Picture } from '../../components/picture'
import { I18nText, Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'

type ActionProps = { icon: number; title: TextKey; isUsed: boolean; onPress(): void }
const Action = ({ icon, title, isUsed, onPress }: ActionProps) => {
  const t = useTexts()
  return (
    <Touchable style={styles.action} onPress={onPress}>
      <Picture source={icon} style={styles.actionIcon} />
      <Text style={[styles.actionText, isUsed && styles.usedText]}>{t(title)}</Text>
    </Touchable>
  )
}

type SyllabusItemProps = {
  lesson: LessonSummary
  number: number
  status?: LessonStatus
  isActive?: boolean
  /** The class in which the learner had it. */
  pastClass?: {
    beginAt: number
    hasWatchedReport: boolean
    hasWatchedComment: boolean
    onReport(): void
    onComment(): void
  }
  style?: StyleProp<ViewStyle>
  onPress(): void
}

export const SyllabusItem = ({ lesson, number, status, isActive = false, pastClass, style, onPress }: SyllabusItemProps) => {
  const t = useTexts()
  const { nameEn, trial } = lesson
  const title = `${t('adultEnglishCourse:lessonCapital')} ${number}`
  const mark = isFinishedLesson(status) ? done : status === LessonStatus.Booked ? booked : undefined
  return (
    <View style={[styles.row, style, isActive && styles.active]}>
      <Touchable
        style={StyleSheet.absoluteFill}
        accessibilityLabel={`${title} ${nameEn}`}
        aria-current={isActive || undefined}
        onPress={onPress}
      />
      <View style={styles.lesson}>
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text bold style={styles.title}>
              {title}
            </Text>
            {trial && <Picture source={trialBadge} style={styles.trial} />}
          </View>
          {!!nameEn && <I18nText style={styles.name}>{nameEn}</I18nText>}
        </View>
        {mark && <Picture source={mark} style={styles.mark} />}
      </View>
      {pastClass && (
        <View style={styles.past}>
          <View style={styles.when}>
            <Text style={styles.time}>{dayjs.unix(pastClass.beginAt).format('MM-DD HH:mm ddd')}</Text>
          </View>
          <Action
            icon={pastClass.hasWatchedComment ? commentSeen : comment}
            title="report:comment"
            isUsed={pastClass.hasWatchedComment}
            onPress={pastClass.onComment}
          />
          <View style={styles.separator} />
          <Action
            icon={pastClass.hasWatchedReport ? reportSeen : report}
            title="report:title"
            isUsed={pastClass.hasWatchedReport}
            onPress={pastClass.onReport}
          />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: size(1), borderBottomColor: theme.line_color },
  active: { backgroundColor: theme.fill_quiet },
  lesson: {
    minHeight: size(76),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(16),
    paddingVertical: size(14),
    pointerEvents: 'none',
  },
  texts: { flex: 1, gap: size(4) },
  line: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  title: { color: theme.text_color_strong, fontSize: size(17) },
  trial: { width: size(36), height: size(20) },
  name: { color: theme.text_color_normal, fontSize: size(15) },
  mark: { width: size(28), height: size(28) },
  past: {
    height: size(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(14),
    marginTop: size(-8),
    paddingBottom: size(10),
    pointerEvents: 'box-none',
  },
  when: { flex: 1, pointerEvents: 'none' },
  time: { color: theme.text_color_normal, fontSize: theme.font_size_sm },
  separator: { width: size(1), height: size(14), backgroundColor: theme.border_color },
  action: { height: size(44), flexDirection: 'row', alignItems: 'center', gap: size(6), paddingHorizontal: size(4) },
  actionIcon: { width: size(20), height: size(20) },
  actionText: { color: theme.adultPrimary, fontSize: size(15) },
  usedText: { color: theme.text_color_weak },
})
