import { logLine } from '@/core/diagnostics/logLine'
import { i18n } from '@/i18n'
import { device } from '@/platform/device'
import { Alert, AlertType } from './components/alert'

/** iPads before "iPad3,4" cannot run a class. */
export const isTooOld = (modelId: string) => {
  const id = modelId.toLowerCase()
  const generation = Number(id.match(/\d+/)?.[0] ?? 0)
  const variant = Number(id.match(/\d+$/)?.[0] ?? 0)
  return id.startsWith('ipad') && 10 * generation + variant < 34
}

/** Tells the owner of a tablet that is too old for classes, and whoever asks. */
export const checkDevicePerformance = () => {
  logLine('device id = ', device.modelId.toLowerCase())
  const tooOld = isTooOld(device.modelId)
  if (tooOld) Alert.show({ type: AlertType.Despair, content: i18n.t('error:invalidDevice') })
  return tooOld
}
