import { type ReactNode, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CocosProd } from '@/core/constants/classroom'
import type { CourseSeriesId } from '@/core/constants/courses'
import { isFinishedLesson, type LessonStatus } from '@/core/constants/lessons'
import { AppId, findCocosProd } from '@/core/constants/subjects'
import { userModel } from '@/core/models/userModel'
import { getPlaybackRoomId } from '@/core/utils/lessons'
import { countryIsCn, countryIsTh, useTexts } from '@/i18n'
import { size } from '../theme'
import { Touchable } from '../touchable'
import { PrivilegePopover } from './PrivilegePopover'

type Replay = { roomId: number; cocosProd: CocosProd; seriesId: CourseSeriesId }

let enterReplay = (_replay: Replay) => {}
/** The classroom lies above the kit, and hands down the way into a replay. */
export const connectReplay = (enter: typeof enterReplay) => {
  enterReplay = enter
}

type Lesson = { status?: LessonStatus; roomId?: number; roomTypeId?: number; appId?: AppId }

/** The room whose replay a learner is offered: 0 where there is none. */
export const useReplayRoom = ({ status, roomId, roomTypeId, appId = AppId.English }: Lesson) => {
  const isMember = userModel.use(({ userApps }) => !!userApps?.[appId]?.vip)
  const mayAsk = countryIsCn() || countryIsTh() || isMember
  return { isMember, replayRoom: mayAsk && isFinishedLesson(status) ? getPlaybackRoomId(roomId, roomTypeId) : 0 }
}

type PlaybackButtonProps = Lesson & {
  seriesId: CourseSeriesId
  meta?: { cocosProd?: CocosProd } | null
  /** Moves what a family without replays is shown to the left, in design units. */
  marginRight?: number
  children?: ReactNode
}

/** Leads to a finished lesson's replay. Without one nothing shows, not even the content. */
export const PlaybackButton = ({ seriesId, meta, marginRight = 0, children, ...lesson }: PlaybackButtonProps) => {
  const { isMember, replayRoom } = useReplayRoom(lesson)
  const t = useTexts()
  const anchor = useRef<View>(null)
  if (!replayRoom) return null

  const press = () => {
    if (countryIsTh() || isMember) {
      return enterReplay({
        roomId: replayRoom,
        seriesId,
        cocosProd: meta?.cocosProd || findCocosProd(lesson.appId ?? AppId.English),
      })
    }
    anchor.current?.measureInWindow((x, y) => PrivilegePopover.show({ x: x - size(marginRight), y }))
  }
  return (
    <View ref={anchor} collapsable={false}>
      <Touchable
        style={styles.reach}
        onPress={press}
        accessibilityLabel={`${t('lesson:classPlayback')}, ${t('lessonStatus:done')}`}
      >
        {children}
      </Touchable>
    </View>
  )
}

// A finger needs more room than the tag takes.
const styles = StyleSheet.create({ reach: { paddingVertical: size(9), marginVertical: size(-9) } })
