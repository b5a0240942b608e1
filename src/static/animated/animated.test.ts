import * as animated from '.'

type Property = { a: number; k: { s: unknown }[] }
type Layer = { nm: string; ip: number; op: number; ks: { o: { k: unknown } } }
type Document = { op: number; w: number; h: number; assets: { layers: Layer[] }[]; layers: Layer[] }

const namesOf = (layers: Layer[]) => layers.map(({ nm }) => nm).join(' ')

const rig = 'L-hand L-arm body L-leg L-foot tail R-leg R-foot R-hand R-arm black'
test.each([
  ['LOADING', 240, ['B A', 'book1 page1', 'nose mouth eye2 eye face head L-ear R-ear'], /black$/],
  ['READ', 377, ['book3 page3', 'nose mouth eye face head L-ear R-ear'], /./],
  ['SING', 285, ['yinfu 3 yinfu 2 yinfu', 'mouth2 nose mouth eye1 eye 2 eye face head L-ear R-ear'], /./],
  ['SKATEBOARD', 286, ['nose mouth eye 2 eye face head L-ear R-ear'], /^head-skateboard L-hand L-arm L-leg L-foot body tail/],
  ['SLEEP', 348, ['z z z', 'ZZZ', 'hat1 hat2', 'qipao mouth2 nose mouth eye2 eye face head L-ear R-ear', 'bubble'], /./],
  ['WAIT', 120, ['nose mouth eye2 eye face head L-ear R-ear'], `head-eye1 ${rig}`],
  ['HELLO', 110, ['nose mouth2 mouth eye2 eye face head L-ear R-ear'], rig.replace('arm', 'arm head-hello')],
] as const)('%s has its length, its size and its layers', (name, frames, compositions, layers) => {
  const film = animated[`LOTTIE_TUKI_${name}`] as Document
  expect([film.op, film.w, film.h]).toEqual([frames, 240, 240])
  expect(film.assets.map((one) => namesOf(one.layers))).toEqual(compositions)
  expect(namesOf(film.layers)).toMatch(layers)
})

/** Every property of a layer that moves, wherever it stands. */
const movingIn = (value: unknown): Property[] => {
  if (typeof value !== 'object' || value === null) return []
  return 'a' in value && value.a === 1 ? [value as Property] : Object.values(value).flatMap(movingIn)
}

test('all end as they start, but for the page that flicks back', () => {
  const jumping = Object.entries(animated).flatMap(([name, film]) => {
    if (!name.startsWith('LOTTIE_')) return []
    const { assets, layers, op } = film as Document
    const isSeenAtSeam = ({ ip, op: end, ks }: Layer) => ip === 0 && end >= op && JSON.stringify(ks.o.k) !== '0'
    return [...assets.flatMap((one) => one.layers), ...layers]
      .filter(isSeenAtSeam)
      .filter((layer) => movingIn(layer).some(({ k }) => JSON.stringify(k[0]?.s) !== JSON.stringify(k.at(-1)?.s)))
      .map(({ nm }) => `${name} ${nm}`)
  })
  expect(jumping).toEqual(['LOTTIE_TUKI_READ page3'])
})
