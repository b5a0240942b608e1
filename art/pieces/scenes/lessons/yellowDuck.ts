import { color } from '../../../palette'
import { at, box, down, line } from '../../../shapes'
import { picture } from '../../../svg'
import { smallBird } from '../../animals/birds'
import { duckling } from '../../animals/ducks'
import { frog } from '../../animals/frog'
import { lilyPad, reed, rings } from '../../landscape/pond'
import { glow } from '../../landscape/sky'
import { leafyTree } from '../../landscape/trees'

// In the fog everything is grey, and everybody follows the one who is not.

const inFog = ['#C4D6DC', '#B4C9D0', '#A3BBC4'] as const

export const yellowDuck = picture(480, 300, [
  ...box(0, 0, 480, 300, 0, down(0, 180, '#C7D9DF', '#EDF4F4')),
  ...at(66, 166, leafyTree('round', inFog), { scale: 0.8, opacity: 0.7 }),
  ...at(420, 160, leafyTree('tall', inFog), { scale: 0.7, opacity: 0.6 }),
  ...box(0, 164, 480, 136, 0, down(164, 300, '#D3E3E6', '#86B4BF')),
  ...[92, 150, 178].flatMap((y, index) => box(-30 + index * 120, y, 300, 26, 13, color.white, 0.45)),
  ...at(286, 172, glow(120, '#FFE58A', 0.75)),
  ...at(288, 226, rings(190, 0.16)),
  ...at(288, 224, duckling({ feet: 'swim', eyes: 'happy', beak: 'open' }), { scale: 1.5 }),
  ...at(146, 236, lilyPad(0.26), { scale: 0.66 }),
  ...at(146, 232, frog(), { scale: 0.78 }),
  ...at(170, 112, smallBird({ wings: 'up' }), { scale: 1.15 }),
  ...line('M34 214C50 208 66 208 82 214M380 250C400 242 420 242 440 250', 4, color.white, 0.7),
  ...at(30, 306, reed(150, 12)),
  ...at(446, 308, reed(176, -10)),
])
