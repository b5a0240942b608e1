import { ATTEND_APPOINTMENT_SECONDS } from '@/core/constants/classClock'
import { i18n, type TextKey } from '@/i18n'
import { Alert, type AlertButton, type AlertReturn } from '../components/alert'

let last: AlertReturn | undefined

type Words = { text?: TextKey; seconds?: number; buttons?: AlertButton[] }

/** A class opens so many seconds before its start. */
export const tellTooEarly = ({ text = 'home:canEnterRoom', seconds = ATTEND_APPOINTMENT_SECONDS, buttons }: Words = {}) => {
  last = Alert.show({ content: i18n.t(text, { minutes: seconds / 60 }), buttons })
}
/** Once the class calls, that is no longer true, and would lie over the class. */
export const takeBackTooEarly = () => last?.sibling.destroy()

type Offer = { seconds?: number; cancel?: TextKey; openLesson(): void }

/** Until then there is its lesson to look at. */
export const offerLesson = ({ seconds, cancel = 'home:enterRoomCancel', openLesson }: Offer) =>
  tellTooEarly({
    seconds,
    buttons: [{ text: i18n.t(cancel) }, { text: i18n.t('home:enterRoomLessonDetail'), onPress: openLesson }],
  })
