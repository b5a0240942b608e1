// Makes the films in which the materials of the art gallery come to life: `npx tsx school/media/makeMaterials.ts`, or only those that
// are named. Needs ffmpeg.
import { isWanted, takePoster, writeFilm } from './film'
import { colours } from './materials/colours'
import { folds } from './materials/folds'
import { lines } from './materials/lines'
import { softThings } from './materials/soft'

const make = async () => {
  for (const [name, { seconds, draw }] of Object.entries({ ...lines, ...colours, ...folds, ...softThings })) {
    if (!isWanted(name)) continue
    await writeFilm(`ryv/art/material_${name}`, seconds, draw)
    takePoster(`ryv/art/material_${name}`)
  }
}
make()
