import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { passportModel } from '@/core/account/passportModel'
import { saveResetPassword } from '@/core/account/rememberedPassword'
import { type ApiFailure, createOnceOnly } from '@/core/http'
import { i18n } from '@/i18n'
import { Alert, AlertType } from '../components/alert'

type Reset = {
  account: Parameters<typeof passportModel.tryPassword>[0]
  password: string
  send(): Promise<unknown>
  /** Where a login form finds the password that it fills in. */
  passwordEntry: string
}

/** Sets a new password. Its code is used up the first time: whoever has no answer finds out with a login whether it holds. */
export const useReset = () => {
  const navigation = useNavigation()
  const [once] = useState(createOnceOnly)
  const isUnsure = useRef(false)
  return async ({ account, password, send, passwordEntry }: Reset) => {
    const holds = async () => {
      // A mistyped code needs no login that fails.
      if (!isUnsure.current) return false
      return passportModel.tryPassword(account, password).then(
        () => true,
        (failure: ApiFailure) => {
          if (!failure.httpStatus) throw failure
          return false
        },
      )
    }
    const sendAndHear = () =>
      send().catch((failure: ApiFailure) => {
        isUnsure.current ||= (failure.httpStatus ?? 500) >= 500
        throw failure
      })
    try {
      await once(sendAndHear, holds)
    } catch (failure) {
      return Alert.show({ type: AlertType.Despair, content: (failure as ApiFailure).message })
    }
    saveResetPassword(passwordEntry, password)
    Alert.show({
      content: i18n.t('login:passwordResetSuccess'),
      buttons: [{ text: i18n.t('common:confirm'), onPress: () => navigation.isFocused() && navigation.goBack() }],
    })
  }
}
