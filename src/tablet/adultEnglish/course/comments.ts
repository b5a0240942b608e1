import { eventEmitter } from '@/core/events'
import type { AppointmentHistoryRecord } from '@/core/models/appointmentHistoryModel'
import { COMMENT_WATCH_STORAGE, storage } from '@/core/storage'
import type { Navigation } from '../../routes'

export const getCommentWatchStatus = (roomId: number) => storage.has(COMMENT_WATCH_STORAGE, String(roomId))

type CommentOptions = { navigation: Navigation; appointment: AppointmentHistoryRecord }

/** Opens what the learner says of a class, and remembers that it was opened. */
export const handleClickCommentIcon = async ({ navigation, appointment }: CommentOptions) => {
  const { roomId } = appointment
  await storage.note(COMMENT_WATCH_STORAGE, String(roomId)).catch(() => {})
  eventEmitter.emit('COMMENT_WATCH_EVENT', roomId)
  navigation.navigate('AdultEnglishCommentPage', { appointment })
}
