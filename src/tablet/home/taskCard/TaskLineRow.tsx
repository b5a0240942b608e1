import { useRef } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { APP_LIST, type AppId } from '@/core/constants/subjects'
import { ActionType, SpeechTaskId, TaskStatus } from '@/core/constants/tasks'
import { coinModel } from '@/core/models/coinModel'
import { formatTaskSubtitle, type TaskItem } from '@/core/models/studentTasks'
import { taskModel } from '@/core/models/taskModel'
import { getViewPosition } from '@/core/utils'
import { getAppIdsFromCountry, useTexts } from '@/i18n'
import { Button } from '../../components/button'
import { icons } from '../../components/icon'
import { Picture } from '../../components/picture'
import { ProgressCircle } from '../../components/progressCircle'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import type { Position } from '../userStatus'
import { CoinFly } from './CoinFly'
import { QrCodePopover } from './QrCodePopover'
import { useFold } from './useFold'
import { useTaskProgress } from './useTaskProgress'

const SubjectTag = ({ appId }: { appId: AppId }) => {
  const t = useTexts()
  const app = APP_LIST.find((entry) => entry.appId === appId)
  if (!app || getAppIdsFromCountry().length < 2) return null
  return (
    <View style={[styles.tag, { backgroundColor: `${app.tabBarColor}22` }]}>
      <Text style={[styles.tagText, { color: app.tabBarColor }]}>{t(app.name)}</Text>
    </View>
  )
}

const findPlace = async (view: View | null): Promise<Position> => {
  const { pageX, pageY } = await getViewPosition(view)
  return { x: pageX, y: pageY }
}

/** What changes when a task is paid. */
const reload = () => {
  taskModel.getList()
  coinModel.getCoins()
}

type TaskLineRowProps = { item: TaskItem; hasDivider: boolean; coinPosition?: Position; onPress(): void }

/** A task with how far it is done, what it earns, and a button that leads to it or takes the coins. */
export const TaskLineRow = ({ item, hasDivider, coinPosition, onPress }: TaskLineRowProps) => {
  const t = useTexts()
  const progress = useTaskProgress(item)
  const fold = useFold()
  const coin = useRef<View>(null)
  const button = useRef<View>(null)
  const { id, taskId, status, bonus, image, doneImage, buttonTitle, actionType, actionResult, actionParams } = item
  const isDone = status === TaskStatus.Done

  const claim = async () => {
    await taskModel.getBonus(id)
    if (!coinPosition) return reload()
    CoinFly.show({ fromPosition: await findPlace(coin.current ?? button.current), toPosition: coinPosition })
    fold.start(reload)
  }
  const press = async () => {
    if (fold.isFolding) return
    // Where it fails the coins are still there to take, unless the school has paid and nobody heard of it.
    if (isDone && id && bonus) return claim().catch(reload)
    if (actionType !== ActionType.Popover) return onPress()
    QrCodePopover.show({
      image: Number(actionResult),
      title: actionParams.title,
      position: await findPlace(button.current),
    })
  }
  return (
    <Animated.View style={[styles.room, fold.roomStyle]} onLayout={fold.onLayout}>
      <Animated.View style={[styles.row, fold.contentStyle]}>
        <View style={styles.ring}>
          <ProgressCircle
            progress={progress}
            radius={size(32)}
            borderWidth={size(5)}
            color={theme.progress_color}
            bgColor={theme.progress_ground}
          />
          <Picture source={isDone && doneImage ? doneImage : image} style={styles.icon} />
        </View>
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text bold style={styles.title} numberOfLines={1}>
              {t(item.title)}
            </Text>
            <SubjectTag appId={item.appId} />
          </View>
          <Text style={styles.subtitle} numberOfLines={2}>
            {t(item.subtitle, formatTaskSubtitle(item)).trim()}
          </Text>
        </View>
        {taskId !== SpeechTaskId.KeyPointReview && (
          <View style={styles.pay}>
            <View ref={coin}>
              <Picture source={icons.ic_coin} style={styles.coin} />
            </View>
            {bonus ? (
              <Text bold style={styles.bonus}>{`+${bonus}`}</Text>
            ) : (
              <Text style={styles.later}>{t('task:coinBasedResult')}</Text>
            )}
          </View>
        )}
        {!!buttonTitle && (
          <View ref={button}>
            <Button
              title={t(isDone ? 'task:get' : buttonTitle)}
              titleStyle={styles.buttonText}
              backgroundColors={isDone ? [theme.errorColor, '#FD886B'] : theme.golden}
              style={styles.button}
              onPress={press}
            />
          </View>
        )}
        {hasDivider && <View style={styles.divider} />}
      </Animated.View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  room: { overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(14), paddingVertical: size(12) },
  ring: { width: size(64), height: size(64), alignItems: 'center', justifyContent: 'center' },
  icon: { position: 'absolute', width: size(44), height: size(44) },
  texts: { flex: 1, gap: size(4) },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: size(8), rowGap: size(2) },
  title: { flexShrink: 1, color: '#3C4250', fontSize: theme.font_size_xl },
  tag: { paddingHorizontal: size(8), paddingVertical: size(3), borderRadius: size(10) },
  tagText: { fontSize: size(12) },
  subtitle: { color: theme.text_color_normal, fontSize: size(15), lineHeight: size(18) },
  pay: { flexDirection: 'row', alignItems: 'center', gap: size(6) },
  coin: { width: size(28), height: size(28) },
  bonus: { minWidth: size(40), color: '#C98500', fontSize: theme.font_size_lg },
  later: { maxWidth: size(84), color: theme.text_color_normal, fontSize: size(12), lineHeight: size(15) },
  button: { width: size(104), height: size(40), borderRadius: size(20) },
  buttonText: { fontSize: size(17) },
  divider: { height: 1, backgroundColor: theme.line_color, position: 'absolute', bottom: 0, left: size(78), right: 0 },
})
