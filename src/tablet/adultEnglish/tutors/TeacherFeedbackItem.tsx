import dayjs from 'dayjs'
import { StyleSheet, View } from 'react-native'
import { getStaticUrl } from '@/core/utils'
import { isCn } from '@/i18n'
import { Avatar } from '../../components/avatar'
import { I18nText, Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import type { TeacherFeedback } from '../models/tutorModels'
import { Stars } from '../Stars'

export const TeacherFeedbackItem = ({ student, rating, review, beginAt }: TeacherFeedback) => (
  <View style={styles.item}>
    <View style={styles.head}>
      <Avatar uri={getStaticUrl(student?.avatar)} size={size(40)} />
      <View style={styles.texts}>
        <I18nText style={styles.name}>{student?.nickname}</I18nText>
        <Text style={styles.time}>{dayjs.unix(beginAt).format(isCn() ? 'MM-DD HH:mm' : 'MMM DD, HH:mm')}</Text>
      </View>
      <Stars number={Number(rating)} starSize={size(14)} gap={size(1)} />
    </View>
    {!!review && <I18nText style={styles.review}>{review}</I18nText>}
  </View>
)

const styles = StyleSheet.create({
  item: { gap: size(10), marginHorizontal: size(40), paddingVertical: size(18) },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(12) },
  texts: { flex: 1, gap: size(4) },
  name: { color: theme.text_color_strong, fontSize: theme.font_size_md },
  time: { color: theme.text_color_normal, fontSize: size(13) },
  review: { marginLeft: size(52), color: theme.text_color_medium, fontSize: theme.font_size_md, lineHeight: size(24) },
})
