import { color } from '../../../palette'
import { at, box, down, line, oval } from '../../../shapes'
import { picture } from '../../../svg'
import { figure } from '../../figures'
import { grandmother, mia } from '../../figures/cast'
import { headScarf } from '../../figures/portrait'
import { spaceman } from '../../figures/spaceman'
import { each } from '../../landscape/chance'
import { blades } from '../../landscape/plants'
import { heapedCloud } from '../../landscape/sky'
import { hill } from '../../nature'
import { parachute } from '../../props/parachute'

// He has been round the Earth, and now he needs a telephone.

export const firstFlight = picture(480, 300, [
  ...box(0, 0, 480, 300, 0, down(0, 220, '#7CCBF2', '#FFF1D2')),
  ...at(76, 52, heapedCloud('#FFFFFF', '#DCEFF5', 3), { scale: 0.56 }),
  ...at(236, 34, heapedCloud('#FFFFFF', '#DCEFF5', 5), { scale: 0.36 }),
  ...hill('0,196 130,176 270,194 400,174 480,188', 300, '#A9D58C'),
  ...hill('0,226 160,214 320,226 480,216', 300, down(214, 300, '#FFD667', '#F0AE3A')),
  ...each(13).flatMap((row) => line(`M${240 + (row - 6) * 30} 226L${240 + (row - 6) * 80} 306`, 5, '#F7C14C')),
  ...oval(404, 236, 56, 6, '#8A5632', 0.25),
  ...at(356, 146, parachute(color.white), { scale: 1.12, turn: 66 }),
  ...at(300, 286, figure(spaceman, { faces: 'left', arms: '20,30 104,40', mouth: 'open' }), { scale: 0.84 }),
  ...at(
    120,
    288,
    figure(
      { ...grandmother, glasses: false, hair: 'short', hat: headScarf([color.grape, color.grapeDeep]) },
      { head: 'front', arms: '16,30 40,100', mouth: 'oh', eyes: 'wide', lean: -6 },
    ),
    { scale: 0.74 },
  ),
  ...at(196, 292, figure(mia, { arms: '14,30 30,110', mouth: 'oh', eyes: 'wide', lean: -8 }), { scale: 0.88 }),
  ...at(-10, 306, blades(110, 50, 20, '#D9942A', 4)),
  ...at(390, 306, blades(110, 40, 20, '#D9942A', 8)),
])
