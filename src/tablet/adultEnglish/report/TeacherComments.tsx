import { StyleSheet, View } from 'react-native'
import { ROOM_TYPE_ID_ONE_NEW } from '@/core/constants/roomTypes'
import type { AppointmentHistoryRecord } from '@/core/models/appointmentHistoryModel'
import { useTexts } from '@/i18n'
import { copyText } from '@/platform/clipboard'
import copy from '@/static/adult-course/copy.svg'
import { Button } from '../../components/button'
import { I18nText, Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Toast } from '../../components/toast'

type Review = Partial<NonNullable<AppointmentHistoryRecord['review']>>

const headings = [
  ['pronunciation', 'Pronunciation :'],
  ['grammar', 'Grammar/Sentence Patterns :'],
  ['vocabulary', 'Vocabulary :'],
  ['notes', 'Notes :'],
] as const

/** What there is to read and to copy: one text, or one for each thing that the tutor looks at. */
export const getComments = (review: Review, roomTypeId?: number) => {
  const { recordText } = review
  if (recordText && roomTypeId !== ROOM_TYPE_ID_ONE_NEW) return { parts: [{ text: recordText }], all: recordText }
  const parts = headings.flatMap(([field, heading]) => {
    const text = review[field]
    return text ? [{ heading, text }] : []
  })
  const all = headings.map(([field, heading]) => `${heading}\n${review[field] ?? ''}`).join('\n    \n')
  return parts.length ? { parts, all } : undefined
}

export const TeacherComments = ({ review, roomTypeId }: { review: Review; roomTypeId?: number }) => {
  const t = useTexts()
  const comments = getComments(review, roomTypeId)
  if (!comments) return null
  const { parts, all } = comments
  const copyAll = () =>
    copyText(all).then(
      () => Toast.show(t('report:copySuccessTips')),
      () => Toast.show(t('teacher:failed')),
    )
  return (
    <View style={styles.comments}>
      {parts.map(({ text, ...part }, index) => (
        <View key={index} style={styles.part}>
          {'heading' in part && (
            <Text bold style={styles.heading}>
              {part.heading}
            </Text>
          )}
          <I18nText style={styles.text}>{text}</I18nText>
        </View>
      ))}
      {parts.some((part) => 'heading' in part) && <Text style={styles.tips}>{t('report:sectionCommentsTips')}</Text>}
      <Button
        icon={copy}
        iconLeft
        iconStyle={styles.copyIcon}
        title={t('report:copy')}
        titleStyle={styles.copyText}
        style={styles.copy}
        onPress={copyAll}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  comments: { width: '100%', gap: size(20), padding: size(20), borderRadius: size(12), backgroundColor: theme.fill_quiet },
  part: { gap: size(6) },
  heading: { color: theme.text_color_strong, fontSize: theme.font_size_md },
  text: { color: theme.text_color_medium, fontSize: theme.font_size_md, lineHeight: size(25) },
  tips: {
    overflow: 'hidden',
    padding: size(10),
    borderRadius: size(8),
    backgroundColor: 'rgba(92, 125, 254, 0.1)',
    color: theme.adultPrimary,
    fontSize: theme.font_size_sm,
    textAlign: 'center',
  },
  copy: {
    alignSelf: 'flex-end',
    height: size(36),
    paddingHorizontal: size(12),
    borderWidth: size(1),
    borderColor: theme.adultPrimary,
    borderRadius: size(18),
  },
  copyIcon: { width: size(16), height: size(16) },
  copyText: { color: theme.adultPrimary, fontSize: theme.font_size_sm },
})
