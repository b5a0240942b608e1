import { useEffect } from 'react'
import { useNewest } from '@/platform/useNewest'
import { createModel } from '../model/createModel'

/** Whether a class or a replay runs right now. */
export const classroomModel = createModel('classroom', { isEnter: false }).actions({
  enter: (_, isEnter: boolean) => ({ isEnter }),
})

/** For whatever must not go on beside a class: `act` runs once when one begins, or is on already. */
export const useClassStart = (act: () => void) => {
  const isInClass = classroomModel.use().isEnter
  const newest = useNewest(act)
  useEffect(() => {
    if (isInClass) newest.current()
  }, [isInClass])
}
