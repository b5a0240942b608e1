import { useEffect, useRef, useState } from 'react'
import { useKeepAwake } from '@/platform/keepAwake'
import { useNewest } from '@/platform/useNewest'
import { checkMuteAndTips } from '../muteTips'
import { PageLoading } from './PageLoading'

/** How long the curtain still hangs once all is there, in milliseconds. */
const lastWait = 400

/**
 * Opens a book: `prepare` brings all that it needs to the device, and again when the learner asks for it. Until then, and
 * until the page has drawn its picture, the answered `curtain` hangs before it. The screen stays on as long as the book is open.
 */
export const useOpening = (prepare: () => Promise<unknown>) => {
  const [hasFiles, setHasFiles] = useState(false)
  const [hasPicture, setHasPicture] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  const [isOpen, setIsOpen] = useState(false)
  const newest = useNewest(prepare)
  useKeepAwake()
  const { open, showPicture, fail } = useRef({
    open: () => {
      setHasFiles(false)
      newest.current().then(
        () => setHasFiles(true),
        () => setHasFailed(true),
      )
    },
    showPicture: () => setHasPicture(true),
    fail: () => setHasFailed(true),
  }).current
  useEffect(open, [open])

  useEffect(() => {
    if (!hasFiles || !hasPicture) return
    const opening = setTimeout(() => {
      setIsOpen(true)
      checkMuteAndTips()
    }, lastWait)
    return () => clearTimeout(opening)
  }, [hasFiles, hasPicture])

  const curtain = !isOpen && <PageLoading netError={hasFailed} onRefresh={open} viewLoading={!hasPicture} />
  return { hasFiles, hasPicture, isOpen, curtain, showPicture, fail }
}
