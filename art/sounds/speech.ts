import { writeFileSync } from 'node:fs'
import { readSound, run, scratchFile } from './files'
import { rate, type Samples } from './samples'

const withoutSilence = (sound: Samples): Samples => {
  const isHeard = (value: number) => Math.abs(value) > 0.002
  const start = Math.max(0, sound.findIndex(isHeard) - 0.01 * rate)
  return sound.slice(start, sound.findLastIndex(isHeard) + 0.03 * rate)
}

/** Raises the voice by these factors from start to end, which makes it younger and less even. */
const lift = (sound: Samples, melody: readonly number[]): Samples => {
  const lifted: number[] = []
  for (let place = 0; place < sound.length - 1; ) {
    const whole = Math.floor(place)
    lifted.push(sound[whole]! + (sound[whole + 1]! - sound[whole]!) * (place - whole))
    const onMelody = (place / sound.length) * (melody.length - 1)
    const [before, after] = [melody[Math.floor(onMelody)]!, melody[Math.ceil(onMelody)]!]
    place += before + (after - before) * (0.5 - 0.5 * Math.cos(Math.PI * (onMelody % 1)))
  }
  return Float32Array.from(lifted)
}

/** A teacher's voice. It speaks slowly, above all single words, since lifting it makes it faster again. */
const useVoice = (text: string) => {
  const pace = text.includes(' ') ? 0.72 : 0.56
  return `(voice_cmu_us_slt_arctic_hts) (set! hts_engine_params (cons (list "-r" ${pace}) hts_engine_params))`
}

export const sayEnglish = (text: string, melody: readonly number[] = [1.1, 1.16, 1.08]): Samples => {
  const file = scratchFile('english.wav')
  run('text2wave', ['-eval', `(begin ${useVoice(text)})`, '-o', file], text)
  // Its hard consonants and loud vowels are held back.
  const even = 'acompressor=threshold=-22dB:ratio=2:attack=5:release=80,alimiter=limit=0.2:level=false:attack=1:release=40'
  return lift(withoutSilence(readSound(file, `highpass=f=150,highpass=f=150,treble=g=3:f=4500,${even}`)), melody)
}

/** When each word of a sentence begins (the "'s" of "let's" belongs to it), as shares of the time from the first word to the end of the last. */
export const timeEnglish = (text: string) => {
  const script = scratchFile('words.scm')
  const tell = '(format t "%s %f %f\\n" (item.name word) (item.feat word "word_start") (item.feat word "word_end"))'
  const speak = `(set! spoken (utt.synth (Utterance Text ${JSON.stringify(text)})))`
  writeFileSync(script, `${useVoice(text)} ${speak} (mapcar (lambda (word) ${tell}) (utt.relation.items spoken 'Word))`)
  const lines = run('festival', ['-b', script]).stdout.toString().trim().split('\n')
  const words = lines.map((line) => line.split(' '))
  const [start, end] = [Number(words[0]![1]), Number(words.at(-1)![2])]
  const getEnding = (name = '') => (name.startsWith("'") ? name : '')
  return words.flatMap(([name = '', begin], index) =>
    getEnding(name) ? [] : { name: name + getEnding(words[index + 1]?.[0]), begin: (Number(begin) - start) / (end - start) },
  )
}

/** Takes pinyin with the numbers of its tones: "ni3 hao3". */
export const sayChinese = (pinyin: string): Samples => {
  const file = scratchFile('chinese.wav')
  const text = `<prosody range="115%">${pinyin}</prosody>`
  run('espeak-ng', ['-m', '-v', 'cmn-latn-pinyin+Annie', '-s', '150', '-w', file], text)
  return withoutSilence(readSound(file, 'highpass=f=110,equalizer=f=2800:t=q:w=1:g=-4,lowpass=f=6500'))
}
