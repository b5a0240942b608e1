import { learnerLeft } from '@/core/account/tokenModel'
import { removeRecordings } from '@/core/files/cache'
import { connectApi } from '@/core/http'
import { enterPlaybackClassroom } from '@/tablet/classroom'
import { Alert, AlertType } from '@/tablet/components/alert'
import { connectReplay } from '@/tablet/components/playbackButton'

// Where something below needs something above, the app brings them together.

learnerLeft.on(removeRecordings)
connectApi({ showFailure: (message) => Alert.show({ type: AlertType.Despair, content: message }) })
connectReplay((replay) => enterPlaybackClassroom(replay))
