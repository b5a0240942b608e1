/*
 * Covers the screen with the user terms and the privacy policy until the learner decides.
 * Disagreeing leaves the app, while agreeing and opening a document are handed to the caller. The
 * component keeps no state, so it stays until the caller stops rendering it. One flag switches
 * corners and colours between the adult and the child's look, and the layout is shared.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { getPrimaryColor } from '@/core/utils'
import { useTexts } from '@/i18n'
import { exitApp } from '@/platform/exit'
import { Button } from '../../components/button'
import { Text } from '../../components/text'
import { screenScale, theme } from '../../components/theme'
import { getPrivacyPolicy, getUserTerms } from '../../documents'

/**
 * `onAgree` has to both record the consent, if it is to last, and take the modal away.
 * `onOpenPage` gets the address and title of the document whose link was pressed.
 */
type HomeAgreementModalProps = {
  isAdultStyle: boolean
  onAgree(): void
  onOpenPage(page: { url: string; title: string }): void
}

/** The terms and the privacy policy, to agree to or to leave. Nothing behind it can be touched. */
export const HomeAgreementModal = ({ isAdultStyle, onAgree, onOpenPage }: HomeAgreementModalProps) => {
  const t = useTexts()
  // Both sheets are defined further down, which works because they are read at render time, when
  // the module has finished loading.
  const look = isAdultStyle ? adult : kid
  // For adults the links have the colour of the agree button, as both come from
  // `getPrimaryColor(false)`.
  const link = { color: isAdultStyle ? getPrimaryColor(false) : theme.brandPrimary }
  // Only the paragraphs scroll. Title and buttons lie outside the scroll view, so both choices
  // stay in reach however long the text is. The links are texts nested in a text, which lets them
  // wrap within the sentence.
  return (
    <View style={styles.layer} aria-modal accessibilityRole="alert" testID="agreement">
      <View style={[styles.box, look.box]}>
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
            titleStyle={[styles.buttonText, look.disagreeText]}
            style={[styles.button, look.button, look.disagree]}
            onPress={exitApp}
          />
          <Button
            title={t('homeAgreementModal:agree')}
            titleStyle={styles.buttonText}
            style={[styles.button, look.button, { backgroundColor: getPrimaryColor(!isAdultStyle) }]}
            onPress={onAgree}
          />
        </View>
      </View>
    </View>
  )
}

/**
 * Scales a design measure to the screen: at a `screenScale` of 0.5, 640 becomes 320.
 */
const size = (design: number) => design * screenScale

/**
 * Needs the same keys as `adult`, since `look` may be either. These styles come after the shared
 * ones in each style array and win where both set a property.
 */
const kid = StyleSheet.create({
  box: { borderRadius: size(36) },
  button: { borderRadius: size(30) },
  disagree: { backgroundColor: theme.subPrimary },
  disagreeText: { color: '#27BFFA' },
})
const adult = StyleSheet.create({
  box: { borderRadius: size(12) },
  button: { borderRadius: size(12) },
  disagree: { backgroundColor: '#F2F3F4' },
  disagreeText: { color: '#4B4F57' },
})
/**
 * The padding leaves 640 - 2 * 36 = 568 for the content. Two buttons of 270 take 540 of it, and
 * `space-between` puts the other 28 between them. A wider button or padding has to fit this sum.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 90,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  box: { width: size(640), maxHeight: '88%', padding: size(36), backgroundColor: theme.fill_base },
  title: { marginBottom: size(20), color: theme.text_color_strong, fontSize: theme.font_size_xxl, textAlign: 'center' },
  paragraphs: { gap: size(14) },
  text: { color: theme.text_color_medium, fontSize: size(17), lineHeight: size(27) },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: size(28) },
  button: { width: size(270), height: size(60) },
  buttonText: { fontSize: theme.font_size_xl },
})
