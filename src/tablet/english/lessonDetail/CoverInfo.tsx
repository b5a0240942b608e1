import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CourseId, CourseSeriesId } from '@/core/constants/courses'
import { AppId, findCocosProd } from '@/core/constants/subjects'
import { appointmentModel } from '@/core/models/appointmentModel'
import type { LessonInfo } from '@/core/models/lessonModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { userModel } from '@/core/models/userModel'
import { filterOnlineAppointments, getPlaybackRoomId, getWholeUrl, isAttendAppointment } from '@/core/utils'
import { countryIsTh, isCn, useTexts } from '@/i18n'
import { canEnterClassroom, enterPlaybackClassroom } from '../../classroom'
import { Button } from '../../components/button'
import { Picture } from '../../components/picture'
import { ReplayButton } from '../../components/playbackButton/ReplayButton'
import { I18nText, Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { LessonCover } from './LessonCover'
import { hasDrawnCover, isPhonicsLesson } from './lessonLook'
import { type Tip, TipsLamp } from './TipsLamp'

const { DailySpelling, Vocation } = CourseSeriesId

/** Where the learner had the lesson, if its replay can be watched. */
const usePlaybackRoom = ({ id, chapter }: LessonInfo) => {
  const isVip = userModel.use(({ vip }) => !!vip)
  const { roomId, roomTypeId } = userLessonModel.use((lessons) => lessons[id]) ?? {}
  const hasReplays = countryIsTh() || isVip || chapter?.course.seriesId === DailySpelling
  return hasReplays ? getPlaybackRoomId(roomId, roomTypeId) : 0
}

const enterReplay = ({ chapter }: LessonInfo, roomId: number) => {
  const { seriesId, meta } = chapter?.course ?? {}
  enterPlaybackClassroom({ roomId, seriesId, cocosProd: meta?.cocosProd || findCocosProd(AppId.English) })
}

type CoverInfoProps = {
  lesson: LessonInfo
  unitIndex?: number
  /** With one teacher alone, who decides what the lesson is for. */
  isOneToOne?: boolean
  tips: Tip[]
  children?: ReactNode
}

/** The left side of a lesson's page: what it is called and what it is for, and the way into its class. */
export const CoverInfo = ({ lesson, unitIndex, isOneToOne = false, tips, children }: CoverInfoProps) => {
  const t = useTexts()
  // What stands on the cover comes with it.
  const [isLoaded, setIsLoaded] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  const timestampDiff = userModel.use((user) => user.timestampDiff)
  const booked = filterOnlineAppointments(appointmentModel.use())?.find((appointment) => appointment.lesson.id === lesson.id)
  const roomId = usePlaybackRoom(lesson)

  const { id: courseId, seriesId } = lesson.chapter?.course ?? {}
  const isDrawn = hasFailed || hasDrawnCover(lesson)
  const isAimless = isOneToOne || courseId === CourseId.VipReadingMidLevel
  const showsAim = !isAimless && !(seriesId === Vocation && lesson.coverUri)
  const showsEntry = !!booked && showsAim
  const showsReplay = !booked && !!roomId && (isAimless || showsAim)
  const isAboutWords = courseId === CourseId.SightWords

  return (
    <View style={styles.card}>
      {isDrawn ? (
        <LessonCover lesson={lesson} unitIndex={unitIndex} isLoaded={isLoaded} onLoad={() => setIsLoaded(true)} />
      ) : (
        <Picture
          source={{ uri: getWholeUrl(lesson.coverUri) }}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
          onLoad={() => setIsLoaded(true)}
          onError={() => setHasFailed(true)}
        />
      )}
      {!isDrawn && !!roomId && seriesId === DailySpelling && (
        <View style={styles.replayOnCover}>
          <ReplayButton onPress={() => enterReplay(lesson, roomId)} />
        </View>
      )}
      {isLoaded && !isPhonicsLesson(lesson) && (
        <View style={[styles.content, isAboutWords && styles.lowerContent]}>
          {showsAim && (
            <>
              <View style={[styles.head, isAboutWords && styles.movedHead]}>
                <Text bold style={styles.headText}>
                  {t('lesson:lessonAim')}
                </Text>
                {tips.length > 0 && <TipsLamp tips={tips} />}
              </View>
              <I18nText numberOfLines={showsEntry || showsReplay ? 2 : 3} style={[styles.aim, !!booked && styles.fixedAim]}>
                {isCn() ? lesson.descriptionCN : lesson.description}
              </I18nText>
            </>
          )}
          {showsEntry && (
            <Button
              title={t('lesson:goClassroom')}
              disabled={!isAttendAppointment(booked, timestampDiff)}
              style={styles.entry}
              backgroundColors={isAttendAppointment(booked, timestampDiff) ? theme.golden : undefined}
              onPress={() => canEnterClassroom(booked)}
            />
          )}
          {showsReplay && <ReplayButton onPress={() => enterReplay(lesson, roomId)} />}
        </View>
      )}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { width: size(487), height: '100%', minHeight: size(834) },
  content: { position: 'absolute', bottom: size(364), left: size(30), height: size(170) },
  lowerContent: { bottom: size(350) },
  head: { width: size(300), flexDirection: 'row', alignItems: 'center', gap: size(8) },
  movedHead: { marginLeft: size(20) },
  headText: { color: theme.text_color_strong, fontSize: theme.font_size_xl },
  aim: {
    width: size(300),
    marginTop: size(4),
    marginBottom: size(16),
    color: theme.text_color_medium,
    fontSize: theme.font_size_md,
    lineHeight: size(22),
  },
  fixedAim: { height: size(44) },
  entry: {
    width: size(244),
    height: size(56),
    borderRadius: size(28),
    backgroundColor: theme.disabledColor,
  },
  replayOnCover: { position: 'absolute', top: size(400), left: size(150) },
})
