import { useEffect, useMemo } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { PageColor } from '@/core/constants/pageColors'
import type { AppId } from '@/core/constants/subjects'
import { useFetch } from '@/core/useFetch'
import { useNewest } from '@/platform/useNewest'
import ground from '@/static/textbook/series_ground.svg'
import { BasePage } from '../components/page'
import { Picture } from '../components/picture'
import { useTabbedStrip } from '../components/tabbedStrip'
import { size } from '../components/theme'
import { SeriesTabBar } from './SeriesTabBar'
import { arrangeSeries, findFirstChoice, listDistances } from './series'
import { TextbookSection } from './TextbookSection'
import { type TextbookSeries, textbookCourseListModel } from './textbookCourseListModel'
import { textbookModel } from './textbookModel'

const load = () => Promise.all([textbookModel.getTextbookList(), textbookCourseListModel.getCourseList()])

type TextbookSeriesListProps = { series: TextbookSeries[]; appId?: AppId }

/** One long shelf with a section for each series. */
const TextbookSeriesList = ({ series, appId }: TextbookSeriesListProps) => {
  const { active, choose, mark, strip } = useTabbedStrip(listDistances(series).map((distance) => size(distance + 24)))
  const newest = useNewest({ choose, mark })
  useEffect(() => {
    const first = findFirstChoice(series, appId)
    const choosing = setTimeout(() => (first ? newest.current.choose(first) : newest.current.mark(0)), 200)
    return () => clearTimeout(choosing)
  }, [series, appId])
  return (
    <>
      <FlatList
        {...strip}
        data={series}
        keyExtractor={({ nameEn }) => nameEn}
        initialNumToRender={series.length}
        style={styles.shelf}
        contentContainerStyle={styles.sections}
        renderItem={({ item, index }: { item: TextbookSeries; index: number }) => <TextbookSection series={item} index={index} />}
      />
      <SeriesTabBar series={series} active={active} onChoose={choose} />
    </>
  )
}

/** The library of textbooks, of all subjects. */
const TextbookSeriesPage = ({ appId }: { appId?: AppId }) => {
  const state = useFetch(load)
  const offered = textbookCourseListModel.use()
  const own = textbookModel.use()
  const series = useMemo(() => arrangeSeries(offered, own), [offered, own])
  return (
    <BasePage
      backgroundProps={{ color: PageColor.TextbookPage }}
      renderBackgroundImage={() => <Picture source={ground} resizeMode="cover" contentPosition="bottom" style={styles.ground} />}
      navBarProps={{ onlyLeftButton: true }}
      load={state}
      contentContainerStyle={styles.content}
    >
      <TextbookSeriesList series={series} appId={appId} />
    </BasePage>
  )
}

export default TextbookSeriesPage

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, width: '100%', height: size(146) },
  content: { justifyContent: 'center', paddingTop: size(80) },
  shelf: { flexGrow: 0 },
  sections: { paddingLeft: size(48), paddingRight: size(8) },
})
