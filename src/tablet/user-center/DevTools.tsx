import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { TestType } from '@/core/constants/tests'
import {
  STORAGE_APP_LIST_GUIDE,
  STORAGE_BOOK_NEXT_PAGE_REMIND,
  STORAGE_BOOK_RECOGNITION_TIPS,
  STORAGE_COUNTRY,
  STORAGE_HOME_AGREEMENT_AND_POLICY,
  STORAGE_LANGUAGE,
  STORAGE_REACH_COURSE_DETAIL_GUIDE,
  STORAGE_READING_VIP_POPOVER,
  STORAGE_TOKEN,
  storage,
} from '@/core/storage'
import { credentials } from '@/core/storage/credentials'
import { type LanguageInfo, setCountryBySystem, setLanguageBySystem } from '@/i18n'
import { ListSheet } from '../components/sheet'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Toast } from '../components/toast'
import { Touchable } from '../components/touchable'
import type { Navigation } from '../routes'
import { LanguageSelectSheet } from './LanguageSelectSheet'

// For development builds only, hence in Chinese for everybody.

const forget =
  (...keys: string[]) =>
  () => {
    Toast.show('清除成功')
    for (const key of keys) storage.remove(key)
  }

const forgetLanguageAndCountry = () => {
  forget(STORAGE_LANGUAGE, STORAGE_COUNTRY)()
  setLanguageBySystem()
  setCountryBySystem()
}

/** Cuts the stored token, to see what happens when the school refuses it. */
const breakToken = async () => {
  const stored = await credentials.load(STORAGE_TOKEN)
  if (!stored) return
  const token = JSON.parse(stored)
  credentials.save(STORAGE_TOKEN, JSON.stringify({ ...token, access_token: token.access_token.slice(2, 11) }))
  Toast.show('设置成功')
}

export const DevCacheSheet = {
  show: () =>
    ListSheet.show({
      title: '清除缓存',
      staysOpen: true,
      rows: [
        { text: '语言和地区', onPress: forgetLanguageAndCountry },
        { text: '绘本翻页引导', onPress: forget(STORAGE_BOOK_NEXT_PAGE_REMIND) },
        { text: '绘本跟读提示', onPress: forget(STORAGE_BOOK_RECOGNITION_TIPS) },
        { text: 'Reach点击引导', onPress: forget(STORAGE_REACH_COURSE_DETAIL_GUIDE) },
        { text: '隐私弹窗', onPress: forget(STORAGE_HOME_AGREEMENT_AND_POLICY) },
        { text: 'TOKEN测试', onPress: breakToken },
        { text: '学科切换引导', onPress: forget(STORAGE_APP_LIST_GUIDE) },
        { text: '英语伴读购买二维码', onPress: forget(STORAGE_READING_VIP_POPOVER) },
      ],
    }),
}

const languages: LanguageInfo[] = [
  { lang: 'cn', name: '简体中文' },
  { lang: 'en', name: 'English' },
  { lang: 'ko', name: '한국어' },
  { lang: 'ja', name: '日本語' },
  { lang: 'tr', name: 'Türkçe' },
  { lang: 'th', name: 'ไทย' },
  { lang: 'es', name: 'Español' },
  { lang: 'id', name: 'Bahasa Indonesia' },
  { lang: 'pt', name: 'Português' },
  { lang: 'vi', name: 'Tiếng Việt' },
]

/** Opens one fixed test. */
const DevTestButton = () => {
  const { navigate } = useNavigation<Navigation>()
  const test = { courseId: 13, lessonId: 2302, testType: TestType.Normal, pageColor: '#C0D5FF' }
  return (
    <Touchable style={[styles.tool, styles.test]} onPress={() => navigate('TestPage', test)}>
      <Text style={styles.text}>T</Text>
    </Touchable>
  )
}

export const DevTools = () => (
  <>
    <Touchable style={[styles.tool, styles.cache]} onPress={DevCacheSheet.show}>
      <Text style={styles.text}>开发版-清除缓存</Text>
    </Touchable>
    <Touchable style={[styles.tool, styles.language]} onPress={() => LanguageSelectSheet.show(languages)}>
      <Text style={styles.text}>语言</Text>
    </Touchable>
    <DevTestButton />
  </>
)

const styles = StyleSheet.create({
  tool: {
    position: 'absolute',
    zIndex: 20,
    top: size(28),
    height: size(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(22),
    backgroundColor: 'rgba(40, 43, 49, 0.5)',
  },
  cache: { right: size(24), paddingHorizontal: size(20) },
  language: { right: size(76), top: size(84), paddingHorizontal: size(20) },
  test: { right: size(24), top: size(84), width: size(44) },
  text: { color: theme.text_color_inverse, fontSize: theme.font_size_md },
})
