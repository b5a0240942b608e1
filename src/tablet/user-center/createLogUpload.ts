import { i18n, type TextKey } from '@/i18n'
import { uploadNativeLog } from '@/platform/nativeLog'
import { Alert, AlertType } from '../components/alert'

/** Nobody waits longer than this. The upload itself goes on. */
const longestWait = 5000

const tell = (type: AlertType, text: TextKey) => {
  Alert.show({ type, content: i18n.t(text) })
}
/** Shells answer in two ways: with an error number, where 0 is none, or with whether it worked. */
const isSuccess = (answer: unknown) => (typeof answer === 'number' ? answer === 0 : !!answer)

/** Sends the device's log to the school, one at a time. */
export const createLogUpload = (onLoading: (isLoading: boolean) => void) => {
  let isBusy = false
  let guard: ReturnType<typeof setTimeout>
  const finish = () => {
    clearTimeout(guard)
    isBusy = false
    onLoading(false)
  }
  return {
    async send(userId?: number) {
      if (!uploadNativeLog) return tell(AlertType.Despair, 'userCenter:sendLogNull')
      if (isBusy) return tell(AlertType.Happy, 'userCenter:sendLogging')
      if (!userId) return
      isBusy = true
      guard = setTimeout(finish, longestWait)
      onLoading(true)
      const isSent = await uploadNativeLog(String(userId)).then(isSuccess, () => false)
      finish()
      if (isSent) tell(AlertType.Happy, 'userCenter:sendLogSuccess')
      else tell(AlertType.Despair, 'userCenter:sendLogFail')
    },
    stop: () => clearTimeout(guard),
  }
}
