import { useNavigation } from '@react-navigation/native'
import dayjs from 'dayjs'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { type ApiFailure, createOnceOnly } from '@/core/http'
import type { AppointmentHistoryRecord } from '@/core/models/appointmentHistoryModel'
import { useFetch } from '@/core/useFetch'
import { getLessonName, getStaticUrl } from '@/core/utils'
import { useTexts } from '@/i18n'
import { Avatar } from '../../components/avatar'
import { Button } from '../../components/button'
import { KeyboardAvoidingView } from '../../components/keyboardAvoidingView'
import { BasePage } from '../../components/page'
import { I18nText, Text, TextInput } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Toast } from '../../components/toast'
import type { Navigation } from '../../routes'
import { type AppointmentFeedback, feedbackModel } from '../models/feedbackModel'
import { Stars } from '../Stars'
import { useOneAtATime } from '../useOneAtATime'

/** Days after the class in which it can be rated. */
const daysToRate = 3

/** What the learner thinks of a class: said once, and then there to read. */
const AdultEnglishCommentPage = ({ appointment }: { appointment?: Partial<AppointmentHistoryRecord> }) => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  const { id = 0, beginAt = 0, teacher, course, lesson } = appointment ?? {}
  const [stored, setStored] = useState<AppointmentFeedback>()
  const [rating, setRating] = useState(0)
  const [text, setText] = useState('')
  const onlyOnce = useOneAtATime()
  const [attempt] = useState(createOnceOnly)
  const isSubmitting = feedbackModel.submit.useLoading()
  const load = () =>
    feedbackModel.manage(id).then(
      ({ response }) => (response?.teacherRating ? response : undefined),
      // Without an answer nobody knows. With one, whatever it is, there is nothing to read.
      (failure: ApiFailure) => {
        if (!failure.httpStatus) throw failure
        return undefined
      },
    )
  const state = useFetch(load, setStored)
  const isExpired = dayjs.unix(beginAt).add(daysToRate, 'day').isBefore(dayjs())

  /** What is there may have been said before, on another day. */
  const find = async () => {
    const found = await load()
    setStored(found)
    return found?.teacherRating === rating && (found.review ?? '').trim() === text.trim()
  }
  const submit = () =>
    attempt(() => feedbackModel.submit(id, rating, text), find).then(
      () => {
        setStored((found) => found ?? { teacherRating: rating, review: text })
        Toast.show(t('common:submitSuccess'))
      },
      ({ message }: ApiFailure) => Toast.show(message),
    )
  return (
    <BasePage
      isAdultStyle
      backgroundProps={{ color: theme.line_color }}
      navBarProps={{ title: t('report:comment'), fixed: false, style: styles.bar }}
      showSpin={state.loading || isSubmitting}
      load={state}
      showEmpty={state.ready && !stored && isExpired}
      emptyPageProps={{ emptyTitle: t('report:commentExpired'), backgroundColor: theme.line_color }}
    >
      <KeyboardAvoidingView offsetY={size(110)} style={styles.page}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <View style={styles.card}>
            <Avatar
              uri={getStaticUrl(teacher?.headerSmall)}
              size={size(56)}
              isTeacher
              label={teacher?.nickname}
              onPress={teacher?.id ? () => navigate('AdultEnglishTeacherDetailPage', { teacherId: teacher.id }) : undefined}
            />
            {!!teacher && (
              <I18nText isBold style={styles.tutor}>
                {teacher.nickname}
              </I18nText>
            )}
            <I18nText style={styles.lesson}>{`"${course?.nameEn || course?.name} ${getLessonName(lesson?.name)}"`}</I18nText>
            <Text style={styles.time}>{dayjs.unix(beginAt).format('MM-DD HH:mm ddd')}</Text>
            <Stars
              number={stored?.teacherRating ?? rating}
              starSize={size(35)}
              gap={size(6)}
              style={styles.stars}
              onChoose={stored ? undefined : setRating}
            />
            <View style={styles.scale}>
              <Text style={styles.end}>{t('report:awful')}</Text>
              <Text style={styles.end}>{t('report:great')}</Text>
            </View>
            <Text bold style={styles.title}>
              {t(stored ? 'report:commentTitle2' : 'report:commentTitle1')}
            </Text>
            {stored ? (
              <ScrollView style={styles.box} contentContainerStyle={styles.boxContent}>
                <I18nText style={styles.text}>{stored.review}</I18nText>
              </ScrollView>
            ) : (
              <>
                <TextInput
                  multiline
                  value={text}
                  onChangeText={setText}
                  placeholder={t('report:commentPlaceholder')}
                  placeholderTextColor={theme.text_color_disabled}
                  style={[styles.box, styles.boxContent, styles.text, styles.input]}
                />
                <Button
                  large="adult"
                  title={t('report:commentSubmit')}
                  titleStyle={styles.submitTitle}
                  style={styles.submit}
                  disabled={!rating || isSubmitting}
                  onPress={() => onlyOnce(submit)}
                />
              </>
            )}
          </View>
        </ScrollView>
      </KeyboardAvoidingView>
    </BasePage>
  )
}
export default AdultEnglishCommentPage

const styles = StyleSheet.create({
  bar: { backgroundColor: theme.fill_base },
  page: { flex: 1 },
  content: { alignItems: 'center', paddingVertical: size(24) },
  card: {
    width: size(722),
    alignItems: 'center',
    paddingVertical: size(32),
    paddingHorizontal: size(48),
    borderRadius: size(12),
    backgroundColor: theme.fill_base,
  },
  tutor: { marginTop: size(10), color: theme.text_color_strong, fontSize: theme.font_size_lg },
  lesson: { marginTop: size(14), color: theme.text_color_medium, fontSize: theme.font_size_md, textAlign: 'center' },
  time: { marginTop: size(6), color: theme.text_color_normal, fontSize: theme.font_size_sm },
  stars: { marginTop: size(24) },
  scale: { width: size(235), flexDirection: 'row', justifyContent: 'space-between', marginTop: size(8) },
  end: { color: theme.text_color_disabled, fontSize: size(12) },
  title: {
    alignSelf: 'flex-start',
    marginTop: size(24),
    marginBottom: size(12),
    color: theme.text_color_strong,
    fontSize: theme.font_size_lg,
  },
  box: { width: '100%', height: size(200), flexGrow: 0, borderRadius: size(12), backgroundColor: theme.fill_quiet },
  boxContent: { padding: size(16) },
  text: { color: theme.text_color_medium, fontSize: theme.font_size_md, lineHeight: size(24) },
  input: { textAlignVertical: 'top' },
  submit: { width: size(315), height: size(49), marginTop: size(24) },
  submitTitle: { fontSize: theme.font_size_lg },
})
