import { useEffect, useRef, useState } from 'react'
import { useNewest } from '@/platform/useNewest'
import { useLoad } from './useLoad'

export type LoadedPage<T> = {
  items: T[]
  isLast: boolean
  /** Where it differs from the page that was asked for: the last one that is in `items`. */
  page?: number
}

/**
 * A long list that comes page after page: `loadMore` belongs to the list's end. Only one page is on its way at a time, and one
 * that fails is asked for again.
 */
export const usePages = <T>(loadPage: (page: number) => Promise<LoadedPage<T>>) => {
  const [items, setItems] = useState<T[]>([])
  const [more, setMore] = useState({ isLast: false, isLoading: false, hasFailed: false })
  const { state, run } = useLoad({ loading: true, ready: false, netError: false })
  const newest = useNewest(loadPage)
  /** A list that begins anew wants no answers from before. */
  const place = useRef({ list: 0, page: 0, isBusy: false, isLast: false }).current

  const load = async (page: number) => {
    place.isBusy = true
    const { list } = place
    try {
      const loaded = await newest.current(page)
      if (list !== place.list) return
      Object.assign(place, { page: loaded.page ?? page, isLast: loaded.isLast })
      setItems((last) => (page === 1 ? loaded.items : [...last, ...loaded.items]))
      setMore({ isLast: loaded.isLast, isLoading: false, hasFailed: false })
    } finally {
      if (list === place.list) place.isBusy = false
    }
  }
  const { start, loadMore } = useRef({
    start: () => {
      Object.assign(place, { list: place.list + 1, page: 0, isLast: false })
      setMore((last) => ({ ...last, isLoading: false }))
      void run(() => load(1), { loading: true })
    },
    loadMore: () => {
      if (place.isBusy || place.isLast || !place.page) return
      setMore((last) => ({ ...last, isLoading: true }))
      const { list } = place
      load(place.page + 1).catch((error) => {
        console.log('load more error,=', error)
        if (list === place.list) setMore((last) => ({ ...last, isLoading: false, hasFailed: true }))
      })
    },
  }).current
  useEffect(() => {
    start()
    return () => {
      place.list += 1
    }
  }, [start, place])

  return {
    items,
    /** Loading, ready and failed are the first page's. */
    ...state,
    isLast: more.isLast,
    isLoadingMore: more.isLoading,
    hasMoreFailed: more.hasFailed,
    loadMore,
    /** Begins with the first page again. */
    onRetryFetch: start,
  }
}
