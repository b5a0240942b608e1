import { appIdModel } from '@/core/models/appIdModel'
import { STORAGE_LANGUAGE, storage } from '@/core/storage'
import { getLanguage, i18n, LANGUAGE_LIST, type LanguageInfo, setLanguage } from '@/i18n'
import { ListSheet } from '../components/sheet'

export const LanguageSelectSheet = {
  show: (languages: LanguageInfo[] = LANGUAGE_LIST) =>
    ListSheet.show({
      title: i18n.t('userCenter:languageSelect'),
      isAdultStyle: !appIdModel.get().isMultiSubjectUser,
      rows: languages.map(({ lang, name }) => ({
        text: name,
        isChosen: lang === getLanguage(),
        onPress: () => {
          setLanguage(lang)
          storage.save({ key: STORAGE_LANGUAGE, data: lang, expires: null })
        },
      })),
    }),
}
