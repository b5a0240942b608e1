import { sum, sumBy } from 'es-toolkit'
import { AppId } from '../../src/core/constants/subjectIds'
import type { Learner, LessonPackage, Schedule } from './records'

/** Booked classes hold credits, but for those that the school has booked itself. */
const listHeld = ({ appointments }: Learner, appIds: AppId[]) =>
  appointments
    .filter(({ isIncluded, schedule }) => !isIncluded && appIds.includes(schedule.appId))
    .map(({ schedule }) => schedule)

/** Nothing of this is kept: it follows from what was bought, booked and taken. */
export const summarize = (learner: Learner, appIds: AppId[]) => {
  const packages = learner.credits.filter(({ appId }) => appIds.includes(appId))
  const bought = sumBy(packages, ({ amount }) => amount)
  const frozen = listHeld(learner, appIds).length
  const taken = learner.consumptions.filter(({ appId = AppId.English }) => appIds.includes(appId))
  const used = sum(taken.map(({ lessonCount }) => lessonCount))
  const left = Math.max(0, bought - frozen - used)
  const trial = sumBy(packages, ({ amount, isTrial }) => (isTrial ? amount : 0))
  return { left, frozen, used, trialLeft: Math.min(trial, left) }
}

/** A part of a package may be for one kind of rooms alone. */
const isFor = ({ roomTypeId }: LessonPackage, { roomTypeV2 }: Schedule) => !roomTypeId || roomTypeId === roomTypeV2.id

/** What classes hold and spend is taken from the package in use, which is the first, and from the part of it that they belong to. */
export const listPackages = (learner: Learner) =>
  learner.packages.map((item, index): LessonPackage => {
    const hold = (part: LessonPackage) => {
      const lessonCountFrozen = index ? 0 : listHeld(learner, [AppId.English]).filter((schedule) => isFor(part, schedule)).length
      return { ...part, lessonCountFrozen, lessonCountLeft: part.lessonCountLeft - lessonCountFrozen }
    }
    return { ...hold(item), childStudentProducts: item.childStudentProducts?.map(hold) }
  })

/** A class that is over has cost its credit, whether the learner came or not. */
export const spendCredit = ({ credits, consumptions, packages }: Learner, id: number, schedule: Schedule) => {
  const { appId, beginAt, course, lesson, roomTypeV2 } = schedule
  if (!credits.some((bought) => bought.appId === appId)) return
  const [inUse] = appId === AppId.English ? packages : []
  for (const part of inUse ? [inUse, ...(inUse.childStudentProducts ?? [])] : []) {
    if (!isFor(part, schedule)) continue
    part.lessonCountUsed += 1
    part.lessonCountLeft -= 1
  }
  const { name: productName = '', productLangNames } = inUse ?? {}
  const appointment = { id, beginAt, roomTypeV2, course }
  const times = { createdAt: beginAt, scheduleBeginAt: beginAt }
  const paid = { appId, lessonCount: 1, productName, productLangNames: productLangNames ?? [], statusText: '已完成' }
  consumptions.unshift({ ...paid, ...times, appointmentId: id, lesson, course, appointment })
}
