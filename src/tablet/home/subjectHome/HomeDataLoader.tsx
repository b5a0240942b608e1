import { useEffect } from 'react'
import { useLogin } from '@/core/account/useLogin'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { useAsyncLoad } from '@/core/useFetch'
import refresh from '@/static/icons/refresh.svg'
import { RefreshButton } from '../RefreshButton'
import { loadHome } from './loadHome'

/** Loads the home for each login, and again at a press. */
export const HomeDataLoader = () => {
  const login = useLogin()
  const { loading, onRetryFetch } = useAsyncLoad([login], loadHome)
  useEffect(() => {
    if (login) userCourseListModel.getCourseList()
  }, [login])
  return !!login && <RefreshButton icon={refresh} size={56} turnTime={500} isBusy={loading} onPress={onRetryFetch} />
}
