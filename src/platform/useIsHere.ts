import { useEffect, useRef } from 'react'

/** Tells whoever has waited for something whether the component is still there. */
export const useIsHere = () => {
  const isHere = useRef(true)
  useEffect(() => {
    isHere.current = true
    return () => {
      isHere.current = false
    }
  }, [])
  return isHere
}
