import { ScrollView, StyleSheet, View } from 'react-native'
import { getPrimaryColor } from '@/core/utils'
import { useTexts } from '@/i18n'
import { useDialogFocus } from '@/platform/dialogFocus'
import { exitApp } from '@/platform/exit'
import { Button } from '../components/button'
import { backdrop, getDialogLook } from '../components/dialogLook'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { getPrivacyPolicy, getUserTerms } from '../documents'

type HomeAgreementModalProps = {
  isAdultStyle: boolean
  onAgree(): void
  onOpenPage(page: { url: string; title: string }): void
}

/** The terms and the privacy policy, to agree to or to leave. Nothing behind it can be touched. */
export const HomeAgreementModal = ({ isAdultStyle, onAgree, onOpenPage }: HomeAgreementModalProps) => {
  const t = useTexts()
  const dialog = useDialogFocus()
  const look = getDialogLook(isAdultStyle)
  const link = { color: isAdultStyle ? getPrimaryColor(false) : theme.brandPrimary }
  return (
    <View
      ref={dialog}
      style={[backdrop, styles.layer]}
      role="alertdialog"
      aria-modal
      aria-label={t('homeAgreementModal:title')}
      testID="agreement"
    >
      <View style={[styles.box, look.card]}>
        <Text bold style={styles.title}>
          {t('homeAgreementModal:title')}
        </Text>
        <ScrollView contentContainerStyle={styles.paragraphs}>
          <Text style={styles.text}>{t('homeAgreementModal:content_1')}</Text>
          <Text style={styles.text}>
            {t('homeAgreementModal:content_2_0')}
            <Text style={[styles.text, link]} onPress={() => onOpenPage(getUserTerms())} accessibilityRole="link">
              {t('homeAgreementModal:content_2_1')}
            </Text>
            {t('homeAgreementModal:content_2_2')}
            <Text style={[styles.text, link]} onPress={() => onOpenPage(getPrivacyPolicy())} accessibilityRole="link">
              {t('homeAgreementModal:content_2_3')}
            </Text>
            {t('homeAgreementModal:content_2_4')}
            {t('homeAgreementModal:content_2_5')}
          </Text>
          <Text style={styles.text}>{t('homeAgreementModal:content_3_1')}</Text>
          <Text style={styles.text}>{t('homeAgreementModal:content_3_2')}</Text>
          <Text style={styles.text}>
            {t('homeAgreementModal:content_4_0')}
            {t('homeAgreementModal:content_4_1')}
            {t('homeAgreementModal:content_4_2')}
          </Text>
          <Text style={styles.text}>{t('homeAgreementModal:content_5')}</Text>
        </ScrollView>
        <View style={styles.buttons}>
          <Button
            title={t('homeAgreementModal:disagree')}
            titleStyle={[styles.buttonText, look.otherTitle]}
            style={[styles.button, look.other]}
            onPress={exitApp}
          />
          <Button
            title={t('homeAgreementModal:agree')}
            titleStyle={styles.buttonText}
            style={[styles.button, look.main]}
            onPress={onAgree}
          />
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { zIndex: 90 },
  box: { width: size(640), maxHeight: '88%', padding: size(36) },
  title: { marginBottom: size(20), color: theme.text_color_strong, fontSize: theme.font_size_xxl, textAlign: 'center' },
  paragraphs: { gap: size(14) },
  text: { color: theme.text_color_medium, fontSize: size(17), lineHeight: size(27) },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: size(28) },
  button: { width: size(270), height: size(60) },
  buttonText: { fontSize: theme.font_size_xl },
})
