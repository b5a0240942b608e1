import { useEffect } from 'react'
import { useLogin } from '@/core/account/useLogin'
import { appointmentModel } from '@/core/models/appointmentModel'
import { coinModel } from '@/core/models/coinModel'
import { taskModel } from '@/core/models/taskModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userModel } from '@/core/models/userModel'
import refresh from '@/static/icons/refresh.svg'
import { RefreshButton } from '../RefreshButton'
import { loadHome } from './loadHome'
import { recommendLessonModel } from './recommendLessonModel'

const loads = [
  userModel.getUserInfo,
  appointmentModel.getAppointment,
  recommendLessonModel.getLessons,
  taskModel.getList,
  coinModel.getCoins,
]

/** Loads the home for each login, and again at a press. */
export const HomeDataLoader = () => {
  const login = useLogin()
  useEffect(() => {
    if (!login) return
    loadHome()
    userCourseListModel.getCourseList()
  }, [login])

  const isBusy = loads.map((load) => load.useLoading()).includes(true)
  return !!login && <RefreshButton icon={refresh} size={56} turnTime={500} isBusy={isBusy} onPress={loadHome} />
}
