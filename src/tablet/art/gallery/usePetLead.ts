import { useEffect, useRef } from 'react'
import { useNewest } from '@/platform/useNewest'
import type { PetPlace } from './DraggablePet'

const pace = 500

/** While the visitor stands past an edge, the wall moves on, painting by painting. */
export const usePetLead = (show: (index: number) => void, getIndex: () => number, amount: number) => {
  const newest = useNewest({ show, getIndex, amount })
  const lead = useRef({ place: 0 as PetPlace, timer: undefined as ReturnType<typeof setInterval> | undefined }).current
  const stop = useRef(() => {
    clearInterval(lead.timer)
    lead.place = 0
  }).current
  useEffect(() => stop, [stop])

  return (place: PetPlace) => {
    if (place === lead.place) return
    stop()
    if (!place) return
    lead.place = place
    let index = newest.current.getIndex()
    const last = newest.current.amount - 1
    lead.timer = setInterval(() => {
      index += place
      if (index < 0 || index > last) return clearInterval(lead.timer)
      newest.current.show(index)
    }, pace)
  }
}
