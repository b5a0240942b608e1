import { firstImpressions } from './firstImpressions'
import { freeTime } from './freeTime'
import { gettingThingsDone } from './gettingThingsDone'
import { newInTown } from './newInTown'
import { unitTests } from './unitTests'

/** By unit. The first word of a lesson is on its cover, too. */
export const advancedWords = { ...firstImpressions, ...gettingThingsDone, ...newInTown, ...freeTime, ...unitTests }
