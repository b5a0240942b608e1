import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useIsLoggedIn } from '@/core/account/useLogin'
import { TaskId } from '@/core/constants/tasks'
import { deviceBus, TaskEventType } from '@/core/events'
import { taskModel } from '@/core/models/taskModel'
import { useTexts } from '@/i18n'
import alertDespair from '@/static/states/alert_despair.svg'
import todoEmpty from '@/static/states/todo_empty.svg'
import { Button } from '../../components/button'
import { Spin } from '../../components/page'
import { Picture } from '../../components/picture'
import { SlideIn } from '../../components/slideIn'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { loadHome } from '../subjectHome/loadHome'
import { useFirstLoad } from '../useFirstLoad'
import type { Position } from '../userStatus'
import { TaskListContent } from './TaskListContent'
import { TaskTitle } from './TaskTitle'
import { WelcomeCard } from './WelcomeCard'

/** A class and a test of the device leave their mark on the list while it is on screen. */
const useTaskEvents = () =>
  useEffect(() => {
    const stops = [
      deviceBus.on('EVENT_EXIT_CLASSROOM', () => {
        taskModel.getList()
      }),
      deviceBus.on('EVENT_TASK_LIST_UPDATE', (type) => {
        if (type === TaskEventType.DeviceTest) taskModel.removeTask(TaskId.DeviceCheck)
      }),
    ]
    return () => {
      for (const stop of stops) stop()
    }
  }, [])

const NoTasks = ({ hasFailed, onRetry }: { hasFailed: boolean; onRetry(): void }) => {
  const t = useTexts()
  return (
    <View style={styles.middle}>
      <Picture source={hasFailed ? alertDespair : todoEmpty} style={hasFailed ? styles.despair : styles.empty} />
      <Text style={styles.text}>{t(hasFailed ? 'common:netError3' : 'task:taskEmpty')}</Text>
      {hasFailed && <Button title={t('common:refresh')} style={styles.retry} onPress={onRetry} />}
    </View>
  )
}

/** The middle of the home: what there is to do and to earn, or a welcome for a visitor. */
export const TaskCard = ({ coinPosition }: { coinPosition?: Position }) => {
  const isLoggedIn = useIsLoggedIn()
  const tasks = taskModel.use()
  const { isLoading, hasFailed, beginAnew } = useFirstLoad(taskModel.getList)
  useTaskEvents()

  /** A line that was down has kept back more than the tasks. */
  const retry = () => {
    beginAnew()
    loadHome()
  }
  const renderTasks = () => {
    if (tasks.length) return <TaskListContent list={tasks} coinPosition={coinPosition} />
    return isLoading ? <Spin animating inside /> : <NoTasks hasFailed={hasFailed} onRetry={retry} />
  }
  return (
    <SlideIn x={-100} style={styles.card}>
      {isLoggedIn ? (
        <>
          <View style={styles.body}>{renderTasks()}</View>
          <TaskTitle />
        </>
      ) : (
        <WelcomeCard />
      )}
    </SlideIn>
  )
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    overflow: 'hidden',
    ...theme.panel,
    boxShadow: `0 ${size(6)}px 0 rgba(11, 79, 122, 0.14)`,
  },
  body: { flex: 1, marginLeft: size(44), paddingLeft: size(18), paddingRight: size(22) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  empty: { width: size(300), height: size(206) },
  despair: { width: size(270), height: size(84) },
  text: { marginTop: size(16), color: theme.text_color_normal, fontSize: theme.font_size_xl },
  retry: {
    minWidth: size(220),
    height: size(56),
    marginTop: size(20),
    paddingHorizontal: size(28),
    borderRadius: size(28),
    backgroundColor: theme.brandPrimary,
  },
})
