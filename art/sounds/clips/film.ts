/*
 * Turns a list of scenes and some music into a video file. Scenes are laid end to end in beats,
 * and drawAt finds the picture for any beat, including the slide from one scene to the next. The
 * film writer first mixes music and scene sounds into a scratch file, then feeds ffmpeg one raw
 * picture after another. The length of the sound decides the number of frames, so the last scene
 * goes on if the music outlasts it.
 */
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdirSync } from 'node:fs'
import { dirname } from 'node:path'
import { Resvg } from '@resvg/resvg-js'
import { at, box, type Drawing, within } from '../../shapes'
import { picture, toSvg } from '../../svg'
import { scratchFile, writeSound } from '../files'
import { inRoom, mix, type Placed, type Samples, trim } from '../samples'
import { pulse } from '../score'
import { glide } from './motion'

export const [width, height] = [960, 540]
/**
 * In seconds, to turn beats into sound positions and frame times into beats.
 */
const beat = 3 * pulse
const framesASecond = 24

export type Scene = {
  bars: number
  /** What is seen so many beats after the scene has begun. */
  draw: (beat: number) => Drawing
  /** Sounds of things that happen, by their beat. */
  sounds?: readonly (readonly [beat: number, sound: Samples])[]
  /** Begins at once. Other scenes slide over the one before. */
  isCut?: boolean
}

/**
 * The beat at which each scene starts: bars of 2, 2 and 1 give 0, 8 and 16.
 */
const toStarts = (scenes: readonly Scene[]) => {
  let start = 0
  return scenes.map(({ bars }) => {
    start += bars * 4
    return start - bars * 4
  })
}

/** The picture at a beat of the film. */
export const drawAt = (scenes: readonly Scene[], now: number): Drawing => {
  const starts = toStarts(scenes)
  const index = starts.findLastIndex((start) => start <= now)
  const [scene, before] = [scenes[index]!, scenes[index - 1]]
  const since = now - starts[index]!
  const arrived = before && !scene.isCut ? glide(since, 0, 0.9) : 1
  if (arrived === 1) return scene.draw(since)
  const seen = (shift: number, drawing: Drawing) => at(shift * width, 0, within(box(0, 0, width, height, 0, ''), drawing))
  // The old scene keeps moving past its end and leaves at 0.6 of the new one's speed. Halfway, it
  // is shifted by -288 and the new one by 480, covering it from there on.
  return [...seen(-arrived * 0.6, before!.draw(since + before!.bars * 4)), ...seen(1 - arrived, scene.draw(since))]
}

/**
 * The default width gives 1280 by 720, the size ffmpeg is told below. Raw pictures carry no size
 * of their own, so both must agree.
 */
export const toPixels = (drawing: Drawing, wide = 1280) =>
  new Resvg(toSvg(picture(width, height, drawing)), { fitTo: { mode: 'width', value: wide } }).render()

/** Draws, sounds and writes a film as long as its music. */
export const writeFilm = async (file: string, scenes: readonly Scene[], music: readonly Placed[]) => {
  const starts = toStarts(scenes)
  const effects = scenes.flatMap(({ sounds = [] }, index) =>
    sounds.map(([at, sound]) => ({ at: (starts[index]! + at) * beat, sound, loud: 0.5 })),
  )
  const sound = trim(inRoom(mix([...music, ...effects])))
  const soundFile = scratchFile('film.wav')
  writeSound(soundFile, sound, -18)

  mkdirSync(dirname(file), { recursive: true })
  const pictures = ['-f', 'rawvideo', '-pix_fmt', 'rgba', '-s', '1280x720', '-r', `${framesASecond}`, '-i', '-']
  const colors = ['-vf', 'scale=out_color_matrix=bt709:out_range=tv', '-pix_fmt', 'yuv420p', '-colorspace', 'bt709']
  const h264 = ['-c:v', 'libx264', '-preset', 'slow', '-tune', 'animation', '-crf', '27', '-threads', '4', ...colors]
  const aac = ['-c:a', 'aac', '-b:a', '80k', '-ac', '1']
  const same = ['-map_metadata', '-1', '-flags', '+bitexact', '-fflags', '+bitexact', '-movflags', '+faststart']
  const ffmpeg = spawn('ffmpeg', ['-v', 'error', '-y', ...pictures, '-i', soundFile, ...h264, ...aac, ...same, file], {
    stdio: ['pipe', 'inherit', 'inherit'],
  })
  for (let frame = 0; frame < (sound.length / 44100) * framesASecond; frame++) {
    const pixels = toPixels(drawAt(scenes, frame / framesASecond / beat)).pixels
    // Waits when the pipe is full; otherwise frames of 3.7 million bytes would pile up in memory.
    if (!ffmpeg.stdin.write(pixels)) await once(ffmpeg.stdin, 'drain')
  }
  ffmpeg.stdin.end()
  const [failure] = await once(ffmpeg, 'close')
  if (failure) throw new Error(`${file} could not be written`)
}
