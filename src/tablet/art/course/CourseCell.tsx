import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { isFinishedLesson } from '@/core/constants/lessons'
import { AppId } from '@/core/constants/subjects'
import { courseModel } from '@/core/models/courseModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { userModel } from '@/core/models/userModel'
import { getLessonName, getPlaybackRoomId } from '@/core/utils'
import { useTexts } from '@/i18n'
import playback from '@/static/icons/playback.svg'
import { DefaultImage } from '../../components/defaultImage'
import { LessonProgressStatusTag } from '../../components/lessonProgressStatusTag'
import { Picture } from '../../components/picture'
import { PlaybackButton } from '../../components/playbackButton'
import { SlideIn } from '../../components/slideIn'
import { I18nText, Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import type { ShownCourse } from '../../courses/chooseCourse'
import type { ArtLesson } from './artUnits'
import { getArtColor } from './levelLook'

/** How far a lesson is; members can watch a finished one again. */
const StatusChip = ({ lesson: { id, status }, course }: { lesson: ArtLesson; course: ShownCourse }) => {
  const isMember = userModel.use(({ userApps }) => !!userApps?.[AppId.Art]?.vip)
  const { roomId, roomTypeId } =
    userCourseModel.use((courses) => courses[course.id]?.find(({ lessonId }) => lessonId === id)) ?? {}
  const meta = courseModel.use((courses) => courses[course.id]?.meta)
  if (!isMember || !isFinishedLesson(status) || !getPlaybackRoomId(roomId, roomTypeId)) {
    return <LessonProgressStatusTag status={status} style={styles.still} />
  }
  const replay = { roomId, roomTypeId, status, seriesId: course.seriesId, appId: AppId.Art, meta }
  return (
    <PlaybackButton {...replay}>
      <LessonProgressStatusTag status={status} icon={<Picture source={playback} style={styles.playback} />} />
    </PlaybackButton>
  )
}

type CourseCellProps = {
  lesson: ArtLesson /** The place in the unit, from 0. */
  index: number
  course: ShownCourse
  isCard?: boolean
}

/** A lesson of the unit. On a card of its own it stands over a large picture. */
export const CourseCell = ({ lesson, index, course, isCard = false }: CourseCellProps) => {
  const navigation = useNavigation()
  const { id: lessonId, name, logoUri, description } = lesson
  const title = getLessonName(name)
  const open = () =>
    navigation.navigate('LessonDetailPage', { lessonId, levelColor: getArtColor(course.level), seriesId: course.seriesId })
  return (
    <SlideIn x={size(508)} duration={88 * (index + 1)} style={[styles.cell, isCard && styles.card]}>
      <Touchable style={StyleSheet.absoluteFill} onPress={open} accessibilityLabel={title} />
      <DefaultImage url={logoUri} defaultImageScale={0.5} style={styles.picture} />
      <View style={[styles.text, !isCard && index % 4 !== 3 && styles.underlined]}>
        <View style={styles.head}>
          <View style={styles.heading}>
            <I18nText isBold numberOfLines={1} style={styles.title}>
              {title}
            </I18nText>
          </View>
          <StatusChip lesson={lesson} course={course} />
        </View>
        <View style={styles.still}>
          <I18nText numberOfLines={isCard ? 2 : 3} style={styles.description}>
            {description}
          </I18nText>
        </View>
      </View>
    </SlideIn>
  )
}

/** A lesson to try fills the page with its picture. Above another one it lets that look in. */
export const TrialCourseCell = ({ isLast, ...cell }: Omit<CourseCellProps, 'isCard'> & { isLast: boolean }) => {
  const t = useTexts()
  const { logoHDUri, logoUri } = cell.lesson
  return (
    <View style={[styles.trial, !isLast && styles.above]}>
      <DefaultImage url={logoHDUri || logoUri} style={styles.scene} />
      <CourseCell {...cell} isCard />
      <View style={styles.badge}>
        <Text bold style={styles.badgeText}>
          {t('course:trail')}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  cell: {
    width: size(508),
    height: size(140),
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: size(32),
    paddingRight: size(24),
  },
  card: {
    position: 'absolute',
    right: size(36),
    bottom: size(36),
    width: size(402),
    paddingHorizontal: size(20),
    borderRadius: size(24),
    backgroundColor: theme.fill_base,
    boxShadow: `0 ${size(5)}px 0 rgba(11, 79, 122, 0.14)`,
  },
  picture: { width: size(86), height: size(100), borderRadius: size(12), pointerEvents: 'none' },
  text: {
    flex: 1,
    height: '100%',
    marginLeft: size(16),
    paddingTop: size(20),
    gap: size(6),
    borderBottomWidth: theme.border_width_sm,
    borderColor: 'transparent',
    pointerEvents: 'box-none',
  },
  underlined: { borderColor: theme.divider_color },
  head: { minHeight: size(32), flexDirection: 'row', alignItems: 'center', gap: size(12), pointerEvents: 'box-none' },
  still: { pointerEvents: 'none' },
  heading: { flex: 1, pointerEvents: 'none' },
  title: { color: theme.text_color_strong, fontSize: size(21) },
  description: { color: theme.text_color_normal, fontSize: theme.font_size_md, lineHeight: size(22) },
  playback: { width: size(18), height: size(18), marginRight: size(4) },
  trial: { width: size(1016), height: size(681), overflow: 'hidden', borderRadius: theme.radius_xl },
  above: { height: size(640) },
  scene: { width: '100%', height: '100%' },
  badge: {
    position: 'absolute',
    top: size(28),
    left: size(28),
    paddingHorizontal: size(18),
    paddingVertical: size(8),
    borderRadius: size(20),
    backgroundColor: theme.brandYellow,
  },
  badgeText: { color: theme.text_color_inverse, fontSize: theme.font_size_xl },
})
