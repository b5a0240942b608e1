import { useEffect, useRef, useState } from 'react'
import { STORAGE_APP_LIST_GUIDE, storage } from '@/core/storage'

/** Whether to point at the list of subjects: once on each device, a moment after it has appeared. */
export const useGuide = (isListThere: boolean) => {
  const [isVisible, setIsVisible] = useState(false)
  /** Closed while it was on its way a second time. */
  const isClosed = useRef(false)
  useEffect(() => {
    if (!isListThere) return
    let wait: ReturnType<typeof setTimeout> | undefined
    let isGone = false
    const showLater = () => {
      if (!isGone) wait = setTimeout(() => setIsVisible(!isClosed.current), 1000)
    }
    storage.load(STORAGE_APP_LIST_GUIDE).catch(showLater)
    return () => {
      isGone = true
      clearTimeout(wait)
    }
  }, [isListThere])

  const close = () => {
    isClosed.current = true
    setIsVisible(false)
    storage.save({ key: STORAGE_APP_LIST_GUIDE, data: true, expires: null })
  }
  return { isVisible: isVisible && isListThere, close }
}
