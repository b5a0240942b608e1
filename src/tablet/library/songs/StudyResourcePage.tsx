import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { tokenModel } from '@/core/account/tokenModel'
import { FIREBASE_SCREEN_STUDY_RESOURCE } from '@/core/analytics'
import { countryIsCn, isJa, isKo, type TextKey, useTexts } from '@/i18n'
import bookIcon from '@/static/picture-book/resource_book.svg'
import songIcon from '@/static/picture-book/resource_song.svg'
import { BasePage } from '../../components/page'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import PictureBookPage from '../PictureBookPage'
import ChildrenSongsPage from './ChildrenSongsPage'

const resources: { title: TextKey; icon: number; color: string }[] = [
  { title: 'studyResource:resourceTitle2', icon: bookIcon, color: '#9D94FB' },
  { title: 'studyResource:resourceTitle1', icon: songIcon, color: '#3BB9FC' },
]

/** Picture books and songs, one above the other's place. Where there are no books, the songs stand alone. */
const StudyResourcePage = () => {
  const t = useTexts()
  const hasBooks = tokenModel.use(({ access_token }) => !!access_token) && countryIsCn()
  const [active, setActive] = useState(hasBooks ? 0 : 1)
  const isWide = isJa() || isKo()
  return (
    <View style={styles.page}>
      <BasePage hideNavBar onlyChild showContent firebaseScreen={FIREBASE_SCREEN_STUDY_RESOURCE}>
        {active ? <ChildrenSongsPage hasTitle={!hasBooks} /> : <PictureBookPage hasTitle={false} />}
      </BasePage>
      {hasBooks && (
        <View style={styles.switch} accessibilityRole="tablist">
          {resources.map(({ title, icon, color }, index) => {
            const isActive = index === active
            const width = isWide ? (isActive ? 232 : 204) : isActive ? 192 : 174
            return (
              <Touchable
                key={title}
                style={[
                  styles.button,
                  { width: size(width), height: size(isActive ? 62 : 56), backgroundColor: isActive ? theme.fill_base : color },
                ]}
                onPress={() => setActive(index)}
                accessibilityRole="tab"
                aria-selected={isActive}
              >
                <Picture source={icon} style={{ width: size(isActive ? 50 : 45), height: size(isActive ? 50 : 45) }} />
                <Text bold numberOfLines={1} style={[styles.title, isActive && styles.activeTitle, isJa() && styles.longTitle]}>
                  {t(title)}
                </Text>
              </Touchable>
            )
          })}
        </View>
      )}
    </View>
  )
}
export default StudyResourcePage

const styles = StyleSheet.create({
  page: { flex: 1 },
  switch: {
    position: 'absolute',
    top: size(25),
    alignSelf: 'center',
    height: size(62),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(20),
  },
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(6), borderRadius: size(31) },
  title: { flexShrink: 1, color: theme.text_color_inverse, fontSize: theme.font_size_xxl },
  longTitle: { fontSize: size(19) },
  activeTitle: { color: theme.brandPrimary, fontSize: size(26) },
})
