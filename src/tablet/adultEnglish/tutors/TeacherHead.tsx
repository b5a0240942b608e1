import { StyleSheet, View } from 'react-native'
import { getStaticUrl } from '@/core/utils'
import { type TextKey, useTexts } from '@/i18n'
import heart from '@/static/adult-course/heart_full.svg'
import star from '@/static/adult-course/star_small.svg'
import { Avatar } from '../../components/avatar'
import { Picture } from '../../components/picture'
import { I18nText, Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import type { TeacherInfo } from '../models/tutorModels'
import { Flag } from './TutorRow'

/** Where a tutor comes from, and how much others think of them. */
export const TeacherHead = ({ tutor }: { tutor: TeacherInfo }) => {
  const t = useTexts()
  const { nickname, headerSmall, countryId, teachingDays = 0, teachingCount = 0, teacherRecord, performance, follow } = tutor
  const { countryEn, state, city } = teacherRecord ?? {}
  const years = Math.ceil(teachingDays / 365)
  const facts: [value: string, title: TextKey][] = [
    [`${years} ${t(years > 1 ? 'teacher:years' : 'teacher:year')}`, 'teacher:experience'],
    [String(teachingCount), 'teacher:lessons'],
  ]
  return (
    <>
      <View style={styles.head}>
        <Avatar uri={getStaticUrl(headerSmall)} size={size(56)} isTeacher />
        <View style={styles.texts}>
          <View style={styles.line}>
            <I18nText isBold numberOfLines={1} style={styles.name} accessibilityRole="header">
              {nickname}
            </I18nText>
            <Flag countryId={countryId} width={size(24)} />
          </View>
          {!!countryEn && <Text style={styles.origin}>{`From ${[countryEn, state, city].filter(Boolean).join(' · ')}`}</Text>}
        </View>
        <Picture source={star} style={styles.icon} />
        <Text bold style={styles.rating}>
          {performance?.teacherRating180d}
        </Text>
        <View style={styles.separator} />
        <Picture source={heart} style={styles.icon} />
        <Text bold style={styles.followers} accessibilityLabel={`${follow?.following ?? 0} ${t('teacher:follower')}`}>
          {follow?.following ?? 0}
        </Text>
      </View>
      <View style={styles.facts}>
        {facts.map(([value, title]) => (
          <View key={title} style={styles.fact}>
            <Text bold style={styles.value}>
              {value}
            </Text>
            <Text style={styles.origin}>{t(title)}</Text>
          </View>
        ))}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  head: {
    height: size(120),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(8),
    marginHorizontal: size(40),
    borderBottomWidth: size(1),
    borderBottomColor: theme.line_color,
  },
  texts: { flex: 1, gap: size(8), marginLeft: size(10) },
  line: { flexDirection: 'row', alignItems: 'center', gap: size(10) },
  name: { flexShrink: 1, color: theme.text_color_strong, fontSize: theme.font_size_xxl },
  origin: { color: theme.text_color_normal, fontSize: theme.font_size_sm },
  icon: { width: size(18), height: size(18) },
  rating: { color: '#FF6685', fontSize: theme.font_size_lg },
  followers: { color: theme.text_color_strong, fontSize: theme.font_size_lg },
  separator: { width: size(1), height: size(16), marginHorizontal: size(10), backgroundColor: '#DADBDE' },
  facts: { height: size(85), flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(120) },
  fact: { minWidth: size(80), alignItems: 'center', gap: size(4) },
  value: { color: theme.text_color_strong, fontSize: theme.font_size_lg },
})
