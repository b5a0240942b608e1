import { spawnSync } from 'node:child_process'
import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'
import { rate, type Samples } from './samples'

const scratch = mkdtempSync(join(tmpdir(), 'sounds-'))
process.on('exit', () => rmSync(scratch, { recursive: true }))
export const scratchFile = (name: string) => join(scratch, name)

export const run = (command: string, settings: readonly string[], input = '') => {
  const { stdout, stderr, error, status } = spawnSync(command, settings, { input, maxBuffer: 2 ** 28 })
  if (status === 0) return { stdout, messages: stderr.toString() }
  const needed = 'apt-get install ffmpeg festival festvox-us-slt-hts espeak-ng'
  throw new Error(`${command} failed. ${error ? `Is it there? ${needed}` : stderr}`)
}

const raw = ['-f', 'f32le', '-ar', `${rate}`, '-ac', '1']

export const readSound = (file: string, filter = 'anull'): Samples => {
  const { stdout } = run('ffmpeg', ['-v', 'error', '-i', file, '-af', filter, ...raw, '-'])
  return new Float32Array(new Uint8Array(stdout).buffer)
}

/** How loud it is to the ear (LUFS) and at its peak (dB). The silence behind it lets very short sounds be measured too. */
const measure = (file: string) => {
  const { messages } = run('ffmpeg', [...raw, '-i', file, '-af', 'apad=pad_dur=0.4,ebur128=peak=true', '-f', 'null', '-'])
  const [, heard, peak] = messages.match(/I:\s+(-?[\d.]+) LUFS\s+Threshold[\s\S]*Peak:\s+(-?[\d.]+) dBFS/)!
  return { heard: Number(heard), peak: Number(peak) }
}

/** Brings a sound to its loudness and writes it as whatever the file's ending says. Tells whether the file has changed. */
export const writeSound = (file: string, sound: Samples, loudness: number, bitRate = '96k') => {
  const [before, after] = [scratchFile('sound.f32'), scratchFile(`sound${file.slice(file.lastIndexOf('.'))}`)]
  writeFileSync(before, new Uint8Array(sound.buffer))
  const { heard, peak } = measure(before)
  // The MP3 encoder takes half a decibel away, and lifts some peaks: they stay 3 dB below the top. A short word would
  // have to be pressed hard for that; it stays a little softer instead.
  const gain = Math.min(loudness - heard + (file.endsWith('.mp3') ? 0.45 : 0), -peak)
  const filter = `volume=${gain.toFixed(2)}dB,alimiter=limit=0.7:level=false:attack=1:release=60:latency=true`
  const small = ['-b:a', bitRate, '-map_metadata', '-1', '-flags', '+bitexact', '-fflags', '+bitexact']
  run('ffmpeg', ['-v', 'error', '-y', ...raw, '-i', before, '-af', filter, ...small, after])
  if (existsSync(file) && readFileSync(file).equals(readFileSync(after))) return false
  mkdirSync(dirname(file), { recursive: true })
  writeFileSync(file, readFileSync(after))
  return true
}
