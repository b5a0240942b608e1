import { color } from '../palette'
import { cloud } from '../pieces/nature'
import { sparkle } from '../pieces/things'
import { at, box, type Drawing, dot, down, within } from '../shapes'
import { bitmap } from '../svg'
import { tuki } from '../tuki'
import { waving } from '../tuki/poses'

const sky = down(0, 1024, '#5FDBFF', '#14AEF0')
/** Tuki looks in from below; `size` leaves room for the shapes that devices cut icons to. */
const figure = (size: number): Drawing =>
  at(512 - 120 * size, 560 - 86 * size, tuki({ mouth: 'open', shadow: false, wag: 80 }), { scale: size })

const icon: Drawing = [...box(0, 0, 1024, 1024, 0, sky), ...dot(512, 560, 400, color.white, 0.16), ...figure(5.4)]
/** The app's mark, with round corners, for its own screens. */
export const logo = (size: number) => at(0, 0, within(box(0, 0, 1024, 1024, 240, ''), icon), { scale: size / 1024 })

/** What devices ask for as bitmaps: the shop's icon, the two layers of Android's, the start-up picture, the tab's icon. */
export const app = {
  icon: bitmap(1024, 1024, icon),
  icon_front: bitmap(1024, 1024, figure(3.7)),
  icon_ground: bitmap(1024, 1024, [...box(0, 0, 1024, 1024, 0, sky), ...dot(512, 540, 330, color.white, 0.16)]),
  splash: bitmap(1024, 1024, [
    // As the screen around it. In the sizes that are made of it for tablets, anything half transparent would turn grey.
    ...box(0, 0, 1024, 1024, 0, '#E6EBFF'),
    ...dot(512, 512, 400, color.white, 0.35),
    ...at(250, 300, cloud(color.white, 0.95), { scale: 1.7 }),
    ...at(812, 380, cloud(color.white, 0.9), { scale: 1.4 }),
    ...at(512 - 120 * 2.5, 200, tuki({ mouth: 'open', left: waving, tilt: 3 }), { scale: 2.5 }),
    ...at(240, 600, sparkle(color.sun), { scale: 1.6 }),
    ...at(800, 250, sparkle(color.white), { scale: 1.3 }),
  ]),
  favicon: bitmap(64, 64, logo(64)),
}
