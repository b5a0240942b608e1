import dayjs from 'dayjs'
import { groupBy, uniqBy } from 'es-toolkit'
import { TASK_LIST_ALL, TaskId } from '@/core/constants/tasks'
import { getLessonName } from '@/core/utils/names'
import { isCn, isTr, type TextKey } from '@/i18n'
import gift from '@/static/mall/icon_gift.svg'
import device from '@/static/task/device.svg'
import { icons } from '../../components/icon'
import { AwardType } from '../ids'
import type { CoinRecord } from './coinHistoryModel'

/** The months in the order in which they came, each once, whichever pages its entries came on. */
export const groupByMonth = (records: CoinRecord[]) => {
  const toMonth = ({ awardedTime = 0 }: CoinRecord) => dayjs.unix(awardedTime).format(isCn() ? 'YYYY年M月' : 'YYYY-MM')
  return Object.entries(
    groupBy(
      uniqBy(records, ({ id }) => id),
      toMonth,
    ),
  ).map(([date, data]) => ({ date, data }))
}

/** What coins came from or went to. */
export const getKind = ({ awardType, taskId, giftId }: CoinRecord): { picture: number; label: TextKey } => {
  if (awardType === AwardType.Backstage) return { picture: icons.ic_coin, label: 'mall:backstage' }
  if (awardType === AwardType.Return) return { picture: icons.ic_coin, label: 'mall:returnCoin' }
  const task = taskId ? TASK_LIST_ALL[taskId] : undefined
  // Among the tasks, the check has a wide strip.
  const ownPicture = taskId === TaskId.DeviceCheck ? device : (task?.image ?? (giftId ? gift : icons.ic_coin))
  return {
    picture: awardType === AwardType.Activity ? icons.ic_coin : ownPicture,
    label: task?.title ?? (giftId ? 'mall:exchangeGift' : 'mall:activityCoin'),
  }
}

const getCourseName = ({ courseName, courseNameEn, courseNameTr }: CoinRecord) =>
  isCn() ? courseName : (isTr() && courseNameTr) || courseNameEn

/** When, and for what exactly. */
export const describe = (record: CoinRecord) => {
  const { awardedTime = 0, taskId, lessonName, giftId, giftName, remark } = record
  return [
    dayjs.unix(awardedTime).format('MM-DD HH:mm'),
    ...(taskId ? [getCourseName(record), lessonName && getLessonName(lessonName)] : []),
    giftId ? giftName : !taskId && remark,
  ].filter((text): text is string => !!text)
}
