/*
 * Searches for the key it is given, as scores or as books, and draws the answer with the view that
 * fits. A tap on a tab changes kind, which together with searchKey is what the load depends on.
 * The answer is stored with the kind it was asked for, and that stored kind, not the chosen tab,
 * picks the view.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PIANO_SEARCH_TYPE, PianoSearchType } from '@/core/constants/piano'
import { useAsyncLoad } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import { BasePage } from '../components/page'
import { size } from '../components/theme'
import { PianoBookContent } from './PianoBookContent'
import { PianoBookShelf } from './PianoBookShelf'
import { PianoTab } from './PianoTab'
import { type PianoBookSummary, type PianoScore, pianoSearchModel } from './pianoModels'

/**
 * The rows themselves do not tell scores from books, so the kind has to travel with the list.
 */
type Results = { kind: PianoSearchType; list: (PianoScore & PianoBookSummary)[] }

/** The scores that were found, or the books. */
export const PianoSearchResult = ({ searchKey }: { searchKey: string }) => {
  const t = useTexts()
  const [kind, setKind] = useState(PianoSearchType.Score)
  // Right after a tap on the other tab, kind is already the new one while foundKind still belongs
  // to the old list. Choosing the view by kind would hand scores to the book shelf until the
  // answer came.
  const [{ kind: foundKind, list }, setResults] = useState<Results>({ kind, list: [] })
  const load = useAsyncLoad(
    [searchKey, kind],
    async () => ({ kind, list: (await pianoSearchModel.search(kind, searchKey)).response }),
    setResults,
  )
  return (
    <View style={styles.panel}>
      <BasePage
        hideNavBar
        load={load}
        showEmpty={load.ready && !load.loading && list.length === 0}
        emptyPageProps={{ emptyTitle: t('pianoSearch:emptyTitle') }}
        showContent={load.ready && !load.loading}
        onlyChild
      >
        {foundKind === PianoSearchType.Score ? (
          <PianoBookContent scores={list} showTotal={false} style={styles.scores} />
        ) : (
          <PianoBookShelf books={list} style={styles.books} />
        )}
      </BasePage>
      <View style={styles.tabs} role="tablist">
        {PIANO_SEARCH_TYPE.map(({ type, name }) => (
          <PianoTab key={type} look="panel" title={name} active={type === kind} onPress={() => setKind(type)} />
        ))}
      </View>
    </View>
  )
}

/**
 * The tabs float over the list: they end at 24 + 50 = 74 and the books start at 94, which leaves
 * 20 between them.
 */
const styles = StyleSheet.create({
  panel: { flex: 1 },
  scores: { marginTop: 0, marginBottom: 0, borderRadius: 0 },
  books: { paddingTop: size(94) },
  tabs: { position: 'absolute', zIndex: 6, top: size(24), left: size(20), flexDirection: 'row', gap: size(10) },
})
