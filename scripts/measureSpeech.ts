// How well readings are judged, with voices that the phoneme model has not learnt from. Prints the table of src/core/speech.
// Needs two programs that speak: apt-get install espeak-ng flite
import { execSync } from 'node:child_process'
import { mean } from 'es-toolkit'
import { judge, model } from '../school/speech/judge'
import { pronounce } from '../school/speech/pronunciations'
import { readRecording } from '../school/speech/recordings'
import { followReader } from '../src/core/speech/followReader'
import { SPEECH_RATE } from '../src/platform/recorder/rate'
import { followPage } from '../src/tablet/library/recognition/followPage'
import { INPUT_LENGTH, MOVE_LENGTH } from '../src/tablet/library/recognition/windows'
import { sentenceToWords } from '../src/tablet/library/words'

// What is said, and a word that the text has in place of another.
const sentences = [
  'Can we visit the museum/hospital on Saturday?',
  'My grandmother baked seven pancakes/sausages.',
  'The astronaut/policeman waved at the camera.',
  'Put your pencil/sandwich next to the notebook.',
  'She always brushes/forgets her teeth before breakfast.',
  'There are nine purple/heavy balloons outside.',
  'Peter forgot his umbrella/computer yesterday.',
  'I would rather play tennis/guitar than watch television.',
  'Their puppy chased/brought a squirrel across the yard.',
  'We need some carrots/ribbons for the rabbit.',
  'He is wearing a yellow/wooden raincoat today.',
  'The train/doctor leaves at half past eight.',
].map((sentence) => ({
  said: sentence.replace(/\/\w+/, ''),
  altered: sentence.replace(/\w+\//, ''),
  replaced: sentence.match(/\/(\w+)/)![1]!,
}))

/** A little slower than these voices usually speak, as one who reads aloud. */
const voices = {
  'espeak-ng, en-us+linda': 'espeak-ng -v en-us+linda -s 110 --stdout',
  'espeak-ng, en-us+Alicia': 'espeak-ng -v en-us+Alicia -s 110 --stdout',
  'espeak-ng, en-gb': 'espeak-ng -v en-gb -s 110 --stdout',
  'flite, slt': 'flite -voice slt --setf duration_stretch=1.4 -o /dev/stdout -t',
}

/** How many words of a sentence light up while it is read. */
const follow = async (recording: Buffer, text: string) => {
  const samples = (await readRecording(recording))!
  const words = await Promise.all(sentenceToWords(text).map(async (word) => (await pronounce(word))[0] ?? []))
  const read = new Set<number>()
  const hear = followPage(words, { onRecognized: (word) => read.add(word), onRecognizing: () => {} })
  const listen = followReader(model)
  // A reader is silent at the end.
  const heard = new Int16Array(samples.length + SPEECH_RATE)
  heard.set(samples)
  for (let at = 0; at + INPUT_LENGTH <= heard.length; at += MOVE_LENGTH) hear(await listen(heard.slice(at, at + INPUT_LENGTH)))
  return read.size / words.length
}

/** The columns, and which of their ratios is the worst. */
const columns = {
  'read well': Math.max,
  'a replaced word': Math.min,
  'its other words': Math.max,
  'another sentence': Math.min,
  'followed word by word': Math.min,
  'another sentence followed': Math.max,
}

const measure = async (command: string) => {
  const judgements = sentences.map(async ({ said, altered, replaced }, index) => {
    const recording = execSync(`${command} "${said}" | cat`, { maxBuffer: 2 ** 24 })
    const texts = [said, altered, sentences.at(index - 1)!.said]
    const [own, wrong, other] = await Promise.all(texts.map(async (text) => (await judge(recording, text))!))
    const { [replaced]: replacedWord, ...otherWords } = wrong!.word_ratio
    const followed = [await follow(recording, said), await follow(recording, texts[2]!)]
    return [[own!.ratio], [replacedWord!], Object.values(otherWords), [other!.ratio], ...followed.map((share) => [share])]
  })
  const results = await Promise.all(judgements)
  return Object.values(columns).map((getWorst, column) => {
    const ratios = results.flatMap((result) => result[column]!)
    return `${mean(ratios).toFixed(2)} (${getWorst(...ratios).toFixed(2)})`
  })
}

const printRow = (cells: string[]) => console.log(`| ${cells.join(' | ')} |`)
const measureAll = async () => {
  printRow(['voice', ...Object.keys(columns)])
  printRow(['---', ...Object.keys(columns).map(() => '---')])
  for (const [voice, command] of Object.entries(voices)) printRow([voice, ...(await measure(command))])
}
measureAll()
