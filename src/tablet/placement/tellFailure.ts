import type { ApiFailure } from '@/core/http'
import { i18n } from '@/i18n'
import { Toast } from '../components/toast'

/** These the school explains itself; whatever else goes wrong is the line. */
const explained = ['invalid.nickname', 'final.level.already.finished']

export const tellFailure = (failure: unknown) => {
  const { businessCode = '', message } = failure as ApiFailure
  Toast.show(explained.includes(businessCode) ? message : i18n.t('common:netError'))
}
