import { CONTRACT_PROTOCOL, CONTRACT_PROTOCOL_EN, PRIVACY_PROTOCOL, PRIVACY_PROTOCOL_EN } from '@/core/config'
import { i18n, isCn } from '@/i18n'

/** The documents that a family agrees to, as the web page wants them. */
export const getUserTerms = () => ({
  url: isCn() ? CONTRACT_PROTOCOL : CONTRACT_PROTOCOL_EN,
  title: i18n.t('login:userTermsTitle'),
})
export const getPrivacyPolicy = () => ({
  url: isCn() ? PRIVACY_PROTOCOL : PRIVACY_PROTOCOL_EN,
  title: i18n.t('login:privacyPolicyTitle'),
})
