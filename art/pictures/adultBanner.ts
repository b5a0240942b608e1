import { color } from '../palette'
import { cloud } from '../pieces/nature'
import { bust, type Person } from '../pieces/people'
import { paperPlane, talk } from '../pieces/things'
import { town } from '../pieces/world'
import { across, at, box, dot, line, within } from '../shapes'
import { picture } from '../svg'

const speaker = (x: number, scale: number, person: Person) => at(x, 118, bust(person), { scale })
export const adultBanner = picture(1032, 180, [
  ...within(box(0, 0, 1032, 180, 12, ''), [
    ...box(0, 0, 1032, 180, 0, across(0, 1032, color.accent, '#8FA2FF')),
    ...dot(930, 200, 210, color.white, 0.1),
    ...dot(700, 220, 150, color.white, 0.08),
    ...at(60, 180, town('#6F8CFF', '#829BFF', '#A9BAFF'), { scale: 1.1 }),
    ...at(330, 180, town('#748FFF', '#879EFF', '#AEBEFF'), { scale: 0.9 }),
    ...at(96, 46, cloud(color.white, 0.35), { scale: 0.7 }),
    ...at(470, 40, cloud(color.white, 0.3), { scale: 0.55 }),
    ...line('M150 118C220 150 290 130 300 92C308 62 268 62 272 90C278 128 380 118 440 84', 2.4, color.white, 0.6),
    ...at(478, 66, paperPlane(color.white, color.accentLight), { scale: 0.62, turn: 4 }),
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
