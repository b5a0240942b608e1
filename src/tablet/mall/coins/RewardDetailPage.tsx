import { SectionList, StyleSheet, View } from 'react-native'
import { usePages } from '@/core/usePages'
import { useTexts } from '@/i18n'
import { RetryLine } from '../../components/page'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { EmptyView } from '../EmptyView'
import { CoinType } from '../ids'
import { MallPage, MallPanel } from '../MallPage'
import { type CoinRecord, coinHistoryModel } from './coinHistoryModel'
import { describe, getKind, groupByMonth } from './coinRecords'

const pageSize = 10
const loadRecords = async (page: number) => {
  const { result = [] } = (await coinHistoryModel.getCoinHistory(page, pageSize)).response
  return { items: result, isLast: result.length < pageSize }
}

const CoinRecordRow = ({ record }: { record: CoinRecord }) => {
  const t = useTexts()
  const { picture, label } = getKind(record)
  return (
    <View style={styles.row}>
      <Picture source={picture} style={styles.picture} />
      <Text bold numberOfLines={1} style={styles.label}>
        {t(label)}
      </Text>
      <View style={styles.description}>
        {describe(record).map((text, index) => (
          <Text key={index} numberOfLines={1} style={[styles.small, index === 0 && styles.time]}>
            {text}
          </Text>
        ))}
      </View>
      <Text style={[styles.amount, GothamFont.normal]}>{`${record.type === CoinType.Gain ? '+' : '-'}${record.amount}`}</Text>
    </View>
  )
}

/** Where the learner's coins came from, and where they went. */
const RewardDetailPage = () => {
  const t = useTexts()
  const { items, loadMore, hasMoreFailed, ...load } = usePages(loadRecords)
  return (
    <MallPage title={t('mall:rewardTitle')}>
      <MallPanel load={load}>
        {items.length ? (
          <SectionList
            sections={groupByMonth(items)}
            keyExtractor={({ id }) => String(id)}
            renderSectionHeader={({ section }) => <Text style={styles.month}>{section.date}</Text>}
            renderItem={({ item }) => <CoinRecordRow record={item} />}
            stickySectionHeadersEnabled={false}
            onEndReached={loadMore}
            ListFooterComponent={hasMoreFailed ? <RetryLine onRetry={loadMore} /> : null}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.list}
          />
        ) : (
          <EmptyView title={t('mall:rewardEmptyTip')} />
        )}
      </MallPanel>
    </MallPage>
  )
}

export default RewardDetailPage

const line = { borderBottomWidth: theme.border_width_sm / 2, borderBottomColor: theme.border_color }
const styles = StyleSheet.create({
  list: { paddingHorizontal: size(80), paddingVertical: size(16) },
  month: { paddingTop: size(28), paddingBottom: size(16), color: theme.text_color_normal, fontSize: size(22), ...line },
  row: { height: size(80), flexDirection: 'row', alignItems: 'center', ...line },
  picture: { width: size(32), height: size(32), marginRight: size(12) },
  label: { color: theme.text_color_strong, fontSize: size(22) },
  description: { flex: 1, flexDirection: 'row', alignItems: 'baseline', justifyContent: 'flex-end', marginLeft: size(24) },
  small: { flexShrink: 1, marginHorizontal: size(3), color: theme.text_color_weak, fontSize: theme.font_size_lg },
  time: { flexShrink: 0 },
  amount: { width: size(86), color: theme.text_color_strong, fontSize: size(22), textAlign: 'right' },
})
