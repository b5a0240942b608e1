import type { Drawing, Fill } from './shapes'

/** A drawing with the size it is made for. */
export type Picture = { width: number; height: number; drawing: Drawing; isBitmap?: boolean }
export const picture = (width: number, height: number, drawing: Drawing): Picture => ({ width, height, drawing })
/** Kept as PNG, for places that take no SVG. */
export const bitmap = (width: number, height: number, drawing: Drawing): Picture => ({ width, height, drawing, isBitmap: true })

/** Numbers one after another, with a space only where the next one has no minus to part them. */
const join = (numbers: readonly number[]) =>
  numbers.map((number, index) => `${index && number >= 0 ? ' ' : ''}${String(number).replace(/^(-?)0\./, '$1.')}`).join('')

/** The same outline in steps from point to point, which takes half the room. */
const shorten = (d: string, digits: number) => {
  const grid = 10 ** digits
  let here = [0, 0]
  let start = here
  const steps = d.match(/[MLCQSZ][^MLCQSZ]*/g)!.map((step) => {
    if (step[0] === 'Z') {
      here = start
      return 'z'
    }
    const numbers = step
      .slice(1)
      .match(/-?[\d.]+/g)!
      .map((number) => Math.round(+number * grid))
    const shifts = numbers.map((number, index) => (number - here[index % 2]!) / grid)
    here = numbers.slice(-2)
    if (step[0] === 'M') start = here
    return step[0]!.toLowerCase() + join(shifts)
  })
  // The first step starts from 0, 0 anyway; the capital says so to readers that expect it.
  return `M${steps.join('').slice(1)}`
}

export const toSvg = ({ width, height, drawing }: Picture) => {
  const digits = width < 130 ? 2 : 1
  const short = (value: number) => +value.toFixed(2)
  const definitions: string[] = []
  const define = (write: (id: string) => string) => {
    const known = definitions.findIndex((text, index) => text === write(`d${index}`))
    if (known >= 0) return `url(#d${known})`
    definitions.push(write(`d${definitions.length}`))
    return `url(#d${definitions.length - 1})`
  }
  const toColor = (fill: Fill) => {
    if (typeof fill === 'string') return fill
    const { from, to, colors, opacities } = fill
    const stops = colors.map((color, index) => {
      const opacity = opacities ? ` stop-opacity="${opacities[index]}"` : ''
      return `<stop offset="${index}" stop-color="${color}"${opacity}/>`
    })
    const [x1, y1, x2, y2] = [...from, ...to].map(short)
    const place = `x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"`
    return define((id) => `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" ${place}>${stops.join('')}</linearGradient>`)
  }
  const write = (items: Drawing): string =>
    items
      .map((item) => {
        const d = shorten(item.d, digits)
        if ('inside' in item) {
          const frame = define((id) => `<clipPath id="${id}"><path d="${d}"/></clipPath>`)
          return `<g clip-path="${frame}">${write(item.inside)}</g>`
        }
        const color = toColor(item.fill)
        const kind = item.line ? 'stroke' : 'fill'
        const opacity = item.opacity !== undefined && item.opacity < 1 ? ` ${kind}-opacity="${short(item.opacity)}"` : ''
        const round = item.line
          ? ` fill="none" stroke-width="${short(item.line)}" stroke-linecap="round" stroke-linejoin="round"`
          : ''
        return `<path ${kind}="${color}"${opacity}${round} d="${d}"/>`
      })
      .join('')
  const content = write(drawing)
  const head = `xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"`
  return `<svg ${head}>${definitions.length ? `<defs>${definitions.join('')}</defs>` : ''}${content}</svg>\n`
}
