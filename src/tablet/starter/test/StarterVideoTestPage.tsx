import { TestType } from '@/core/constants/tests'
import { testModel } from '@/core/models/testModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { useTexts } from '@/i18n'
import { EmptyPage } from '../../components/page'
import { canBeDone, STARTER_VIDEO_CATEGORY_LIST } from './categories'
import { PreparedTestPage } from './PreparedTestPage'
import StarterTestTranslatePage from './StarterTestTranslatePage'

/** What can be practised, and the first of it that has no score yet. */
const useParts = (lessonId: number) => {
  const combos = testModel.useCombos(lessonId)
  const { testSummary } = userLessonModel.use((lessons) => lessons[lessonId]) ?? {}
  const parts = STARTER_VIDEO_CATEGORY_LIST.filter(({ category }) => canBeDone(combos, category))
  const scores: Record<string, unknown> = testSummary ?? {}
  return { parts, opening: parts.find(({ category }) => (scores[category] ?? undefined) === undefined) ?? parts[0] }
}

type StarterVideoTestPageProps = { courseId: number; lessonId: number }

/** The practice that goes with a film of a textbook. It has no home of its own: its parts can be done in any order. */
export default function StarterVideoTestPage({ courseId, lessonId }: StarterVideoTestPageProps) {
  const t = useTexts()
  const { parts, opening } = useParts(lessonId)
  return (
    <PreparedTestPage courseId={courseId} lessonId={lessonId} color="#B7F9FF" hasBack={!opening}>
      {(fileList) =>
        opening ? (
          <StarterTestTranslatePage
            courseId={courseId}
            lessonId={lessonId}
            category={opening.category}
            testType={TestType.Normal}
            fileList={fileList}
            categoryList={parts}
            showCategoryButton
          />
        ) : (
          <EmptyPage emptyTitle={t('reach:comingSoon')} backgroundColor="transparent" />
        )
      }
    </PreparedTestPage>
  )
}
