/*
 * Shows the parts of a test as a grid of cards, with a button for a printable book below and a
 * video button where the app version has one. Stars and completion of each part are worked out
 * from the standing that the caller passes in, and a press reports the combo's id back. The kind
 * of test decides which book is offered and whether the rules of an exam hold.
 */
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { CourseSeriesId } from '@/core/constants/courses'
import { TestType } from '@/core/constants/tests'
import type { TestInfo } from '@/core/models/testModel'
import type { TestStanding } from '@/core/models/testSummaryModel'
import { userModel } from '@/core/models/userModel'
import { isMultiSubject } from '@/core/utils/looks'
import { getWholeUrl } from '@/core/utils/url'
import { countryIsCn, useTexts } from '@/i18n'
import { ANIMATED_TEST_BOOK, ANIMATED_TEST_DOUBT, ANIMATED_TEST_KISS } from '@/static/animated'
import { AnimatedImageCache } from '../../components/animatedImageCache'
import { checkMuteAndTips } from '../../components/muteTips'
import { size } from '../../components/theme'
import { type CategoryTitles, getCategoryPicture, getCategoryTitle } from '../categories'
import { getComboResult } from '../runner/ComboTabBar'
import { getCategory } from '../submission'
import { testKinds } from '../testKinds'
import { DownloadButton } from './DownloadButton'
import { TestCategoryItem } from './TestCategoryItem'
import { VideoButton } from './VideoButton'

/** After a lesson there are exercises on paper, before it the book that it follows. */
const getDocument = (testInfo: TestInfo, testType: TestType, seriesId?: CourseSeriesId) => {
  // With no document there is no download button, and a grid of more than three parts is set lower
  // instead.
  if (seriesId === CourseSeriesId.AdvancedEnglish) return
  const { workBook, workBookEn, lectureNote, lectureNoteEn } = testInfo
  const isAfterClass = testType === TestType.Normal || testType === TestType.Unit
  // A Normal or Unit test takes the workbook, other types the lecture note, each in the version
  // for the country. If that field is empty, the result is falsy and no button is drawn.
  const url = isAfterClass ? (countryIsCn() ? workBook : workBookEn) : countryIsCn() ? lectureNote : lectureNoteEn
  return url && ({ url: getWholeUrl(url), title: isAfterClass ? 'test:workBook' : 'test:studentBook' } as const)
}

type TestCategoryPageProps = {
  testInfo: TestInfo
  standing: TestStanding
  testType: TestType
  isReviewTest: boolean
  titles: CategoryTitles
  seriesId?: CourseSeriesId
  isAdultStyle: boolean
  onItemPress(comboId: number): void
}

/** The parts of a test, and what comes with it: a book to print and a video. */
export const TestCategoryPage = ({
  testInfo,
  standing,
  testType,
  isReviewTest,
  titles,
  seriesId,
  isAdultStyle,
  onItemPress,
}: TestCategoryPageProps) => {
  const t = useTexts()
  const hasVideo = userModel.use(({ appVersion }) => isMultiSubject(appVersion))
  // The empty list makes this run once, when the page opens, and not again whenever the standing
  // changes.
  useEffect(() => checkMuteAndTips(500), [])

  const { tests } = testInfo
  // In an exam the stars are hidden and a completed part cannot be opened again. Reviewing the
  // exam lifts both rules.
  const isExam = !!testKinds[testType].isExam && !isReviewTest
  // Four parts stand two by two: a card takes 240 + 2 * 15 = 270, so two fit into 640 and a third
  // does not. Otherwise a card takes 280, and three fit into 850.
  const isSquare = tests.length === 4
  const document = getDocument(testInfo, testType, seriesId)
  return (
    <View style={styles.page}>
      <AnimatedImageCache imageList={[ANIMATED_TEST_BOOK, ANIMATED_TEST_DOUBT, ANIMATED_TEST_KISS].map((pet) => pet.imageList)} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={[styles.grid, isSquare && styles.square, !document && tests.length > 3 && styles.lowered]}>
          {tests.map((combo, index) => {
            // The cards come in one after the other: four of them start at 100, 170, 240 and 310,
            // and the download button follows at 400 + 280 = 680.
            const { starCount, isComplete } = getComboResult(combo, standing)
            return (
              <TestCategoryItem
                key={combo.id}
                icon={getCategoryPicture(getCategory(combo), isAdultStyle)}
                title={t(getCategoryTitle(combo, titles))}
                starCount={starCount}
                completed={isComplete}
                disabled={isExam && isComplete}
                hideStar={isExam}
                animatedDelay={100 + 70 * index}
                isAdultStyle={isAdultStyle}
                onPress={() => onItemPress(combo.id)}
                style={isSquare && styles.inSquare}
              />
            )
          })}
        </View>
        {document && <DownloadButton {...document} animatedDelay={400 + 70 * tests.length} isAdultStyle={isAdultStyle} />}
      </ScrollView>
      {hasVideo && <VideoButton {...{ testInfo, testType, isAdultStyle }} summary={standing.testSummary} />}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: size(40) },
  grid: { width: size(850), flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  square: { width: size(640) },
  inSquare: { marginHorizontal: size(15), marginBottom: size(60) },
  lowered: { marginTop: size(48) },
})
