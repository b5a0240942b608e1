import { useEffect, useRef, useState } from 'react'

/** Work that is begun once at a time. Its spinner shows only when it takes longer than half a second. */
export const useDelayedSpin = () => {
  const [isSpinning, setIsSpinning] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isBusy = useRef(false)
  useEffect(() => () => clearTimeout(timer.current), [])

  const run = async (work: () => Promise<unknown>) => {
    if (isBusy.current) return
    isBusy.current = true
    timer.current = setTimeout(() => setIsSpinning(true), 500)
    try {
      await work()
    } finally {
      isBusy.current = false
      clearTimeout(timer.current)
      setIsSpinning(false)
    }
  }
  return { isSpinning, run }
}
