import dayjs from 'dayjs'
import { maxBy, minBy } from 'es-toolkit'
import { learnerLeft } from '@/core/account/tokenModel'
import { createModel } from '@/core/model/createModel'
import { type CampInfo, campListModel } from './campListModel'

const spellingCamp = 4

export type SpellingCampSummary = { id: number; leftDayNum: number }

/** The camp that runs, else the next one, else the last one. */
const chooseCamp = (camps: CampInfo[], now: number) => {
  const running = camps.filter(({ beginAt, endAt }) => beginAt && beginAt <= now && endAt >= now)
  const toCome = camps.filter(({ beginAt }) => beginAt > now)
  const ended = camps.filter(({ endAt }) => endAt && endAt < now)
  const getBegin = ({ beginAt }: CampInfo) => beginAt
  return minBy(running, getBegin) ?? minBy(toCome, getBegin) ?? maxBy(ended, ({ endAt }) => endAt)
}

/** The learner's spelling camp, of which the home and the camp's page show one at a time. */
export const campListWithSpellingModel = createModel('campListWithSpelling', {} as Partial<SpellingCampSummary>)
  .actions({
    setCamp: (_, camp?: CampInfo) =>
      camp ? { id: camp.id, leftDayNum: Math.ceil(dayjs.unix(camp.endAt).diff(dayjs(), 'day', true)) } : {},
  })
  .methods(({ get, setCamp }) => ({
    getFilteredCampInfo: async () => {
      await campListModel.getCampList()
      const camps = campListModel.get().filter(({ type }) => type === spellingCamp)
      setCamp(chooseCamp(camps, dayjs().unix()))
      return get()
    },
  }))
  .clearOn(learnerLeft)
