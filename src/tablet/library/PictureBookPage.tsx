import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { tokenModel } from '@/core/account/tokenModel'
import { PageColor } from '@/core/constants/pageColors'
import { bookProgressModel } from '@/core/models/bookProgressModel'
import { userModel } from '@/core/models/userModel'
import { useAsyncLoad } from '@/core/useFetch'
import { getShortLevelName } from '@/core/utils'
import { useTexts } from '@/i18n'
import header from '@/static/picture-book/header.svg'
import { BasePage } from '../components/page'
import { Picture } from '../components/picture'
import { size } from '../components/theme'
import { bookListModel, bookVipModel, type ShelvedBook } from './bookModels'
import { LevelTabs } from './store/LevelTabs'
import { toStoreLevel } from './store/levels'
import { Shelf } from './store/Shelf'
import { sortBooks } from './store/sortBooks'

const loadProgress = (books: ShelvedBook[]) => {
  if (books.length && tokenModel.isLogin()) bookProgressModel.getBookProgress(books.map(({ id }) => `${id},`).join(''))
}

/** The library: the picture books of a level on their shelf. */
const PictureBookPage = ({ hasTitle = true }: { hasTitle?: boolean }) => {
  const t = useTexts()
  const navigation = useNavigation()
  const userLevel = toStoreLevel(userModel.use().level)
  const [chosenLevel, setChosenLevel] = useState<number>()
  const level = chosenLevel ?? userLevel
  const [books, setBooks] = useState<ShelvedBook[]>([])

  const load = useAsyncLoad(
    [level],
    async () => {
      const [{ response }] = await Promise.all([
        bookListModel.getBooks(getShortLevelName(level)),
        tokenModel.isLogin() && bookVipModel.getBookVip(),
      ])
      return response.result ?? []
    },
    (found) => {
      setBooks(sortBooks(found, bookVipModel.isVip()))
      loadProgress(found)
    },
  )
  useEffect(() => navigation.addListener('focus', () => loadProgress(books)), [navigation, books])

  return (
    <BasePage
      backgroundProps={{ color: PageColor.PictureBookPage }}
      renderBackgroundImage={() => <Picture source={header} resizeMode="cover" contentPosition="bottom" style={styles.header} />}
      navBarProps={{ title: hasTitle ? t('studyResource:imageGallery') : '', fixed: false }}
      showContent
    >
      <LevelTabs currentLevel={level} userLevel={userLevel} onLevelChange={setChosenLevel} />
      <BasePage
        isChildComponent
        load={load}
        showEmpty={load.ready && !books.length}
        showContent={books.length > 0}
        spinType={books.length ? 'system' : 'custom'}
      >
        <Shelf books={books} />
      </BasePage>
    </BasePage>
  )
}
export default PictureBookPage

const styles = {
  // White would be lost on the clouds.
  header: { position: 'absolute', width: '100%', height: size(126) },
} as const
