import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { join } from 'node:path'
import { Resvg } from '@resvg/resvg-js'
import type { Drawing } from '../../art/shapes'
import { run, scratchFile, writeSound } from '../../art/sounds/files'
import { rate, type Samples } from '../../art/sounds/samples'
import { picture, toSvg } from '../../art/svg'

export const [width, height, pace] = [640, 360, 12]
const song = join(__dirname, 'ryv/songs/tukis_song.mp3')

/** Draws a film picture by picture, straight into the encoder. Without a sound of its own it has a song, as long as it takes. */
export const writeFilm = async (name: string, seconds: number, draw: (time: number) => Drawing, sound = song) => {
  const pictures = ['-f', 'rawvideo', '-pix_fmt', 'rgba', '-s', `${width}x${height}`, '-r', `${pace}`, '-i', '-']
  const heard = ['-stream_loop', '-1', '-i', sound, '-t', `${seconds}`, '-af', `afade=out:st=${seconds - 1}:d=1`]
  const video = ['-c:v', 'libx264', '-preset', 'veryslow', '-crf', '30', '-g', `${pace * 4}`, '-pix_fmt', 'yuv420p']
  const small = [
    '-c:a',
    'aac',
    '-b:a',
    '32k',
    '-ac',
    '1',
    '-movflags',
    '+faststart',
    '-fflags',
    '+bitexact',
    '-flags',
    '+bitexact',
  ]
  const file = join(__dirname, `${name}.mp4`)
  const encoder = spawn('ffmpeg', ['-v', 'error', '-y', ...pictures, ...heard, ...video, ...small, file], {
    stdio: ['pipe', 'inherit', 'inherit'],
  })
  for (let frame = 0; frame < seconds * pace; frame += 1) {
    const { pixels } = new Resvg(toSvg(picture(width, height, draw(frame / pace)))).render()
    if (!encoder.stdin.write(pixels)) await once(encoder.stdin, 'drain')
  }
  encoder.stdin.end()
  const [status] = await once(encoder, 'close')
  if (status) throw new Error(`ffmpeg did not write ${name}`)
  console.log(name)
}

const wanted = process.argv.slice(2)
/** Only what is named behind the command is made, or all. */
export const isWanted = (name: string) => !wanted.length || wanted.includes(name)

/** A film is chosen by one of its pictures, by its first one as a rule. */
export const takePoster = (name: string, second = 0.28) => {
  const file = join(__dirname, name)
  run('ffmpeg', ['-v', 'error', '-y', '-ss', `${second}`, '-i', `${file}.mp4`, '-frames:v', '1', '-q:v', '6', `${file}.jpg`])
}

/** A film's sound begins anew when it is over: silence keeps the voice from speaking twice. */
export const fill = (voice: Samples, seconds: number) => {
  const sound = new Float32Array(seconds * rate)
  sound.set(voice, rate / 2)
  const file = scratchFile('voice.mp3')
  writeSound(file, sound, -18)
  return file
}
