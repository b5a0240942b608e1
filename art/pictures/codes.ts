import { create } from 'qrcode'
import { color } from '../palette'
import { at, box, type Drawing, dot, merge } from '../shapes'
import { picture } from '../svg'
import { head } from '../tuki'

/** What the codes say. A school puts the addresses of its own apps and accounts here. */
export const texts = {
  parentsApp: "Zarvo: the parents' app",
  account: 'Zarvo: our account',
  lineAccount: 'Zarvo: our account for Japan',
  courses: 'Zarvo: the new courses',
}

/** A code to scan, `size` wide, with Tuki in its middle: the strongest correction makes good for what the face covers. */
export const code = (text: string, size: number): Drawing => {
  const { modules } = create(text, { errorCorrectionLevel: 'H' })
  const step = size / (modules.size + 4)
  const place = (index: number) => (index + 2) * step
  const dark = Array.from(modules.data).flatMap((isDark, index) =>
    isDark ? box(place(index % modules.size), place(Math.floor(index / modules.size)), step + 0.02, step + 0.02, 0, '') : [],
  )
  const middle = size / 2
  return [
    ...box(0, 0, size, size, size * 0.07, color.white),
    ...merge(dark, '#2E3A55'),
    ...dot(middle, middle, size * 0.13, color.white),
    ...at(middle - size * 0.108, middle - size * 0.07, head(), { scale: (size * 0.216) / 180 }),
  ]
}

export const codes = {
  parents_app: picture(260, 260, code(texts.parentsApp, 260)),
  account: picture(260, 260, code(texts.account, 260)),
  line_account: picture(260, 260, code(texts.lineAccount, 260)),
}
