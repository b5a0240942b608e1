import { useEffect, useRef } from 'react'
import { useNewest } from '@/platform/useNewest'
import { type LoadState, useLoad } from './useLoad'

export type FetchState = LoadState & { onRetryFetch(): void }

/**
 * Loads what a screen needs as soon as it shows, and tells the page's frame how that goes.
 * Every run uses the functions of the first drawing.
 */
export const useFetch = <T>(fetcher?: () => Promise<T>, onData?: (data: T) => void): FetchState => {
  const { state, run } = useLoad({ loading: true, ready: false, netError: false })
  const onRetryFetch = useRef(() => {
    if (fetcher) run(fetcher, { loading: true, ready: false }, onData)
  }).current
  useEffect(onRetryFetch, [onRetryFetch])
  return { ...state, onRetryFetch }
}

/**
 * Loads what a part of a screen needs, and loads again whenever one of the dependencies changes. What shows stays
 * until the new load has failed.
 */
export const useAsyncLoad = <T>(dependencies: unknown[], load: () => Promise<T>, onData?: (data: T) => void): FetchState => {
  const { state, run } = useLoad({ loading: false, ready: false, netError: false })
  const newest = useNewest({ load, onData })
  // A loader that throws at once fails like any other.
  const onRetryFetch = useRef(
    () =>
      void run(
        async () => newest.current.load(),
        { loading: true },
        (data) => newest.current.onData?.(data),
      ),
  ).current
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says when to load
  useEffect(onRetryFetch, dependencies)
  return { ...state, onRetryFetch }
}
