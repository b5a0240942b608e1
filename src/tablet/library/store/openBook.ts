import { type NavigationProp, StackActions } from '@react-navigation/native'
import { tokenModel } from '@/core/account/tokenModel'
import { SITE_URL } from '@/core/config'
import { userModel } from '@/core/models/userModel'
import { countryIsTrOrOthers, i18n } from '@/i18n'
import { Alert } from '../../components/alert'
import { PurchasePopover } from '../../components/purchasePopover'
import { ifUnpaid } from '../../components/purchasePopover/ifUnpaid'
import { bookVipModel, type ShelvedBook } from '../bookModels'

const offerMembership = () => {
  if (countryIsTrOrOthers()) return Alert.show({ content: i18n.t('studyResource:concatTips') })
  const { id } = userModel.get()
  return PurchasePopover.show({
    // A guest has no number yet: the page tells a parent what to do.
    code: `${SITE_URL}/pages/library${id ? `?learner=${id}` : ''}`,
    title: i18n.t('studyResource:vipTitle'),
    subtitle: i18n.t('studyResource:vipSubtitle'),
    buttonTitle: i18n.t('studyResource:vipBought'),
    onPurchased: () => tokenModel.isLogin() && bookVipModel.getBookVip(false),
  })
}

const isMember = async () => {
  await bookVipModel.getBookVip(false)
  return bookVipModel.isVip()
}

/** Opens a book of the library, or says what is needed for it. */
export const openBook = (
  navigation: Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate' | 'dispatch'>,
  { id, vip }: ShelvedBook,
) => {
  const open = () => navigation.navigate('PictureBookCoverPage', { id })
  if (vip && !bookVipModel.isVip()) return tokenModel.isLogin() ? ifUnpaid(isMember, offerMembership, open) : offerMembership()
  if (tokenModel.isLogin()) return open()
  return Alert.show({
    content: i18n.t('studyResource:loginAdvice'),
    buttons: [
      {
        text: i18n.t('studyResource:login'),
        onPress: () => {
          navigation.dispatch(StackActions.popToTop())
          navigation.navigate('LoginPage')
        },
      },
      { text: i18n.t('studyResource:readOn'), onPress: open },
    ],
  })
}
