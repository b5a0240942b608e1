import { ATTEND_APPOINTMENT_SECONDS } from '@/core/constants/classClock'
import { i18n, type TextKey } from '@/i18n'
import { Alert } from '../components/alert'

type TooEarly = { seconds?: number; cancel?: TextKey; openLesson(): void }

/** A class opens so many seconds before its start. Until then there is its lesson to look at. */
export const offerLesson = ({ seconds = ATTEND_APPOINTMENT_SECONDS, cancel = 'home:enterRoomCancel', openLesson }: TooEarly) => {
  Alert.show({
    content: i18n.t('home:canEnterRoom', { minutes: seconds / 60 }),
    buttons: [{ text: i18n.t(cancel) }, { text: i18n.t('home:enterRoomLessonDetail'), onPress: openLesson }],
  })
}
