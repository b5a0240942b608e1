import { StyleSheet } from 'react-native'
import { THEME_COURSE } from '@/core/constants/activities'
import code from '@/static/activity/course_code.svg'
import { Picture } from '../../components/picture'
import { SlideIn } from '../../components/slideIn'
import { I18nText } from '../../components/text'
import { screenScale, theme } from '../../components/theme'
import { useHasNoneLeft } from '../../courses/useHasNoneLeft'

/** A code to scan, for those who have no theme course left. */
export const SummerCode = () => {
  if (!useHasNoneLeft(THEME_COURSE.productId)) return null
  return (
    <SlideIn x={200 * screenScale} delay={900} duration={400} style={styles.card}>
      <Picture source={code} style={styles.code} />
      <I18nText isBold style={styles.text}>
        扫码领取暑期福利
      </I18nText>
    </SlideIn>
  )
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    right: 24 * screenScale,
    bottom: 15 * screenScale,
    width: 220 * screenScale,
    height: 180 * screenScale,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16 * screenScale,
    backgroundColor: theme.fill_base,
  },
  code: { width: 198 * screenScale, height: 122 * screenScale },
  text: { marginTop: 6 * screenScale, color: theme.text_color_strong, fontSize: theme.font_size_md },
})
