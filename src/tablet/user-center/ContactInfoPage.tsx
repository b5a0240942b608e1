import { Linking, StyleSheet, View } from 'react-native'
import { HOTLINE } from '@/core/config'
import { countryIsCn, countryIsJp, countryIsKr, getServiceFromCountry, KAKAO_LINE, type TextKey, useTexts } from '@/i18n'
import account from '@/static/code/account.svg'
import lineAccount from '@/static/code/line_account.svg'
import chat from '@/static/user-center/chat.svg'
import mail from '@/static/user-center/mail.svg'
import phone from '@/static/user-center/phone.svg'
import { Picture, type PictureSource } from '../components/picture'
import { Text } from '../components/text'
import { screenScale, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import { DocumentLinks } from './DocumentLinks'
import { PanelPage } from './PanelPage'
import { useProfile } from './useProfile'

/** The account that a family can follow, where the school has one. */
const findCode = (): { picture: PictureSource; caption: TextKey } | undefined => {
  if (countryIsCn()) return { picture: account, caption: 'userCenter:service' }
  return countryIsJp() ? { picture: lineAccount, caption: 'userCenter:line' } : undefined
}

type ContactProps = { icon: PictureSource; title: string; value: string; onPress?(): void }
const Contact = ({ icon, title, value, onPress }: ContactProps) => (
  <Touchable style={styles.contact} disabled={!onPress} onPress={onPress} accessibilityRole={onPress ? 'link' : 'none'}>
    <Picture source={icon} style={styles.icon} />
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.value}>{value}</Text>
  </Touchable>
)

/** Whom a family can ask. The contacts follow the country, the documents the language. */
const ContactInfoPage = () => {
  const t = useTexts()
  const { isAdultStyle } = useProfile()
  const code = findCode()
  const address = getServiceFromCountry()
  return (
    <PanelPage title={t('userCenter:contact')} isAdultStyle={isAdultStyle}>
      {code && (
        <View style={styles.code}>
          <Picture source={code.picture} style={styles.codePicture} />
          <Text style={styles.caption}>{t(code.caption)}</Text>
        </View>
      )}
      {countryIsCn() && <Contact icon={phone} title={t('userCenter:phone')} value={HOTLINE} />}
      {countryIsKr() && <Contact icon={chat} title={t('userCenter:kakao')} value={KAKAO_LINE} />}
      <Contact icon={mail} title={t('userCenter:mail')} value={address} onPress={() => Linking.openURL(`mailto:${address}`)} />
      <DocumentLinks isAdultStyle={isAdultStyle} />
    </PanelPage>
  )
}

export default ContactInfoPage

const size = (design: number) => design * screenScale
const styles = StyleSheet.create({
  code: { alignItems: 'center', marginBottom: size(24) },
  codePicture: { width: size(230), height: size(230) },
  caption: { marginTop: size(12), color: theme.text_color_weak, fontSize: theme.font_size_md },
  contact: {
    minHeight: size(72),
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: screenScale,
    borderTopColor: '#F2F3F4',
  },
  icon: { width: size(32), height: size(32), marginRight: size(16) },
  title: { flex: 1, color: theme.text_color_medium, fontSize: theme.font_size_xl },
  value: { color: theme.text_color_normal, fontSize: theme.font_size_lg },
})
