import { StyleSheet, View } from 'react-native'
import { getStaticUrl } from '@/core/utils'
import { useTexts } from '@/i18n'
import star from '@/static/adult-course/star_small.svg'
import arrow from '@/static/icons/gray_arrow_right.svg'
import { Avatar } from '../../components/avatar'
import { Picture } from '../../components/picture'
import { I18nText, Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import type { ListedTutor } from '../models/tutorModels'
import { findCountry } from './flags'

export const Flag = ({ countryId, width = size(20) }: { countryId?: number; width?: number }) => {
  const country = findCountry(countryId)
  const look = { width, height: 0.75 * width }
  return country && <Picture source={country.flag} style={look} accessibilityLabel={country.name} />
}

type TutorRowProps = {
  tutor: ListedTutor
  isActive?: boolean
  /** The distance from both sides. */
  inset?: number
  onPress(): void
  /** Shows more of the tutor where the row itself does something else. */
  onAvatarPress?(): void
}

export const TutorRow = ({ tutor, isActive = false, inset = size(20), onPress, onAvatarPress }: TutorRowProps) => {
  const t = useTexts()
  const { teacher, performance } = tutor
  const { nickname, headerSmall, countryId, teachingCount } = teacher
  return (
    <View style={[styles.row, { paddingHorizontal: inset }, isActive && styles.active]}>
      <Touchable
        style={StyleSheet.absoluteFill}
        accessibilityLabel={nickname}
        aria-current={isActive || undefined}
        onPress={onPress}
      />
      <Avatar
        uri={getStaticUrl(headerSmall)}
        size={size(56)}
        isTeacher
        label={`${nickname ?? ''}: ${t('teacher:aboutMe')}`}
        style={!onAvatarPress && styles.untouched}
        onPress={onAvatarPress}
      />
      <View style={styles.texts}>
        <View style={styles.line}>
          <I18nText isBold numberOfLines={1} style={styles.name}>
            {nickname}
          </I18nText>
          <Flag countryId={countryId} />
        </View>
        <View style={styles.line}>
          <Picture source={star} style={styles.star} />
          <Text style={styles.rating}>{performance?.teacherRating180d}</Text>
          <Text style={styles.count}>{`${teachingCount ?? 0} ${t('adultEnglishCourse:lessons')}`}</Text>
        </View>
      </View>
      <View style={styles.untouched}>
        <Picture source={arrow} style={styles.arrow} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    height: size(120),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(16),
    borderBottomWidth: size(1),
    borderBottomColor: theme.line_color,
  },
  active: { backgroundColor: theme.fill_quiet },
  untouched: { pointerEvents: 'none' },
  texts: { flex: 1, gap: size(8), pointerEvents: 'none' },
  line: { flexDirection: 'row', alignItems: 'center', gap: size(6) },
  name: { flexShrink: 1, color: theme.text_color_strong, fontSize: theme.font_size_lg },
  star: { width: size(14), height: size(14) },
  rating: { color: '#FF6685', fontSize: theme.font_size_sm },
  count: { marginLeft: size(8), color: theme.text_color_normal, fontSize: theme.font_size_sm },
  arrow: { width: size(16), height: size(16) },
})
