import { color } from '../palette'
import { bust, type Person } from '../pieces/people'
import { talk } from '../pieces/things'
import { across, at, box, dot, within } from '../shapes'
import { picture } from '../svg'

const speaker = (x: number, scale: number, person: Person) => at(x, 118, bust(person), { scale })
/** Words stand on its left half. */
export const adultBanner = picture(1032, 180, [
  ...within(box(0, 0, 1032, 180, 12, ''), [
    ...box(0, 0, 1032, 180, 0, across(0, 1032, color.accent, '#8FA2FF')),
    ...dot(930, 200, 210, color.white, 0.1),
    ...dot(700, 220, 150, color.white, 0.08),
    ...speaker(672, 1.02, {
      hair: 'bun',
      skin: 'brown',
      hairColor: '#2E2320',
      top: color.leaf,
      topDeep: color.leafDeep,
      eyes: 'happy',
      mouth: 'open',
    }),
    ...speaker(930, 1.02, {
      hair: 'curly',
      skin: 'dark',
      hairColor: '#2E2320',
      top: color.honey,
      topDeep: color.honeyDeep,
      mouth: 'smile',
    }),
    ...speaker(800, 1.16, {
      hair: 'swept',
      skin: 'light',
      hairColor: '#5A3B2E',
      top: color.white,
      topDeep: color.accentLight,
      glasses: true,
      mouth: 'open',
    }),
    ...at(734, 42, talk(66, 42, color.white, color.accent)),
    ...at(880, 38, talk(58, 38, color.honey, color.white), { scale: [-1, 1] }),
  ]),
])
