import { useEffect, useRef, useState } from 'react'
import { STORAGE_APP_LIST_GUIDE, storage } from '@/core/storage'

/** Whether to point at the list of subjects: once on each device, a moment after it has appeared. */
export const useAppListGuide = (isListThere: boolean) => {
  const [isVisible, setIsVisible] = useState(false)
  /** Closed while it was on its way a second time. */
  const isClosed = useRef(false)
  useEffect(() => {
    if (!isListThere) return
    let wait: ReturnType<typeof setTimeout> | undefined
    let isGone = false
    storage.has(STORAGE_APP_LIST_GUIDE).then((isKnown) => {
      if (!isKnown && !isGone) wait = setTimeout(() => setIsVisible(!isClosed.current), 1000)
    })
    return () => {
      isGone = true
      clearTimeout(wait)
    }
  }, [isListThere])

  const close = () => {
    isClosed.current = true
    setIsVisible(false)
    storage.note(STORAGE_APP_LIST_GUIDE)
  }
  return { isVisible: isVisible && isListThere, close }
}
