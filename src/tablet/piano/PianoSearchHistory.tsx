/*
 * Offers terms to search for with one tap: those used before on this tablet, if there are any, and
 * below them a fixed list of popular ones. Both go through the same callback, and the parent does
 * the searching. The history is read from storage into the state, and clearing it empties both.
 */
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { PIANO_HOT_SEARCH } from '@/core/constants/piano'
import { useTexts } from '@/i18n'
import iconDelete from '@/static/piano/icon_delete.svg'
import { Icon } from '../components/icon'
import { I18nText, Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import { forgetSearches, loadSearchHistory } from './searchHistory'

type PianoSearchHistoryProps = { onHistoryPress(term: string): void }

/**
 * Each term is its own key, so a list must not hold one twice. The same term may stand in both
 * lists, since each is rendered by itself.
 */
const Tags = ({ terms, onPress }: { terms: string[]; onPress(term: string): void }) => (
  <View style={styles.tags}>
    {terms.map((term) => (
      <Touchable key={term} givesWay style={styles.tag} onPress={() => onPress(term)}>
        <I18nText numberOfLines={1} style={styles.term}>
          {term}
        </I18nText>
      </Touchable>
    ))}
  </View>
)

/** What was searched for on this tablet, and what others search for. */
export const PianoSearchHistory = ({ onHistoryPress }: PianoSearchHistoryProps) => {
  const t = useTexts()
  const [terms, setTerms] = useState<string[]>([])
  // Read once, on mounting: a search stored later appears only when this view is mounted again.
  useEffect(() => {
    loadSearchHistory().then(setTerms)
  }, [])
  // The list is emptied at once, without waiting for the storage. The icon that calls this is
  // there only while terms are shown, so it cannot run ahead of the first load.
  const forget = () => {
    forgetSearches()
    setTerms([])
  }
  // While the history is empty or still loading, its heading and icon are left out as well. Taps
  // are let through with the keyboard open, so a term can be chosen without closing it first.
  return (
    <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      {terms.length > 0 && (
        <View style={styles.history}>
          <View style={styles.head}>
            <Text bold style={styles.title}>
              {t('pianoSearch:history')}
            </Text>
            <Icon source={iconDelete} label={t('mall:deleteAddress')} style={styles.delete} onPress={forget} />
          </View>
          <Tags terms={terms} onPress={onHistoryPress} />
        </View>
      )}
      <Text bold style={styles.title}>
        {t('pianoSearch:hotSearch')}
      </Text>
      <Tags terms={PIANO_HOT_SEARCH} onPress={onHistoryPress} />
    </ScrollView>
  )
}

/**
 * The delete icon can be pressed on 44 by 44, but its negative margins make it count as only 28
 * high in the heading.
 */
const styles = StyleSheet.create({
  content: { padding: size(36) },
  history: { marginBottom: size(30) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { color: theme.text_color_strong, fontSize: theme.font_size_xxl },
  delete: { width: size(44), height: size(44), marginVertical: size(-8), padding: size(8) },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: size(16), marginTop: size(20) },
  tag: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: size(88),
    height: size(44),
    paddingHorizontal: size(20),
    borderRadius: size(22),
    backgroundColor: theme.fill_quiet,
  },
  term: { color: theme.text_color_medium, fontSize: size(22) },
})
