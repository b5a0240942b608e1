import { WORKS_STATUS } from '@/core/constants/lessons'
import { AppId } from '@/core/constants/subjects'
import { type AppointmentHistoryRecord, appointmentHistoryModel } from '@/core/models/appointmentHistoryModel'
import { fillRecords } from '@/core/models/appointmentModel'
import type { LoadedPage } from '@/core/usePages'

const pageSize = 20
/** So many cards fill the screen. */
const fullRow = 3
/** Before this day nobody sent in a work. */
const startDate = '2018-10-29'

/** The classes that the learner was in. Pages of missed ones are passed over until a row is full. */
export const loadAttendedClasses = async (from: number): Promise<LoadedPage<AppointmentHistoryRecord>> => {
  const items: AppointmentHistoryRecord[] = []
  for (let page = from; ; page += 1) {
    const { response } = await appointmentHistoryModel.getAppointmentHistory({ page, pageSize, startDate, appId: AppId.Art })
    const { result = [], total = 0 } = response.appointmentHistory ?? {}
    items.push(...result.filter(({ isAbsent }) => !isAbsent).map(fillRecords))
    const isLast = page * pageSize >= total
    if (isLast || items.length >= fullRow) return { items, isLast, page }
  }
}

/** What can be done with the work of a class. */
export const getButton = (status?: WORKS_STATUS | null) => {
  if (status === WORKS_STATUS.COMMENT_READY) return 'watch'
  if (status === WORKS_STATUS.RESUBMIT) return 'resubmit'
  return status === WORKS_STATUS.TEACHER_DRAFT || status === WORKS_STATUS.TEACHER_SUBMIT ? 'wait' : 'submit'
}
