import { StyleSheet } from 'react-native'
import { THEME_COURSE } from '@/core/constants/activities'
import { useTexts } from '@/i18n'
import code from '@/static/activity/course_code.svg'
import { Picture } from '../../components/picture'
import { SlideIn } from '../../components/slideIn'
import { I18nText } from '../../components/text'
import { size, theme } from '../../components/theme'
import { useHasNoneLeft } from '../useHasNoneLeft'

/** A code to scan, for those who have no theme course left. */
export const SummerCode = () => {
  const t = useTexts()
  if (!useHasNoneLeft(THEME_COURSE.productId)) return null
  return (
    <SlideIn x={size(200)} delay={900} duration={400} style={styles.card}>
      <Picture source={code} style={styles.code} />
      <I18nText isBold style={styles.text}>
        {t('summer:scanCode')}
      </I18nText>
    </SlideIn>
  )
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    right: size(24),
    bottom: size(15),
    width: size(220),
    height: size(180),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(16),
    backgroundColor: theme.fill_base,
  },
  code: { width: size(198), height: size(122) },
  text: { marginTop: size(6), color: theme.text_color_strong, fontSize: theme.font_size_md },
})
