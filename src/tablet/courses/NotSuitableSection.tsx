import { StyleSheet, View } from 'react-native'
import { isJa, isKo, useTexts } from '@/i18n'
import bookAdult from '@/static/placement/book_adult.svg'
import notSuitable from '@/static/placement/not_suitable.svg'
import { Button } from '../components/button'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'

type NotSuitableSectionProps = {
  isAdultStyle?: boolean
  /** Closes the page; without it there is no button. */
  nextHandle?(): void
}

/** Tells a family that a subject has no course for the child's age. */
export const NotSuitableSection = ({ isAdultStyle = false, nextHandle }: NotSuitableSectionProps) => {
  const t = useTexts()
  const age = (
    <Text key="age" bold style={styles.age}>
      {t('survey:failDesc2')}
    </Text>
  )
  const [none, course] = [t('survey:failDesc1'), t('survey:failDesc3')]
  return (
    <View style={styles.section}>
      <Picture source={isAdultStyle ? bookAdult : notSuitable} style={isAdultStyle ? styles.pictureAdult : styles.picture} />
      <Text bold style={styles.title}>
        {t('survey:failTitle')}
      </Text>
      <Text style={styles.text}>{isJa() ? [age, none, course] : isKo() ? [age, course, none] : [none, age, course]}</Text>
      <Text style={styles.text}>{t('survey:failDesc4')}</Text>
      {!!nextHandle && (
        <Button large={isAdultStyle ? 'adult' : true} title={t('common:close')} style={styles.close} onPress={nextHandle} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { alignItems: 'center', gap: size(12), paddingHorizontal: size(60) },
  picture: { width: size(300), height: size(205) },
  pictureAdult: { width: size(83), height: size(86) },
  title: { marginBottom: size(12), color: theme.text_color_strong, fontSize: size(28), textAlign: 'center' },
  text: { color: theme.text_color_normal, fontSize: theme.font_size_xl, lineHeight: size(30), textAlign: 'center' },
  age: { color: theme.text_color_strong },
  close: { marginTop: size(28) },
})
