// Makes the school's two films and the pictures that stand for films before they play. Takes a few minutes.
import { writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { posters } from '../../pictures/posters'
import { at, type Drawing } from '../../shapes'
import { tuki } from '../../tuki'
import { withTablet } from '../../tuki/poses'
import { run, scratchFile } from '../files'
import { pluck } from '../instruments'
import { song } from '../song'
import { aboutSchool } from './aboutSchool'
import { classGuide } from './classGuide'
import { toPixels, writeFilm } from './film'
import { hills } from './places'

const served = join(__dirname, '../../../school/media/ryv')

const writePoster = (name: string, drawing: Drawing) => {
  const png = scratchFile('poster.png')
  writeFileSync(png, toPixels(drawing).asPng())
  run('ffmpeg', ['-v', 'error', '-y', '-i', png, '-q:v', '4', '-flags', '+bitexact', join(served, 'videoPoster', name)])
}

const make = async () => {
  writePoster('about_zarvo.jpg', posters.about_school.drawing)
  writePoster('class_guide.png', posters.class_guide.drawing)
  writePoster('default.jpg', [...hills(0), ...at(150, 120, tuki({ mouth: 'open', ...withTablet() }), { scale: 1.6 })])

  await writeFilm(join(served, 'video/zarvo.mp4'), aboutSchool, song([['opening'], ['verse'], ['end']]))
  // Longer than a minute: watching that much of it fulfils a learner's task.
  const long = song([['opening'], ['verse'], ['middle', pluck], ['opening'], ['verse'], ['end']])
  await writeFilm(join(served, 'video/class_guide.mp4'), classGuide, long)
}
make()
