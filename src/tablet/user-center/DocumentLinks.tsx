import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { getPrimaryColor } from '@/core/utils'
import { useTexts } from '@/i18n'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import { getPrivacyPolicy, getUserTerms } from '../documents'
import type { Navigation } from '../routes'

/** The names stand in a sentence elsewhere, which puts a comma behind some of them. */
const standAlone = (name: string) => name.replace(/[,、]\s*$/, '').trim()

/** The terms and the privacy policy, side by side. */
export const DocumentLinks = ({ isAdultStyle }: { isAdultStyle: boolean }) => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  return (
    <View style={styles.links}>
      <Touchable style={styles.link} accessibilityRole="link" onPress={() => navigate('WebPage', getUserTerms())}>
        <Text style={[styles.linkText, { color: getPrimaryColor(!isAdultStyle) }]}>{standAlone(t('login:userTerms'))}</Text>
      </Touchable>
      <Touchable style={styles.link} accessibilityRole="link" onPress={() => navigate('WebPage', getPrivacyPolicy())}>
        <Text style={[styles.linkText, { color: getPrimaryColor(!isAdultStyle) }]}>{standAlone(t('login:privacyPolicy'))}</Text>
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  links: { flexDirection: 'row', justifyContent: 'center', gap: size(24), marginTop: size(20) },
  link: { minHeight: size(44), justifyContent: 'center', paddingHorizontal: size(8) },
  linkText: { fontSize: theme.font_size_md },
})
