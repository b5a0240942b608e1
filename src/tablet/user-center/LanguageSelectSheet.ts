import { appIdModel } from '@/core/models/appIdModel'
import { STORAGE_LANGUAGE, storage } from '@/core/storage'
import { getLanguage, i18n, LANGUAGE_LIST, setLanguage } from '@/i18n'
import { ListSheet } from '../components/sheet'

export const LanguageSelectSheet = {
  show: () =>
    ListSheet.show({
      title: i18n.t('userCenter:languageSelect'),
      isAdultStyle: !appIdModel.get().isMultiSubjectUser,
      rows: LANGUAGE_LIST.map(({ lang, name }) => ({
        text: name,
        isChosen: lang === getLanguage(),
        onPress: () => {
          setLanguage(lang)
          storage.save({ key: STORAGE_LANGUAGE, data: lang, expires: null })
        },
      })),
    }),
}
