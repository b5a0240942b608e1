/*
 * Shows the books of one piano series by collection, or a survey to learners who have no piano
 * course. Two loads run in a chain: the first fetches the learner's courses and then the
 * collections, and picks the first collection; that choice makes the second fetch its books. The
 * shelf state holds the books together with their collection, so the old shelf can stay until the
 * new one has arrived. A tap in the collection bar only changes collectionId and so starts the
 * second load alone.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { IS_DEV } from '@/core/config'
import { APPOINTMENT_QR_CODE } from '@/core/constants/appointmentCards'
import { CourseSeriesId } from '@/core/constants/courses'
import { PageColor } from '@/core/constants/pageColors'
import type { PianoSeries } from '@/core/constants/piano'
import { AppId } from '@/core/constants/subjects'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { useAsyncLoad } from '@/core/useFetch'
import { i18n, useTexts } from '@/i18n'
import banner from '@/static/piano/banner.svg'
import groundTop from '@/static/piano/ground_top.svg'
import iconAppointment from '@/static/piano/icon_appointment.svg'
import iconSearch from '@/static/piano/icon_search.svg'
import survey from '@/static/piano/survey.svg'
import { Icon } from '../components/icon'
import { BasePage } from '../components/page'
import { Picture } from '../components/picture'
import { PurchasePopover } from '../components/purchasePopover'
import { size } from '../components/theme'
import { SurveyGate } from '../courses/SurveyGate'
import { PianoBookShelf } from './PianoBookShelf'
import { PianoCollectionBar } from './PianoCollectionBar'
import { type PianoBookSummary, type PianoCollection, pianoBookModel, pianoCollectionModel } from './pianoModels'

/** Practice with a teacher is booked by the parents, in an app of their own. */
const showPracticeCode = () =>
  PurchasePopover.show({
    code: APPOINTMENT_QR_CODE.officialAccount,
    banner,
    title: i18n.t('pianoHome:practiceTitle'),
    subtitle: i18n.t('pianoHome:practice'),
  })

/**
 * The id is that of the loaded books, which lags behind the chosen collectionId while a load is
 * running.
 */
type Shelf = { collectionId: number; books: PianoBookSummary[] }

/** The piano library: the books of one series, by collection. */
const TeachingMaterialPage = ({ seriesId }: { seriesId?: PianoSeries }) => {
  const t = useTexts()
  const navigation = useNavigation()
  const courses = userCourseListModel.use()
  const [collections, setCollections] = useState<PianoCollection[]>([])
  // 0 means that no collection is chosen yet.
  const [collectionId, setCollectionId] = useState(0)
  const [shelf, setShelf] = useState<Shelf>()

  const series = useAsyncLoad(
    [seriesId],
    async () => {
      // The courses are awaited first so that they are settled when this load is done, since the
      // choice between survey and library rests on them. If this call fails, the collections are
      // not asked for.
      await userCourseListModel.getCourseList(false)
      return (await pianoCollectionModel.getCollections(seriesId)).response
    },
    (found) => {
      setCollections(found)
      setCollectionId(found[0]?.id ?? 0)
      // Without a collection the second load has nothing to fetch, so the empty shelf is set here;
      // otherwise shelf would stay undefined and the empty page would not appear.
      if (!found.length) setShelf({ collectionId: 0, books: [] })
    },
  )
  const collection = useAsyncLoad(
    [seriesId, collectionId],
    async () => {
      // Nothing is returned for the 0 of the start, and the handler below then leaves the shelf as
      // it is.
      if (!collectionId) return
      const { response } = await pianoBookModel.getBooks(seriesId, collectionId)
      // A book without the published flag counts as unpublished, and is shown in development only.
      return { collectionId, books: response.filter(({ published }) => IS_DEV || published) }
    },
    (found) => found && setShelf(found),
  )

  // Nobody is sent to the survey before their courses are known.
  const isKnown = courses.length > 0 || series.ready
  // Courses already in the model are enough to decide; an empty list counts only after the first
  // load is ready. This return must stay below the hooks, which React needs to run in the same
  // order on each render.
  if (isKnown && !courses.some((course) => course.seriesId === CourseSeriesId.Piano)) {
    return (
      <SurveyGate
        title={t('pianoHome:surveyTitle')}
        picture={survey}
        text={t('speechLesson:placement')}
        buttonTitle={t('common:confirm')}
        isSuitable={() => true}
        openSurvey={() => navigation.navigate('PlacementSurveyPage', { appId: AppId.Piano })}
      />
    )
  }

  // The loads share one spinner and one error page. A retry repeats the first load if that one
  // failed, because the second depends on its collections. The shelf is keyed by its own
  // collection, so it is mounted anew when other books arrive, not already at the tap.
  const isLoading = series.loading || collection.loading
  // The collection bar and the search button are siblings of BasePage, so they do not depend on
  // its showContent; the appointment button is a child of it.
  return (
    <View style={styles.page}>
      <BasePage
        backgroundProps={{ color: PageColor.PianoMainPage }}
        renderBackgroundImage={() => (
          <Picture source={groundTop} resizeMode="cover" contentPosition="bottom" style={styles.top} />
        )}
        navBarProps={{ onlyLeftButton: true }}
        showSpin={isLoading}
        spinType={shelf ? 'system' : 'custom'}
        showNetError={series.netError || collection.netError}
        onRetryFetchData={series.netError ? series.onRetryFetch : collection.onRetryFetch}
        showEmpty={shelf?.books.length === 0}
        emptyPageProps={{ emptyTitle: t('pianoHome:emptyTitle'), backgroundColor: 'transparent', style: styles.empty }}
        showContent={!!shelf}
        contentContainerStyle={styles.content}
      >
        {shelf && <PianoBookShelf key={shelf.collectionId} books={shelf.books} animated style={styles.shelf} />}
        <Icon
          source={iconAppointment}
          label={t('pianoHome:practice')}
          style={styles.appointment}
          activeOpacity={0.85}
          onPress={showPracticeCode}
        />
      </BasePage>
      <PianoCollectionBar collections={collections} collectionId={collectionId} onCollectionChange={setCollectionId} />
      <Icon
        source={iconSearch}
        label={t('pianoSearch:placeholder')}
        style={styles.search}
        activeOpacity={0.85}
        onPress={() => navigation.navigate('PianoSearchPage')}
      />
    </View>
  )
}

export default TeachingMaterialPage

const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { position: 'absolute', top: size(-1), left: 0, right: 0, height: size(142) },
  content: { marginTop: size(178) },
  empty: { paddingTop: size(100) },
  // The last books stand clear of the button in the corner.
  shelf: { paddingRight: size(84) },
  appointment: { position: 'absolute', right: size(10), bottom: size(10), width: size(90), height: size(90) },
  search: { position: 'absolute', top: size(24), right: size(30), width: size(58), height: size(58) },
})
