import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'

/** Tells the school that the learner was there when a class called. */
export const scheduleActiveModel = createModel('scheduleActive', {}).requests({
  update: (activeAt: number) =>
    $api.post<object>('/s/schedules/students/active', { body: { activeAt } }).into((_, reply) => reply),
})
