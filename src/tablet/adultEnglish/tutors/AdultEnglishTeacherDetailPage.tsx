import { FlatList, LayoutAnimation, StyleSheet, View } from 'react-native'
import { usePages } from '@/core/usePages'
import { useTexts } from '@/i18n'
import heart from '@/static/adult-course/heart.svg'
import heartFull from '@/static/adult-course/heart_full.svg'
import { Button } from '../../components/button'
import { Icon } from '../../components/icon'
import { BasePage, useAskAnew } from '../../components/page'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Toast } from '../../components/toast'
import { teacherFeedbackModel, teacherModel } from '../models/tutorModels'
import { refreshCredits, useFreshCredits } from '../useFreshCredits'
import { TeacherFeedbackItem } from './TeacherFeedbackItem'
import { TeacherHead } from './TeacherHead'
import { TeacherMediaStrip } from './TeacherMediaStrip'

const pageSize = 10

/** Who a tutor is, and what learners say. */
const AdultEnglishTeacherDetailPage = ({ teacherId }: { teacherId: number }) => {
  const t = useTexts()
  const tutor = teacherModel.useTeacher(teacherId)
  useFreshCredits()
  useAskAnew(refreshCredits)
  const comments = usePages(async (page) => {
    const [{ response }] = await Promise.all([
      teacherFeedbackModel.fetchTeacherFeedbackList(teacherId, page, pageSize),
      page === 1 && teacherModel.fetchTeacherInfo(teacherId),
    ])
    const { result = [], total = 0 } = response.teacherFeedbacks ?? {}
    return { items: result, isLast: page * pageSize >= total }
  })
  const isFollowed = !!tutor?.follow?.isFollowed
  const follow = () =>
    teacherModel.followTeacher(teacherId).then(
      // Whoever follows as many as one can sees that the heart stays empty.
      (isDone) => isDone && Toast.show(t('teacher:successfully')),
      () => Toast.show(t('teacher:failed')),
    )
  const readMore = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    comments.loadMore()
  }
  const hasComments = comments.items.length > 0
  return (
    <BasePage
      isAdultStyle
      backgroundProps={{ color: theme.fill_base }}
      navBarProps={{
        fixed: false,
        rightButton: comments.ready && tutor && (
          <Icon
            source={isFollowed ? heartFull : heart}
            label={t(isFollowed ? 'teacher:followed' : 'teacher:follow')}
            style={styles.heart}
            onPress={follow}
          />
        ),
      }}
      showSpin={comments.loading || comments.isLoadingMore}
      load={comments}
      showEmpty={comments.ready && !tutor}
    >
      {tutor && (
        <FlatList
          data={comments.items}
          keyExtractor={({ id }) => String(id)}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
          ListHeaderComponent={
            <>
              <TeacherHead tutor={tutor} />
              <TeacherMediaStrip tutor={tutor} />
              <View style={[styles.about, hasComments && styles.lined]}>
                <Text bold style={styles.title} accessibilityRole="header">
                  {t('teacher:aboutMe')}
                </Text>
                <Text style={styles.bio}>{tutor.bio}</Text>
              </View>
              {hasComments && (
                <Text bold style={[styles.title, styles.comments]} accessibilityRole="header">
                  {t('teacher:comments')}
                </Text>
              )}
            </>
          }
          renderItem={({ item }) => <TeacherFeedbackItem {...item} />}
          ListFooterComponent={
            comments.isLast ? null : (
              <Button
                title="Read 10 more comments"
                titleStyle={styles.moreTitle}
                style={styles.more}
                disabled={comments.isLoadingMore}
                onPress={readMore}
              />
            )
          }
        />
      )}
    </BasePage>
  )
}
export default AdultEnglishTeacherDetailPage

const styles = StyleSheet.create({
  heart: { width: size(44), height: size(44), padding: size(10), alignSelf: 'flex-end' },
  content: { paddingBottom: size(32) },
  about: { gap: size(12), marginHorizontal: size(40), paddingVertical: size(24) },
  lined: { borderBottomWidth: size(1), borderBottomColor: theme.line_color },
  title: { color: theme.text_color_strong, fontSize: theme.font_size_xl },
  bio: { color: theme.text_color_medium, fontSize: theme.font_size_md, lineHeight: size(26) },
  comments: { marginTop: size(24), marginHorizontal: size(40) },
  more: {
    width: size(335),
    height: size(40),
    alignSelf: 'center',
    marginTop: size(16),
    borderRadius: size(12),
    backgroundColor: theme.line_color,
  },
  moreTitle: { color: theme.text_color_medium, fontSize: size(15) },
})
