import dayjs from 'dayjs'
import advancedFormat from 'dayjs/plugin/advancedFormat'
import { useEffect } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { CONSUME_PAGE_SIZE } from '@/core/constants/credits'
import { type Consumption, consumptionModel } from '@/core/models/consumptionModel'
import { productSummaryModel } from '@/core/models/productSummaryModel'
import { usePages } from '@/core/usePages'
import { getLessonName } from '@/core/utils'
import { formatField, isCn, useTexts } from '@/i18n'
import { FadingEdges } from '@/platform/fadingEdges'
import { EmptyPage, NetworkErrorPage, RetryLine, Spin } from '../../components/page'
import { I18nText, Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { useBookingChanges } from './useBookingChanges'

// For "Dec 23rd".
dayjs.extend(advancedFormat)

/** Without the year, as long as it is this one. */
export const formatUse = ({ appointmentId, scheduleBeginAt, createdAt }: Consumption) => {
  const time = dayjs.unix(appointmentId ? scheduleBeginAt : createdAt)
  const isThisYear = time.isSame(dayjs(), 'year')
  if (isCn()) return time.format(isThisYear ? 'MM月DD日 HH:mm' : 'YYYY年MM月DD日 HH:mm')
  return time.format(isThisYear ? 'MMM Do HH:mm' : 'MMM Do HH:mm, YYYY')
}

const ConsumptionItem = ({ consumption }: { consumption: Consumption }) => {
  const t = useTexts()
  const { lesson, course, lessonCount } = consumption
  return (
    <View style={styles.item}>
      <View style={styles.texts}>
        {!!lesson && (
          <I18nText isBold numberOfLines={1} style={styles.lesson}>
            {getLessonName(lesson.nameEn || lesson.name)}
          </I18nText>
        )}
        {!!course && <I18nText style={styles.course}>{course[formatField('name', false)]}</I18nText>}
        <Text style={styles.time}>{formatUse(consumption)}</Text>
      </View>
      <View style={styles.credits}>
        <Text bold style={styles.count}>{`- ${lessonCount}`}</Text>
        <Text style={styles.time}>{t('credit:credit1')}</Text>
      </View>
    </View>
  )
}

/** Where the credits went, the last ones first. */
export const ConsumptionHistoryTab = () => {
  const t = useTexts()
  const changes = useBookingChanges()
  const { items, loading, ready, netError, isLoadingMore, hasMoreFailed, loadMore, onRetryFetch } = usePages(async (page) => {
    // What is left is news whenever the last ones are, and can be missing when a line has been down.
    if (page === 1) productSummaryModel.getTotalProductSummary()
    const { response } = await consumptionModel.getConsumption(page, CONSUME_PAGE_SIZE)
    const { result = [], total = 0 } = response.consumptions ?? {}
    return { items: result, isLast: page * CONSUME_PAGE_SIZE >= total }
  })
  useEffect(() => {
    if (changes) onRetryFetch()
  }, [changes, onRetryFetch])

  if (netError && !items.length) return <NetworkErrorPage isAdultStyle navFixed onFetchData={onRetryFetch} />
  if (ready && !items.length) return <EmptyPage isAdultStyle emptyTitle={t('credit:noHistory')} />
  // A list that begins empty may miss that its first page already ends in view.
  if (!items.length) return <Spin animating inside type="system" />
  return (
    <View style={styles.tab}>
      <FadingEdges end={size(24)}>
        <FlatList
          data={items}
          keyExtractor={({ appointmentId }, index) => `${appointmentId}/${index}`}
          initialNumToRender={CONSUME_PAGE_SIZE}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
          onEndReachedThreshold={0.1}
          onEndReached={loadMore}
          renderItem={({ item }) => <ConsumptionItem consumption={item} />}
          ListFooterComponent={netError || hasMoreFailed ? <RetryLine onRetry={netError ? onRetryFetch : loadMore} /> : null}
        />
      </FadingEdges>
      <Spin animating={loading || isLoadingMore} type="system" />
    </View>
  )
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  list: { paddingBottom: size(24) },
  item: {
    minHeight: size(100),
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: size(32),
    paddingVertical: size(14),
    borderBottomWidth: size(1),
    borderBottomColor: theme.line_color,
  },
  texts: { flex: 1, gap: size(5) },
  lesson: { color: theme.text_color_strong, fontSize: size(17) },
  course: { color: theme.text_color_normal, fontSize: theme.font_size_sm },
  time: { color: theme.text_color_normal, fontSize: theme.font_size_sm },
  credits: { alignItems: 'center', gap: size(4) },
  count: { color: theme.text_color_strong, fontSize: theme.font_size_xl },
})
