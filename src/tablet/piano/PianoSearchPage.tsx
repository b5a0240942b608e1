/*
 * Lets the user type a term and shows either earlier searches or results below the field. The
 * keyword state drives both the field and the results, while showHistory picks the panel. A
 * submitted term and one tapped in the history both go through search, which switches to the
 * results. From then on an edit of the field reaches the results as their searchKey without
 * another submit, and is not added to the history; an emptied field brings the history back.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PageColor } from '@/core/constants/pageColors'
import { useTexts } from '@/i18n'
import iconClear from '@/static/piano/icon_clear.svg'
import iconSearch from '@/static/piano/icon_search_small.svg'
import { Icon } from '../components/icon'
import { BasePage } from '../components/page'
import { Picture } from '../components/picture'
import { TextInput } from '../components/text'
import { size, theme } from '../components/theme'
import { PianoGround } from './PianoGround'
import { PianoSearchHistory } from './PianoSearchHistory'
import { PianoSearchResult } from './PianoSearchResult'
import { rememberSearch } from './searchHistory'

/** Finds a score or a book by a part of its name. */
const PianoSearchPage = () => {
  const t = useTexts()
  const [keyword, setKeyword] = useState('')
  const [showHistory, setShowHistory] = useState(true)

  const change = (text: string) => {
    setKeyword(text)
    // Spaces alone count as empty too, so the results are not left on screen with nothing to look
    // for. The clear button takes the same way with an empty text.
    if (!text.trim()) setShowHistory(true)
  }
  const search = (term: string) => {
    if (!term.trim()) return
    // A term tapped in the history was never typed, so the field has to be given it here. Trimming
    // serves the check only: ' a ' is searched for and remembered with its spaces.
    setKeyword(term)
    setShowHistory(false)
    rememberSearch(term)
  }
  return (
    <BasePage
      backgroundProps={{ color: PageColor.PianoMinorPage }}
      renderBackgroundImage={PianoGround}
      navBarProps={{ onlyLeftButton: true }}
      showContent
      contentContainerStyle={styles.content}
    >
      <View style={styles.field}>
        <Picture source={iconSearch} style={styles.search} />
        <TextInput
          value={keyword}
          placeholder={t('pianoSearch:placeholder')}
          placeholderTextColor={theme.text_color_disabled}
          maxLength={20}
          returnKeyType="search"
          style={styles.input}
          onChangeText={change}
          onSubmitEditing={() => search(keyword)}
        />
        {!!keyword && <Icon source={iconClear} label={t('spoken:close')} style={styles.clear} onPress={() => change('')} />}
      </View>
      <View style={styles.panel}>
        {showHistory ? <PianoSearchHistory onHistoryPress={search} /> : <PianoSearchResult searchKey={keyword} />}
      </View>
    </BasePage>
  )
}

export default PianoSearchPage

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    width: size(840),
    height: size(56),
    marginTop: size(25),
    paddingLeft: size(20),
    borderRadius: size(28),
    backgroundColor: theme.fill_base,
  },
  search: { width: size(28), height: size(28) },
  input: { flex: 1, height: '100%', paddingHorizontal: size(12), color: theme.text_color_medium, fontSize: size(22) },
  clear: { width: size(56), height: size(56), padding: size(14) },
  panel: { flex: 1, width: size(1016), marginTop: size(15), marginBottom: size(48), overflow: 'hidden', ...theme.panel },
})
