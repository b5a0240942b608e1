import { color } from '../../../palette'
import { at, box, down, line } from '../../../shapes'
import { picture } from '../../../svg'
import { hen } from '../../animals/farm'
import { goat } from '../../animals/goat'
import { foal } from '../../animals/horse'
import { sheep } from '../../animals/sheep'
import { cottage } from '../../landscape/cottage'
import { tufts } from '../../landscape/plants'
import { heapedCloud } from '../../landscape/sky'
import { greens, leafyTree } from '../../landscape/trees'
import { lit } from '../../lit'
import { hill } from '../../nature'

// On a box the goat is as tall as the horse. Nearly.

export const farm = picture(480, 300, [
  ...box(0, 0, 480, 300, 0, down(0, 180, '#8FD9F6', '#FFF6DF')),
  ...at(330, 60, heapedCloud(), { scale: 0.5 }),
  ...hill('0,160 130,130 300,152 480,126', 220, '#BFE8A2'),
  ...at(60, 168, cottage({ roof: [color.red, color.redDeep], smoke: false }), { scale: 0.6 }),
  ...at(436, 158, leafyTree('round', greens.summer), { scale: 0.72 }),
  ...hill('0,186 160,170 320,182 480,166', 300, down(170, 300, '#96DA82', '#52BA76')),
  ...line('M128 148L128 196M196 144L196 192M264 144L264 192M332 144L332 192', 7, color.woodLight),
  ...line('M112 160L348 156M112 180L348 176', 6, color.wood),
  ...at(0, 206, tufts(480, 90, 34, '#3FA768', 3)),
  ...at(178, 262, foal({ mouth: 'open' }), { scale: 1.28 }),
  ...lit('M286 222L362 222L362 264L286 264Z', [color.woodLight, color.woodDeep], 5),
  ...line('M288 236L358 236M288 250L358 250', 3, color.wood),
  ...at(330, 224, goat({ faces: 'left', shadow: false }), { scale: 0.98 }),
  ...at(424, 256, sheep({ faces: 'left', eyes: 'happy' }), { scale: 0.78 }),
  ...at(66, 272, hen(), { scale: 0.62 }),
])
