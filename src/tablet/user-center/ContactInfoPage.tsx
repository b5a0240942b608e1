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
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import { DocumentLinks } from './DocumentLinks'
import { UserCenterFrame } from './UserCenterFrame'
import { useProfile } from './useProfile'

/** The account that a family can follow, where the school has one. */
const findCode = (): { picture: PictureSource; caption: TextKey } | undefined => {
  if (countryIsCn()) return { picture: account, caption: 'userCenter:service' }
  return countryIsJp() ? { picture: lineAccount, caption: 'userCenter:line' } : undefined
}

type Contact = { icon: PictureSource; title: TextKey; value: string; onPress?(): void }

/** The contacts follow the country, the documents the language. */
const getContacts = (): Contact[] => {
  const address = getServiceFromCountry()
  return [
    ...(countryIsCn() ? [{ icon: phone, title: 'userCenter:phone' as const, value: HOTLINE }] : []),
    ...(countryIsKr() ? [{ icon: chat, title: 'userCenter:kakao' as const, value: KAKAO_LINE }] : []),
    { icon: mail, title: 'userCenter:mail', value: address, onPress: () => Linking.openURL(`mailto:${address}`) },
  ]
}

/** Whom a family can ask. */
const ContactInfoPage = () => {
  const t = useTexts()
  const { isAdultStyle } = useProfile()
  const code = findCode()
  return (
    <UserCenterFrame title={t('userCenter:contact')} isAdultStyle={isAdultStyle}>
      {code && (
        <View style={styles.code}>
          <Picture source={code.picture} style={styles.codePicture} />
          <Text style={styles.caption}>{t(code.caption)}</Text>
        </View>
      )}
      {getContacts().map(({ icon, title, value, onPress }, index) => (
        <Touchable
          key={title}
          style={[styles.contact, (code || index > 0) && styles.separated]}
          disabled={!onPress}
          onPress={onPress}
          accessibilityRole={onPress ? 'link' : 'none'}
        >
          <Picture source={icon} style={styles.icon} />
          <Text style={styles.title}>{t(title)}</Text>
          <Text style={styles.value}>{value}</Text>
        </Touchable>
      ))}
      <DocumentLinks isAdultStyle={isAdultStyle} />
    </UserCenterFrame>
  )
}

export default ContactInfoPage

const styles = StyleSheet.create({
  code: { alignItems: 'center', marginBottom: size(24) },
  codePicture: { width: size(230), height: size(230) },
  caption: { marginTop: size(12), color: theme.text_color_normal, fontSize: theme.font_size_md },
  contact: { minHeight: size(72), flexDirection: 'row', alignItems: 'center' },
  separated: { borderTopWidth: size(1), borderTopColor: theme.line_color },
  icon: { width: size(32), height: size(32), marginRight: size(16) },
  title: { flex: 1, color: theme.text_color_medium, fontSize: theme.font_size_xl },
  value: { color: theme.text_color_normal, fontSize: theme.font_size_lg },
})
