import { checkCountByStorage, saveCountToStorage } from '@/core/account/rememberedLogin'
import { ClassroomType, type CocosProd } from '@/core/constants/classroom'
import { PLAYBACK_STORAGE_EXTRA_DATA } from '@/core/constants/lessons'
import { STORAGE_CLASSROOM_PLAYBACK_TIPS } from '@/core/storage'
import { i18n } from '@/i18n'
import { Alert } from '../components/alert'
import { enterClassroom } from './enterClassroom'

type Replay = { roomId: number; cocosProd: CocosProd; cocosBgColor?: string; seriesId?: number }

/** Opens the replay of a class. Now and then the learner is told first that replays are not kept for ever. */
export const enterPlaybackClassroom = async ({ seriesId = 0, ...replay }: Replay) => {
  const enter = () => enterClassroom({ ...replay, seriesId, roomType: ClassroomType.Playback })
  if (!(await checkCountByStorage(STORAGE_CLASSROOM_PLAYBACK_TIPS, PLAYBACK_STORAGE_EXTRA_DATA))) return enter()
  const onPress = () => {
    saveCountToStorage(STORAGE_CLASSROOM_PLAYBACK_TIPS)
    enter()
  }
  Alert.show({ content: i18n.t('other:playbackTips'), buttons: [{ text: i18n.t('other:gotIt'), onPress }] })
}
