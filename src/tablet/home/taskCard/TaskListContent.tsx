import { useNavigation } from '@react-navigation/native'
import { ScrollView, StyleSheet } from 'react-native'
import { TaskPerformance } from '@/core/constants/tasks'
import type { TaskItem } from '@/core/models/studentTasks'
import { taskModel } from '@/core/models/taskModel'
import { FadingEdges } from '@/platform/fadingEdges'
import { Spin } from '../../components/page'
import { size } from '../../components/theme'
import type { Navigation } from '../../routes'
import type { Position } from '../userStatus'
import { doTask } from './doTask'
import { TaskLineRow } from './TaskLineRow'
import { TaskStripRow } from './TaskStripRow'

/** Apart from the list, which need not be drawn anew for it. */
const ClaimSpin = () => <Spin animating={taskModel.getBonus.useLoading()} type="system" />

type TaskListContentProps = { list: TaskItem[]; coinPosition?: Position }

/** What the learner has to do, in the school's order. */
export const TaskListContent = ({ list, coinPosition }: TaskListContentProps) => {
  const navigation = useNavigation<Navigation>()
  return (
    <>
      <FadingEdges start={size(10)} end={size(28)}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.rows}>
          {list.map((item, index) => {
            const row = { item, onPress: () => doTask(item, navigation) }
            const next = list[index + 1]
            return item.type === TaskPerformance.Strip ? (
              <TaskStripRow key={item.id} {...row} hasDivider={next?.type === TaskPerformance.Line} />
            ) : (
              <TaskLineRow key={item.id} {...row} hasDivider={!!next || list.length < 4} coinPosition={coinPosition} />
            )
          })}
        </ScrollView>
      </FadingEdges>
      <ClaimSpin />
    </>
  )
}

const styles = StyleSheet.create({ rows: { paddingTop: size(10), paddingBottom: size(24) } })
