import { Image } from 'expo-image'
import { learnerLeft } from '@/core/account/tokenModel'
import { removeRecordings } from '@/core/files/cache'
import { connectApi } from '@/core/http'
import { sendLateReports } from '@/core/models/progressReports'
import { userModel } from '@/core/models/userModel'
import { i18n } from '@/i18n'
import { onConnected } from '@/platform/network'
import { onRecordingLost } from '@/platform/recorder/runRecording'
import { enterPlaybackClassroom } from '@/tablet/classroom'
import { Alert, AlertType } from '@/tablet/components/alert'
import { connectReplay } from '@/tablet/components/playbackButton'
import { Toast } from '@/tablet/components/toast'

// Where something below needs something above, the app brings them together.

learnerLeft.on(removeRecordings)
// A tablet keeps a copy of each picture that it has shown, a child's photos among them.
learnerLeft.on(() => Image.clearDiskCache().catch(() => {}))
userModel.getUserInfo.succeeded.on(sendLateReports)
onConnected(sendLateReports)
onRecordingLost(() => Toast.show(i18n.t('test:recordingLost')))
connectApi({ showFailure: (message) => Alert.show({ type: AlertType.Despair, content: message }) })
connectReplay((replay) => enterPlaybackClassroom(replay))
