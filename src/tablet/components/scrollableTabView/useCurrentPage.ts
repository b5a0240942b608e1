import { type Key, useRef, useState } from 'react'

/** Which of the pages is shown, and how that changes. A page that comes or goes beside it leaves the learner where they are. */
export const useCurrentPage = (
  pages: { key: Key | null }[],
  initialPage: number,
  onChange?: (from: number, to: number) => void,
) => {
  const [chosen, setChosen] = useState({ index: initialPage, key: pages[initialPage]?.key })
  const found = pages.findIndex(({ key }) => key === chosen.key)
  const current = found < 0 ? Math.max(0, Math.min(chosen.index, pages.length - 1)) : found

  /** A scroll names a page again while it is still being drawn. */
  const told = useRef<number>(undefined)
  const change = (index: number) => {
    if (index === told.current || !pages[index]) return
    onChange?.(told.current ?? index, index)
    told.current = index
    setChosen({ index, key: pages[index]?.key })
  }
  return [current, change] as const
}
