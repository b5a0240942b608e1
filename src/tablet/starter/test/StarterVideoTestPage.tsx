import { useNavigation } from '@react-navigation/native'
import { TestType } from '@/core/constants/tests'
import { userLessonModel } from '@/core/models/userLessonModel'
import { PageLoading } from '../../components/bookShell'
import { BasePage } from '../../components/page'
import { BackButton } from './BackButton'
import { STARTER_VIDEO_CATEGORY_LIST } from './categories'
import StarterTestTranslatePage from './StarterTestTranslatePage'
import { usePreparedTest } from './usePreparedTest'

/** The first part without a score. */
const getOpening = (lessonId: number) => {
  const { testSummary } = userLessonModel.get()[lessonId] ?? {}
  const scores: Record<string, unknown> = testSummary ?? {}
  const open = STARTER_VIDEO_CATEGORY_LIST.find(({ category }) => (scores[category] ?? undefined) === undefined)
  return (open ?? STARTER_VIDEO_CATEGORY_LIST[0]!).category
}

type StarterVideoTestPageProps = { courseId: number; lessonId: number }

/** The practice that goes with a film of a textbook. It has no home of its own: its parts can be done in any order. */
export default function StarterVideoTestPage({ courseId, lessonId }: StarterVideoTestPageProps) {
  const navigation = useNavigation()
  const test = usePreparedTest({ courseId, lessonId, isPreview: false, withHomework: false })
  return (
    <BasePage
      hideNavBar
      backgroundProps={{ color: '#B7F9FF' }}
      onlyChild
      showContent={test.ready}
      showSpin={test.loading}
      showNetError={test.netError}
      onRetryFetchData={test.onRetryFetch}
    >
      {test.fileList ? (
        <StarterTestTranslatePage
          courseId={courseId}
          lessonId={lessonId}
          category={getOpening(lessonId)}
          testType={TestType.Normal}
          fileList={test.fileList}
          categoryList={STARTER_VIDEO_CATEGORY_LIST}
          showCategoryButton
        />
      ) : (
        <>
          <PageLoading netError={false} onRefresh={() => {}} viewLoading={false} />
          <BackButton onPress={navigation.goBack} />
        </>
      )}
    </BasePage>
  )
}
