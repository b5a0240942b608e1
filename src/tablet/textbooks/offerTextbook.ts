import { tokenModel } from '@/core/account/tokenModel'
import { APPOINTMENT_QR_CODE } from '@/core/constants/appointmentCards'
import { getUrlSymbol } from '@/core/utils/url'
import { i18n } from '@/i18n'
import { PurchasePopover } from '../components/purchasePopover'
import { ifUnpaid } from '../components/purchasePopover/ifUnpaid'
import { Toast } from '../components/toast'
import type { TextbookSeriesItem } from './textbookCourseListModel'
import { textbookModel } from './textbookModel'

/** The page where a textbook is bought, which has to know by whom. */
export const getPurchaseUrl = ({ campaignUrl = '', sChannel = '', sCid = '' }: TextbookSeriesItem, token: string) => {
  const [channel, campaign, buyer] = [sChannel, sCid, token].map(encodeURIComponent)
  return `${campaignUrl}${getUrlSymbol(campaignUrl)}_c=${channel}&cid=${campaign}&token=${buyer}`
}

/** The school answers anew, whatever it said a moment ago. */
const reloadTextbooks = () => {
  textbookModel.getTextbookList.clearThrottle()
  return textbookModel.getTextbookList()
}

/** Shows a family how to get a textbook that it doesn't have, or opens it when it turns out to be theirs. */
export const offerTextbook = (item: TextbookSeriesItem, name: string, open: () => void) => {
  if (!item.campaignUrl) return Toast.show(i18n.t('textbook:disabledTips'))
  if (!item.published) {
    return PurchasePopover.show({ code: APPOINTMENT_QR_CODE.officialAccount, title: i18n.t('textbook:consultService') })
  }
  const isPaid = async () => {
    await reloadTextbooks()
    return textbookModel.get().some(({ courseId, status }) => courseId === item.courseId && status === 0)
  }
  const showCode = () =>
    PurchasePopover.show({
      code: getPurchaseUrl(item, tokenModel.get().access_token),
      title: i18n.t('textbook:purchaseTitle', { name }),
      subtitle: i18n.t('textbook:purchaseSubtitle'),
      buttonTitle: i18n.t('textbook:purchaseComplete'),
      onPurchased: reloadTextbooks,
    })
  ifUnpaid(isPaid, showCode, open)
}
