import { TestType } from '@/core/constants/tests'
import type { TestSummary } from '@/core/models/userLessonModel'
import type { Exhibit } from '@/workbench/exhibits'
import { Button } from '../button'
import { showOverlay } from '../overlay'
import { size } from '../theme'
import { Toast } from '../toast'
import { TestResult } from '.'

/** Says which page a press would open. */
const navigation = { navigate: (...page: unknown[]) => Toast.show(JSON.stringify(page)) }

const result = (name: string, testType: TestType, summary: TestSummary): Exhibit => ({
  name: `TestResult, ${name}`,
  show: ({ isAdultStyle }) => {
    const show = () => {
      const card = showOverlay(
        <TestResult
          summary={summary}
          testType={testType}
          courseId={422}
          lessonId={6205}
          navigation={navigation}
          isAdultStyle={isAdultStyle}
          onHide={() => card.destroy()}
        />,
      )
    }
    return <Button title={name} style={{ width: size(260), height: size(60) }} backgroundColors={[]} onPress={show} />
  },
})

const skills = { listening: 92, grammar: 58, vocabulary: 85, reading: 74, pronunciation: 81 }

export const exhibits: Exhibit[] = [
  result('Preview', TestType.Preview, { overall: 87.6 }),
  result('Practice', TestType.Normal, { overall: 78, ...skills }),
  result('Unit at 59', TestType.Unit, { overall: 59, listening: 70, grammar: 45, vocabulary: 62, reading: 59 }),
  result('Unit at 60', TestType.Unit, { overall: 60, listening: 70, grammar: 46, vocabulary: 64, reading: 60 }),
]
