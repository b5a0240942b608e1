import dayjs from 'dayjs'
import { type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { userModel } from '@/core/models/userModel'
import type { FetchState } from '@/core/useFetch'
import { getStaticUrl, getWholeUrl } from '@/core/utils'
import { type TextKey, useTexts } from '@/i18n'
import { Avatar } from '../../components/avatar'
import { BasePage } from '../../components/page'
import { Picture } from '../../components/picture'
import { I18nText, Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { studyMinutesModel } from '../models/reportModels'
import { DashedLine } from './DashedLine'

export const SectionTitle = ({ title }: { title: string }) => (
  <View style={styles.section}>
    <View style={styles.marker} />
    <Text bold style={styles.sectionTitle} accessibilityRole="header">
      {title}
    </Text>
  </View>
)

type ReportCardProps = {
  title: string
  /** The board that bears the title. */
  board: number
  children?: ReactNode
}

export const ReportCard = ({ title, board, children }: ReportCardProps) => (
  <View style={styles.boarded}>
    <View style={styles.board}>
      <Picture source={board} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <Text bold style={styles.boardTitle} accessibilityRole="header">
        {title}
      </Text>
    </View>
    <View style={[styles.card, styles.reviews]}>{children}</View>
  </View>
)

/** How long the learner has been learning, by the time of the class. */
const StudentInfoCard = ({ beginAt }: { beginAt: number }) => {
  const t = useTexts()
  const { headerSmall, nickname, registeredAt } = userModel.use()
  const minutes = studyMinutesModel.use((known) => known[beginAt]) ?? 0
  const days = registeredAt ? `${dayjs.unix(beginAt).diff(dayjs.unix(registeredAt), 'day')} ` : ''
  const figures: [value: string, unit: TextKey, title: TextKey][] = [
    [`${minutes} `, 'report:minute', 'report:studyWithForeigner'],
    [days, 'report:joinDay3', 'report:joinDay1'],
  ]
  return (
    <View style={[styles.card, styles.student]}>
      <Avatar uri={getStaticUrl(headerSmall)} size={size(64)} border style={styles.avatar} />
      <I18nText isBold style={styles.nickname}>
        {nickname}
      </I18nText>
      <DashedLine width={size(752)} height={size(1)} />
      <View style={styles.figures}>
        {figures.map(([value, unit, title], index) => (
          <View key={title} style={[styles.figure, !!index && styles.besideFigure]}>
            <Text bold style={styles.value}>
              {value}
              <Text style={styles.unit}>{t(unit)}</Text>
            </Text>
            <Text style={styles.unit}>{t(title)}</Text>
          </View>
        ))}
      </View>
    </View>
  )
}

type ReportPageProps = {
  title: string
  /** The lesson's, as a path on the resource server. */
  picture?: string
  beginAt: number
  load: FetchState
  isEmpty: boolean
} & Pick<ReportCardProps, 'board' | 'children'>

/** What became of a class: the lesson, the learner, and a card with what the tutor says. */
export const ReportPage = ({ title, picture, beginAt, load, isEmpty, board, children }: ReportPageProps) => {
  const t = useTexts()
  const [isScrolled, setIsScrolled] = useState(false)
  const { ready, netError } = load
  const isCovered = ready && !isEmpty && !isScrolled
  return (
    <BasePage
      isAdultStyle
      backgroundProps={{ color: theme.line_color }}
      navBarProps={{
        title: t('report:title'),
        animated: !netError,
        triggerAnimation: ready && !isCovered,
        animationStyle: styles.bar,
        leftIconImageStyle: isCovered && styles.whiteArrow,
      }}
      load={load}
      showEmpty={ready && isEmpty}
    >
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y >= 40)}
        contentContainerStyle={styles.content}
      >
        <View style={styles.header}>
          <Picture source={{ uri: getWholeUrl(picture) }} resizeMode="cover" style={StyleSheet.absoluteFill} />
          <View style={styles.shade} />
          <I18nText isBold style={styles.title} accessibilityRole="header">
            {title}
          </I18nText>
        </View>
        <StudentInfoCard beginAt={beginAt} />
        <ReportCard title={t('report:sectionPerformance')} board={board}>
          {children}
        </ReportCard>
      </ScrollView>
    </BasePage>
  )
}

const styles = StyleSheet.create({
  bar: { backgroundColor: theme.fill_base },
  whiteArrow: { tintColor: theme.text_color_inverse },
  content: { alignItems: 'center', paddingBottom: size(40) },
  header: { width: '100%', height: size(256), alignItems: 'center', justifyContent: 'center', paddingBottom: size(40) },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  title: { paddingHorizontal: size(80), color: 'rgba(255, 255, 255, 0.8)', fontSize: theme.font_size_xxl, textAlign: 'center' },

  card: { width: size(832), alignItems: 'center', borderRadius: size(16), backgroundColor: theme.fill_base },
  student: { marginTop: size(-32), paddingBottom: size(24) },
  avatar: { marginTop: size(-35) },
  nickname: { marginTop: size(8), marginBottom: size(16), color: theme.text_color_strong, fontSize: theme.font_size_lg },
  figures: { flexDirection: 'row', marginTop: size(20) },
  figure: { width: size(376), alignItems: 'center', gap: size(4) },
  besideFigure: { borderLeftWidth: size(1), borderLeftColor: theme.border_color },
  value: { color: theme.text_color_strong, fontSize: size(28) },
  unit: { color: theme.text_color_normal, fontSize: theme.font_size_sm },

  boarded: { alignItems: 'center', marginTop: size(24) },
  board: { zIndex: 1, width: size(450), height: size(66), alignItems: 'center', justifyContent: 'center' },
  boardTitle: { color: '#F48600', fontSize: theme.font_size_xl },
  reviews: { marginTop: size(-33), paddingTop: size(56), paddingBottom: size(40), paddingHorizontal: size(40) },
  section: { alignSelf: 'center', marginTop: size(50), marginBottom: size(20) },
  sectionTitle: { color: theme.text_color_strong, fontSize: theme.font_size_xl },
  marker: {
    position: 'absolute',
    left: size(-6),
    right: size(-6),
    bottom: 0,
    height: size(10),
    borderRadius: size(5),
    backgroundColor: 'rgba(92, 125, 254, 0.25)',
  },
})
