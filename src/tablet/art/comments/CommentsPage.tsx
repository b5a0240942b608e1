import { FlatList, StyleSheet } from 'react-native'
import { FIREBASE_SCREEN_COLLECTION_COMMENTS } from '@/core/analytics'
import { PageColor } from '@/core/constants/pageColors'
import { usePages } from '@/core/usePages'
import { useTexts } from '@/i18n'
import ground from '@/static/art-course/history_ground.svg'
import { BasePage } from '../../components/page'
import { size, theme } from '../../components/theme'
import { usePolymerizeLoading } from '../gallery/loadingFlags'
import { loadAttendedClasses } from './artHistory'
import { LessonHistoryCard } from './LessonHistoryCard'

/** The classes that a learner has had, with what has become of each work. */
export default function CommentsPage() {
  const t = useTexts()
  const { items, ready, loading, netError, isLast, isLoadingMore, hasMoreFailed, loadMore, onRetryFetch } =
    usePages(loadAttendedClasses)
  const isCurtainClosed = usePolymerizeLoading([ready, loading, isLoadingMore])
  const hasFailed = netError || hasMoreFailed
  return (
    <BasePage
      backgroundProps={{ color: PageColor.ArtHistoryLesson, image: ground }}
      navBarProps={{ title: t('artHome:comments'), titleStyle: styles.title }}
      showContent={ready && !isCurtainClosed}
      showEmpty={ready && !isCurtainClosed && isLast && items.length === 0}
      emptyPageProps={{ emptyTitle: t('comments:empty'), backgroundColor: 'transparent' }}
      showSpin={!hasFailed && (isCurtainClosed || loading || isLoadingMore)}
      spinType={isCurtainClosed ? 'custom' : 'system'}
      showNetError={hasFailed}
      onRetryFetchData={onRetryFetch}
      firebaseScreen={FIREBASE_SCREEN_COLLECTION_COMMENTS}
    >
      <FlatList
        horizontal
        data={items}
        keyExtractor={({ id }) => `appointment${id}`}
        renderItem={({ item }) => <LessonHistoryCard appointment={item} />}
        windowSize={3}
        maxToRenderPerBatch={5}
        showsHorizontalScrollIndicator={false}
        onEndReachedThreshold={0.1}
        onEndReached={loadMore}
        style={styles.list}
        contentContainerStyle={styles.row}
      />
    </BasePage>
  )
}

const styles = StyleSheet.create({
  title: { color: theme.text_color_strong, fontSize: size(32) },
  list: { flex: 1, marginTop: size(60) },
  row: { alignItems: 'center', paddingHorizontal: size(28) },
})
