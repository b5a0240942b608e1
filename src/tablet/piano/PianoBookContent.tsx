/*
 * Shows a list of scores on the left and the pages of the chosen one on the right, with a button
 * that opens those pages over the whole screen. The chosen id is the state that ties them
 * together: the list reports a press, the id leads to a score, and the score to its pages, which
 * come from the list itself or are fetched. The viewer reports when the first page has loaded, and
 * the button waits for that.
 */
import { useState } from 'react'
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useAsyncLoad } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import iconFullScreen from '@/static/piano/icon_full_screen.svg'
import iconMusic from '@/static/piano/icon_music.svg'
import { Button } from '../components/button'
import { NetworkErrorPage, Spin } from '../components/page'
import { Picture } from '../components/picture'
import { I18nText, Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import { PianoFullScreenScore, PianoScoreViewer } from './PianoScoreViewer'
import { type PianoScore, pianoScoreModel } from './pianoModels'

type PianoScoreCatalogProps = {
  scores: PianoScore[]
  /**
   * Without it no row is marked as chosen.
   */
  scoreId?: number
  onScoreChange(id: number): void
  /**
   * When false, an empty strip 90 high stands above the rows instead of the count.
   */
  showTotal: boolean
}

/**
 * The chosen id is not part of the list's data, so extraData passes it on as something the rows
 * depend on. Rows are keyed by score id, which must therefore be unique within the list.
 */
const PianoScoreCatalog = ({ scores, scoreId, onScoreChange, showTotal }: PianoScoreCatalogProps) => {
  const t = useTexts()
  return (
    <View style={styles.catalog}>
      {showTotal ? (
        <View style={styles.tag}>
          <Text bold style={styles.total}>
            {t('pianoScore:total', { total: scores.length })}
          </Text>
        </View>
      ) : (
        <View style={styles.noTag} />
      )}
      <FlatList
        data={scores}
        extraData={scoreId}
        // Whoever has just searched chooses with the keyboard still open.
        keyboardShouldPersistTaps="handled"
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyExtractor={({ id }) => `score${id}`}
        renderItem={({ item: { id, name } }) => (
          <Touchable
            style={[styles.item, id === scoreId && styles.activeItem]}
            onPress={() => onScoreChange(id)}
            aria-current={id === scoreId}
          >
            <Picture source={iconMusic} style={styles.note} />
            <I18nText isBold numberOfLines={2} style={[styles.name, id === scoreId && styles.activeName]}>
              {name}
            </I18nText>
          </Touchable>
        )}
      />
    </View>
  )
}

/** The pages of the chosen score. A list that leaves them out is asked for them, score by score. */
const usePages = (score?: PianoScore) => {
  // The last answer, kept together with the id of its score, so that it is not mistaken for the
  // pages of another.
  const [found, setFound] = useState<PianoScore>()
  // Set only if there is something to ask for. An empty list of pages counts as an answer too and
  // is not asked for again.
  const bookId = score?.scoreUris ? undefined : score?.bookId
  // Without a score or a book to ask, the loader yields nothing and the state stays as it is. The
  // answer is filed under the id from the list, whatever id the detail carries, because the
  // comparison below goes by that one.
  const { loading, netError, onRetryFetch } = useAsyncLoad(
    [score],
    async () => score && bookId && (await pianoScoreModel.getScore(bookId, score.id)).response,
    (detail) => score && detail && setFound({ ...detail, id: score.id }),
  )
  // After a change from score 5 to score 6, the answer for 5 is still in the state. Its id does
  // not match, so 6 has no pages until its own answer is in.
  const pages = score?.scoreUris ?? (found?.id === score?.id ? found?.scoreUris : undefined)
  // A score that brought its pages shows no spinner, even while the hook reports loading.
  return { pages: pages ?? [], isAsking: loading && !!bookId, netError, onRetryFetch }
}

type PianoBookContentProps = { scores?: PianoScore[]; showTotal?: boolean; style?: StyleProp<ViewStyle> }

/** A list of scores, and the pages of one of them. */
export const PianoBookContent = ({ scores = [], showTotal = true, style }: PianoBookContentProps) => {
  const t = useTexts()
  // Read on the first render only: a list that arrives later does not choose its first score by
  // itself.
  const [scoreId, setScoreId] = useState(scores[0]?.id)
  /** Whose first page can be seen. */
  const [loadedId, setLoadedId] = useState<number>()
  // An id that is not in the list gives no score, hence no pages and no request.
  const { pages, isAsking, netError, onRetryFetch } = usePages(scores.find(({ id }) => id === scoreId))
  const choose = (id: number) => {
    setScoreId(id)
    setLoadedId(undefined)
  }
  const openFullScreen = () => {
    // Until the first page of the chosen score has loaded, a press does nothing.
    if (pages.length && loadedId === scoreId) PianoFullScreenScore.show(pages)
  }
  // The key gives each score a viewer of its own, so a new one starts at the top and measures its
  // pages afresh. The button comes last and is placed absolutely, so it lies over the pages.
  return (
    <View style={[styles.panel, style]}>
      <PianoScoreCatalog scores={scores} scoreId={scoreId} onScoreChange={choose} showTotal={showTotal} />
      <View style={styles.pages}>
        {netError ? (
          <NetworkErrorPage onFetchData={onRetryFetch} navFixed />
        ) : (
          <PianoScoreViewer key={scoreId} scoreUris={pages} onScoreLoaded={() => setLoadedId(scoreId)} />
        )}
        {/* It covers the pages alone: somebody may still be typing what to search for. */}
        <Spin animating={isAsking} type="system" />
      </View>
      <Button
        title={t('pianoScore:fullScreen')}
        titleStyle={styles.fullScreenTitle}
        icon={iconFullScreen}
        iconLeft
        style={styles.fullScreen}
        onPress={openFullScreen}
      />
    </View>
  )
}

/**
 * The panel's shared look is spread last, so its values win over those written before it.
 */
const styles = StyleSheet.create({
  panel: {
    flex: 1,
    flexDirection: 'row',
    alignSelf: 'center',
    width: size(1016),
    marginTop: size(96),
    marginBottom: size(48),
    overflow: 'hidden',
    ...theme.panel,
  },
  catalog: { width: size(290), backgroundColor: '#F8F6FF' },
  tag: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: size(121),
    height: size(45),
    marginBottom: size(12),
    paddingHorizontal: size(12),
    borderBottomLeftRadius: size(16),
    borderBottomRightRadius: size(16),
    backgroundColor: 'rgba(243, 213, 110, 0.2)',
  },
  total: { color: '#FFAF00', fontSize: theme.font_size_lg },
  noTag: { height: size(90) },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(10),
    height: size(80),
    paddingHorizontal: size(24),
  },
  activeItem: { backgroundColor: theme.fill_base },
  note: { width: size(32), height: size(32) },
  name: { flex: 1, color: theme.text_color_medium, fontSize: theme.font_size_xl },
  activeName: { color: theme.text_color_strong },
  pages: { flex: 1 },
  fullScreen: {
    position: 'absolute',
    top: size(20),
    right: size(20),
    minWidth: size(86),
    height: size(36),
    paddingHorizontal: size(8),
    borderRadius: size(18),
    backgroundColor: '#E5F4FE',
  },
  fullScreenTitle: { color: '#3FAEFF', fontSize: theme.font_size_md },
})
