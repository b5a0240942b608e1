import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { verifyCodeModel } from '@/core/account/verifyCodeModel'
import { validate } from '@/core/constants/validation'
import { getValidateKeyFromCountry, i18n, isJa, isKo, useTexts } from '@/i18n'
import { Text } from '../components/text'
import { theme } from '../components/theme'
import { Toast } from '../components/toast'

const lockTime = 10_000

/** Offers to have the code read out by a call, for whoever got no SMS. */
export const VoiceCodeLine = ({ phone }: { phone: string }) => {
  const t = useTexts()
  /** The number that is being called; another one may be called at once. */
  const [called, setCalled] = useState<string>()
  useEffect(() => {
    if (!called) return
    const timer = setTimeout(() => setCalled(undefined), lockTime)
    return () => clearTimeout(timer)
  }, [called])

  const call = async () => {
    if (called === phone) return Toast.show(i18n.t('login:voiceVerifyTip2'))
    const error = validate(getValidateKeyFromCountry(), phone)
    if (error) return Toast.show(i18n.t(error))
    await verifyCodeModel.loginVoiceCode(phone).then(
      () => {
        Toast.show(i18n.t('login:voiceVerifyTip1'))
        setCalled(phone)
      },
      () => setCalled(undefined),
    )
  }

  return (
    <Text style={styles.text} onPress={call} accessibilityRole="button">
      {t('login:voiceCodeTips1')}
      <Text style={styles.link}>{t('login:voiceCodeTips2')}</Text>
      {(isKo() || isJa()) && t('login:voiceCodeTips3')}
    </Text>
  )
}

const styles = StyleSheet.create({
  text: { color: theme.text_color_normal, fontSize: theme.font_size_md },
  link: { color: theme.adultPrimary, fontSize: theme.font_size_md },
})
