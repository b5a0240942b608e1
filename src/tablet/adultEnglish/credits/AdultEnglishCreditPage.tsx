import { StyleSheet, View } from 'react-native'
import { AppId } from '@/core/constants/subjects'
import { productSummaryModel } from '@/core/models/productSummaryModel'
import { useTexts } from '@/i18n'
import credits from '@/static/adult-course/credits.svg'
import { useAskAnew } from '../../components/page'
import { Picture } from '../../components/picture'
import { DefaultTabBar, ScrollableTabView, TabPane } from '../../components/scrollableTabView'
import { Text } from '../../components/text'
import { autoApplyFont, size, theme } from '../../components/theme'
import { AdultPanelPage } from '../AdultPanelPage'
import { ConsumptionHistoryTab } from './ConsumptionHistoryTab'
import { ProductDetailsTab } from './ProductDetailsTab'

const CreditSummary = () => {
  const t = useTexts()
  const summary = productSummaryModel.use((summaries) => summaries[AppId.English])
  useAskAnew(() => productSummaryModel.getTotalProductSummary())
  return (
    <View style={styles.summary}>
      <Picture source={credits} style={styles.picture} />
      <View style={styles.left}>
        <Text bold style={styles.amount}>
          {summary?.left}
        </Text>
        <Text style={styles.caption}>{t('credit:remain')}</Text>
      </View>
      <Text style={styles.caption}>{`${summary?.frozen ?? ''} ${t('credit:booked')}`}</Text>
      <View style={styles.divider} />
      <Text style={styles.caption}>{`${summary?.used ?? ''} ${t('credit:finished')}`}</Text>
    </View>
  )
}

/** The lessons that a learner has paid for: what is left, where they went, and what was bought. */
const AdultEnglishCreditPage = () => {
  const t = useTexts()
  return (
    <AdultPanelPage title={t('credit:myCredit')} showContent>
      <CreditSummary />
      <ScrollableTabView
        locked
        tabBarActiveTextColor={theme.adultPrimary}
        tabBarInactiveTextColor={theme.text_color_strong}
        tabBarTextStyle={[autoApplyFont(true), styles.label]}
        tabBarUnderLineWidth={size(30)}
        tabBarUnderlineStyle={styles.underline}
        tabBarStyle={styles.tabs}
        loadTextStyle={styles.loading}
        renderTabBar={(bar) => <DefaultTabBar {...bar} tabWidth={bar.containerWidth / bar.tabs.length} tension={0} />}
      >
        <TabPane tabLabel={t('credit:history')}>
          <ConsumptionHistoryTab />
        </TabPane>
        <TabPane tabLabel={t('credit:details')}>
          <ProductDetailsTab />
        </TabPane>
      </ScrollableTabView>
    </AdultPanelPage>
  )
}
export default AdultEnglishCreditPage

const styles = StyleSheet.create({
  summary: {
    height: size(120),
    flexDirection: 'row',
    alignItems: 'center',
    margin: size(24),
    marginBottom: size(8),
    paddingLeft: size(32),
    paddingRight: size(170),
    overflow: 'hidden',
    borderRadius: size(12),
    backgroundColor: theme.fill_quiet,
  },
  picture: { position: 'absolute', top: 0, right: 0, width: size(150), height: size(90) },
  left: { flex: 1, gap: size(4) },
  amount: { minHeight: size(50), color: theme.text_color_strong, fontSize: size(40) },
  caption: { color: theme.text_color_normal, fontSize: size(15) },
  tabs: { height: size(46), borderBottomColor: theme.line_color },
  label: { marginBottom: size(1), fontSize: theme.font_size_lg, lineHeight: size(44) },
  underline: { bottom: size(-1), height: size(3), borderRadius: size(2), backgroundColor: theme.adultPrimary },
  loading: { color: theme.text_color_normal },
  divider: { width: size(1), height: size(14), marginHorizontal: size(14), backgroundColor: theme.faint_color },
})
