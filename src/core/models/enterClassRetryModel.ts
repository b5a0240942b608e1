import { learnerLeft } from '../account/tokenModel'
import { createModel } from '../model/createModel'

type Asked = { visible: boolean; appointmentId?: number }

/** Which class a button asks to enter. The overlay above the screens sees to the rest. */
export const enterClassRetryModel = createModel('enterClassRetry', { visible: false, appointmentId: 0 } as Asked)
  .actions({
    setVisible: (_, { visible, appointmentId }: Asked) => ({ visible, appointmentId }),
  })
  .clearOn(learnerLeft)
