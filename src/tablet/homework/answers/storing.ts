import { tokenModel } from '@/core/account/tokenModel'
import { classroomModel } from '@/core/models/classroomModel'
import { uploadFileModel } from '@/core/models/uploadFileModel'
import { getRootUrl } from '@/core/utils/url'
import { i18n } from '@/i18n'
import { Alert, AlertType } from '../../components/alert'
import { CoverSpin } from '../../components/coverSpin'

export type AnswerKind = 'photo' | 'recording' | 'video'

/** Under which key the school stores each kind. */
const HOMEWORK_ALI_YUN_KEY = { photo: 'homework-image', recording: 'homework-sound', video: 'homework-video' } as const
const types = { photo: 'image/jpeg', recording: 'audio/mp3', video: 'video/mp4' } as const

export const isRecording = (url = '') => /\.(mp3|wav)$/i.test(getRootUrl(url))
/** It lies in the school's store, and no longer only on the device. */
export const isStored = (url: string) => /^https?:/.test(url)

/** Hands a file to the school's store, while nothing else can be touched. Resolves with its address, or with nothing when that failed. */
export const store = async (kind: AnswerKind, path: string, filename?: string) => {
  CoverSpin.show()
  const url = await uploadFileModel.uploadFile(HOMEWORK_ALI_YUN_KEY[kind], { uri: path, type: types[kind], filename })
  CoverSpin.hide()
  return url
}

/** A failure may come when the learner is in class by now, or has signed out. */
const canAsk = () => tokenModel.isLogin() && !classroomModel.get().isEnter

/** Tells that a file could not be stored. The back key means no. */
export const askAgain = (content: string, tryAgain: () => void) => {
  if (!canAsk()) return
  Alert.show({
    type: AlertType.Despair,
    content,
    buttons: [{ text: i18n.t('homework:cancel') }, { text: i18n.t('homework:uploadAgain'), onPress: tryAgain }],
    dismissOnHardwareBackPress: true,
    catchHardwareBack: true,
  })
}
