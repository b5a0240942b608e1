import { createModel } from '../model/createModel'

/** Whether a class or a replay runs right now. */
export const classroomModel = createModel('classroom', { isEnter: false }).actions({
  enter: (_, isEnter: boolean) => ({ isEnter }),
})
