// Makes the sounds of the app and those that the school serves. Run again, it changes nothing.
import { join } from 'node:path'
import { mapValues } from 'es-toolkit'
import * as effects from './effects'
import { writeSound } from './files'
import { mallet, pluck } from './instruments'
import * as pastimes from './pastimes'
import { inRoom, mix, type Samples, trim } from './samples'
import { play } from './score'
import { song } from './song'
import { sayChinese, sayEnglish } from './speech'

/** A word said over two soft notes. */
const announce = (text: string, melody?: readonly number[]) => () => {
  const notes = play(mallet, 'G4 C5:6', { step: 0.09, loud: 0.12 })
  return trim(inRoom(mix([...notes, { at: 0.1, sound: sayEnglish(text, melody), loud: 1 }]), 0.08))
}
const say = (voice: Samples) => trim(inRoom(voice, 0.08))
const praise = [1.12, 1.3, 1.1]

const greeting = () => trim(inRoom(mix(song([['greeting'], ['end']]))))
const wholeSong = () => trim(inRoom(mix(song([['opening'], ['verse'], ['middle', pluck], ['end']]))))

const inApp = {
  click: effects.click,
  success: effects.success,
  error: effects.error,
  recognition_complete: effects.recognitionComplete,
  star_1: () => effects.stars(1),
  star_2: () => effects.stars(2),
  star_3: () => effects.stars(3),
  star_4: () => effects.stars(4),
  star_5: () => effects.stars(5),
  coin: effects.coins,
  result_win: effects.win,
  result_fail: effects.notYet,
  device_test: greeting,
  picture_test: () => say(sayChinese('qing3 kan4 tu2 pian4')),
  picture_test_en: () => say(sayEnglish('Look at the picture.')),
  audio_test: () => say(sayChinese('qing3 ting1 lu4 yin1')),
  audio_test_en: () => say(sayEnglish('Listen carefully.')),
  text_test: () => say(sayChinese('qing3 du2 duan3 wen2')),
  text_test_en: () => say(sayEnglish('Read the story.')),
}

const categories = {
  listening: 'Listening',
  grammar: 'Grammar',
  vocabulary: 'Vocabulary',
  reading: 'Reading',
  pronunciation: 'Pronunciation',
  spelling: 'Spelling',
  sightwords: 'Sight words',
  fluency: 'Fluency',
  writing: 'Writing',
  comprehension: 'Comprehension',
  application: 'Application',
}

// The three stars of the starter test pop up faster, and later after the start of their sound.
const starterStars = (count: number) => () => effects.stars(count, { from: 0.65, step: 0.1 })
const starterTest = {
  video_time: announce('Video time!'),
  word_time: announce('Word time!'),
  speaking_time: announce('Speaking time!'),
  quiz_time: announce('Quiz time!'),
  option_right: effects.success,
  option_wrong: effects.error,
  speak: announce('Your turn to speak!'),
  speak_wrong: announce("Let's say it again."),
  award_celebrate: effects.win,
  award_star1: starterStars(1),
  award_star2: starterStars(2),
  award_star3: starterStars(3),
  good_job: () => say(sayEnglish('Good job!', praise)),
  great: () => say(sayEnglish('Great!', praise)),
  perfect: () => say(sayEnglish('Perfect!', praise)),
  try_again: () => say(sayEnglish('Try again!', praise)),
}

const folders: Record<string, Record<string, () => Samples>> = {
  'src/static/sounds': inApp,
  'school/media/app/sounds/test/combo': mapValues(categories, (name) => announce(name)),
  'school/media/app/sounds/offline-class': starterTest,
  'school/media/app/student-resource/tuki': pastimes,
  'school/media/ryv/songs': { tukis_song: wholeSong },
}

// A tap is heard a hundred times a day.
const loudness = (name: string) => (name === 'click' ? -27 : -18)

const wanted = process.argv.slice(2)
for (const [folder, sounds] of Object.entries(folders)) {
  for (const [name, make] of Object.entries(sounds)) {
    if (wanted.length && !wanted.includes(name)) continue
    const hasChanged = writeSound(join(__dirname, '../..', folder, `${name}.mp3`), make(), loudness(name))
    if (hasChanged) console.log(`${folder}/${name}.mp3`)
  }
}
