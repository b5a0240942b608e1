import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { type TextKey, useTexts } from '@/i18n'
import checkOff from '@/static/icons/check_off.svg'
import checkOn from '@/static/icons/check_on_adult.svg'
import { Button } from '../components/button'
import { Checkbox, type CheckboxProps } from '../components/checkbox'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import { getPrivacyPolicy, getUserTerms } from '../documents'
import type { Navigation } from '../routes'

const accent = theme.adultPrimary

type LoginTitleProps<T> = {
  titles: readonly { id?: T; name: TextKey }[]
  current?: T
  onSelect?(id: T): void
}

/** What a form is called, or the forms to choose from. */
export const LoginTitle = <T,>({ titles, current, onSelect }: LoginTitleProps<T>) => {
  const t = useTexts()
  return (
    <View style={styles.titles} accessibilityRole={titles.length > 1 ? 'tablist' : undefined}>
      {titles.map(({ id, name }, index) => {
        const isCurrent = id === current
        return (
          <View key={name} style={styles.titlePart}>
            {index > 0 && <Text style={styles.bar}>|</Text>}
            <Touchable
              accessibilityRole={titles.length > 1 ? 'tab' : 'header'}
              aria-selected={titles.length > 1 ? isCurrent : undefined}
              disabled={isCurrent}
              onPress={() => id !== undefined && onSelect?.(id)}
            >
              <Text bold style={[styles.title, !isCurrent && styles.otherTitle]}>
                {t(name)}
              </Text>
            </Touchable>
          </View>
        )
      })}
    </View>
  )
}

/** The round box of the login screens. */
export const LoginCheckbox = (props: Omit<CheckboxProps, 'icons'>) => (
  <Checkbox {...props} icons={{ isCheck: checkOn, default: checkOff }} style={[styles.checkbox, props.style]} />
)

export const RememberPasswordLine = ({ keep, onToggle }: { keep: boolean; onToggle(): void }) => {
  const t = useTexts()
  const label = t('login:rememberPassword')
  return (
    <View style={styles.line}>
      <LoginCheckbox check={keep} onChange={onToggle} label={label} />
      <Text style={styles.text} onPress={onToggle}>
        {label}
      </Text>
    </View>
  )
}

/** Consent to the terms and the privacy policy, both of which can be read from here. */
export const AgreementLine = ({ isAgreed, onToggle }: { isAgreed: boolean; onToggle(): void }) => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  return (
    <View style={styles.line}>
      <LoginCheckbox check={isAgreed} onChange={onToggle} label={t('login:agreement1')} />
      <Text style={styles.text} onPress={onToggle}>
        {t('login:agreement1')}
        <Text style={styles.link} onPress={() => navigate('WebPage', getUserTerms())} accessibilityRole="link">
          {t('login:userTerms')}
        </Text>
        {t('login:agreement2')}
        <Text style={styles.link} onPress={() => navigate('WebPage', getPrivacyPolicy())} accessibilityRole="link">
          {t('login:privacyPolicy')}
        </Text>
        {t('login:agreement3')}
      </Text>
    </View>
  )
}

export const LoginButton = ({ title, isReady, onPress }: { title: string; isReady: boolean; onPress(): void }) => (
  <Button title={title} titleStyle={styles.buttonTitle} style={styles.button} disabled={!isReady} onPress={onPress} />
)

export const TextLink = ({ text, onPress }: { text: string; onPress(): void }) => (
  <Touchable onPress={onPress} accessibilityRole="link" hitSlop={size(10)}>
    <Text style={styles.link}>{text}</Text>
  </Touchable>
)

const styles = StyleSheet.create({
  titles: { flexDirection: 'row', justifyContent: 'center' },
  titlePart: { flexDirection: 'row', alignItems: 'center' },
  title: { color: theme.text_color_strong, fontSize: theme.font_size_xxl },
  otherTitle: { color: theme.text_color_disabled },
  bar: { marginHorizontal: size(16), color: theme.border_color, fontSize: theme.font_size_xl },
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  checkbox: { width: size(22), height: size(22), marginRight: size(10) },
  text: { flexShrink: 1, color: theme.text_color_normal, fontSize: theme.font_size_md, lineHeight: size(24) },
  link: { color: accent, fontSize: theme.font_size_md, lineHeight: size(24) },
  button: { height: size(60), borderRadius: size(12), backgroundColor: accent },
  buttonTitle: { fontSize: theme.font_size_xl },
})
