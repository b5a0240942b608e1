import { useEffect, useState } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { FIREBASE_SCREEN_COLLECTION_COMMENTS } from '@/core/analytics'
import { WORKS_STATUS } from '@/core/constants/lessons'
import { PageColor } from '@/core/constants/pageColors'
import { deviceBus } from '@/core/events'
import { usePages } from '@/core/usePages'
import { useTexts } from '@/i18n'
import ground from '@/static/art-course/history_ground.svg'
import { BasePage } from '../../components/page'
import { size } from '../../components/theme'
import { usePolymerizeLoading } from '../gallery/loadingFlags'
import { loadAttendedClasses } from './artHistory'
import { LessonHistoryCard } from './LessonHistoryCard'

/** How far works have come since the list was loaded, by the room of their class. */
const useNews = () => {
  const [news, setNews] = useState<Record<number, WORKS_STATUS>>({})
  useEffect(
    () =>
      deviceBus.on('EVENT_UPDATE_WORKS_REVIEW_STATUS', ({ roomId, worksStatus }) =>
        // A work that has only just been sent in waits for its teacher.
        setNews((last) => ({ ...last, [roomId]: worksStatus ?? WORKS_STATUS.TEACHER_DRAFT })),
      ),
    [],
  )
  return news
}

/** The classes that a learner has had, with what has become of each work. */
export default function CommentsPage() {
  const t = useTexts()
  const { items, ready, loading, netError, isLast, isLoadingMore, hasMoreFailed, loadMore, onRetryFetch } =
    usePages(loadAttendedClasses)
  const news = useNews()
  const isCurtainClosed = usePolymerizeLoading([ready, loading, isLoadingMore])
  const hasFailed = netError || hasMoreFailed
  return (
    <BasePage
      backgroundProps={{ color: PageColor.ArtHistoryLesson, image: ground }}
      navBarProps={{ title: t('artHome:comments'), titleStyle: styles.title }}
      showContent={ready && !isCurtainClosed}
      showEmpty={ready && !isCurtainClosed && isLast && items.length === 0}
      emptyPageProps={{ emptyTitle: t('comments:empty'), backgroundColor: 'transparent' }}
      showSpin={loading || (!hasFailed && (isCurtainClosed || isLoadingMore))}
      spinType={isCurtainClosed ? 'custom' : 'system'}
      showNetError={hasFailed}
      onRetryFetchData={onRetryFetch}
      firebaseScreen={FIREBASE_SCREEN_COLLECTION_COMMENTS}
    >
      <FlatList
        horizontal
        data={items}
        extraData={news}
        keyExtractor={({ id }) => `appointment${id}`}
        renderItem={({ item }) => <LessonHistoryCard appointment={item} status={news[item.roomId] ?? item.worksReviewStatus} />}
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
  title: { fontSize: size(32) },
  list: { flex: 1, marginTop: size(60) },
  row: { alignItems: 'center', paddingHorizontal: size(28) },
})
