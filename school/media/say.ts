// Records words and sentences of the lessons, each argument one: `npx tsx school/media/say.ts "duck" "What time is it?"`.
// Needs ffmpeg and festival.
import { writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { run, writeSound } from '../../art/sounds/files'
import { inRoom, rate, trim } from '../../art/sounds/samples'
import { sayEnglish } from '../../art/sounds/speech'
import { toSoundPath } from '../demo/english/topics'

/** Soft ends, and a little of the room. Tells how long it speaks, in seconds. */
export const record = (text: string, name = text) => {
  const spoken = sayEnglish(text)
  writeSound(join(__dirname, toSoundPath(name)), trim(inRoom(spoken, 0.08)), -18, '48k')
  return spoken.length / rate
}

/** Notes when each word is heard, in a file of the demo. */
export const writeTimes = (path: string, times: object) => {
  const file = join(__dirname, '../demo', path)
  writeFileSync(file, JSON.stringify(times))
  run('npx', ['biome', 'format', '--write', file])
}

if (require.main === module) for (const text of process.argv.slice(2)) console.log(text, record(text))
