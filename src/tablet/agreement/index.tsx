import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { tokenModel } from '@/core/account/tokenModel'
import { deviceBus } from '@/core/events'
import { appIdModel } from '@/core/models/appIdModel'
import { STORAGE_HOME_AGREEMENT_AND_POLICY, storage } from '@/core/storage'
import { countryIsChinaMainland } from '@/i18n'
import { type OverlayHandle, showOverlay } from '../components/overlay'
import type { Navigation } from '../routes'
import { HomeAgreementModal } from './HomeAgreementModal'

/** In mainland China nothing that reports to anyone may start before the family has agreed. */
export const checkAgreementAndPolicyVisible = async () =>
  countryIsChinaMainland() && !(await storage.has(STORAGE_HOME_AGREEMENT_AND_POLICY))

type Actions = { onAgree(): void; onOpenPage(page: { url: string; title: string }): void }

export const agreementAndPolicyAlert = {
  /** Set exactly while the question is on screen. */
  sibling: undefined as OverlayHandle | undefined,

  show({ onAgree, onOpenPage }: Actions) {
    const close = () => agreementAndPolicyAlert.remove()
    agreementAndPolicyAlert.sibling = showOverlay(
      <HomeAgreementModal
        isAdultStyle={!appIdModel.get().isMultiSubjectUser}
        onAgree={() => {
          storage.note(STORAGE_HOME_AGREEMENT_AND_POLICY)
          close()
          onAgree()
        }}
        onOpenPage={(page) => {
          close()
          onOpenPage(page)
        }}
      />,
      { isOfApp: true },
    )
  },
  remove() {
    agreementAndPolicyAlert.sibling?.destroy()
    agreementAndPolicyAlert.sibling = undefined
  },
}

/** Asks for consent when the home page comes into view, and again after each visit to one of the documents. */
export const AgreementAndPolicyController = () => {
  const navigation = useNavigation<Navigation>()
  const isDue = useRef(true)

  useEffect(() => {
    const onAgree = () => {
      deviceBus.emit('EVENT_AGREEMENT_MODAL_CHECK')
      if (!tokenModel.isLogin()) navigation.navigate('LoginPage')
    }
    const onOpenPage = (page: { url: string; title: string }) => {
      isDue.current = true
      navigation.navigate('WebPage', page)
    }
    const check = async () => {
      if (!isDue.current) return
      isDue.current = false
      if (await checkAgreementAndPolicyVisible()) agreementAndPolicyAlert.show({ onAgree, onOpenPage })
    }
    check()
    const unsubscribe = navigation.addListener('focus', check)
    return () => {
      unsubscribe()
      agreementAndPolicyAlert.remove()
    }
  }, [navigation])
  return null
}
