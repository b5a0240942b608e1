import { learnerLeft } from '../account/tokenModel'
import { createModel } from '../model/createModel'

/** Whether the steps of a course are to be shown: from the end of a level's test until its course page has gone. */
export const courseStepDisplayModel = createModel('courseStepDisplay', { visible: false })
  .actions({ setVisible: (_, visible: boolean) => ({ visible }) })
  .clearOn(learnerLeft)
