import { useEffect } from 'react'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { useAsyncLoad } from '@/core/useFetch'
import refresh from '@/static/icons/refresh.svg'
import { useVisitInFront } from '../../components/page'
import { RefreshButton } from '../RefreshButton'
import { loadHome } from './loadHome'

/** Loads the home for each visit, and again at a press. */
export const HomeDataLoader = () => {
  const visit = useVisitInFront()
  const { loading, onRetryFetch } = useAsyncLoad([visit], loadHome)
  useEffect(() => {
    if (visit) userCourseListModel.getCourseList()
  }, [visit])
  return !!visit && <RefreshButton icon={refresh} size={56} turnTime={500} isBusy={loading} onPress={onRetryFetch} />
}
