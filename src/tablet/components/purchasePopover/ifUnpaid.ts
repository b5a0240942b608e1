import { i18n } from '@/i18n'
import { CoverSpin } from '../coverSpin'
import { Toast } from '../toast'

/** Asks the school before a code shows: a parent may have paid when it was closed, or with the tablet's line down. */
export const ifUnpaid = async (isPaid: () => Promise<boolean>, offer: () => void, open: () => void) => {
  CoverSpin.show()
  const answer = await isPaid().catch(() => undefined)
  CoverSpin.hide()
  if (answer === undefined) Toast.show(i18n.t('common:netError'))
  else if (answer) open()
  else offer()
}
