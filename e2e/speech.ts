import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { readRecording } from '../school/speech/recordings'
import { SPEECH_RATE } from '../src/platform/recorder/rate'
import { createWavWriter } from '../src/platform/recorder/writers'

/** For a microphone that hears this, whatever is asked, and silence then. */
export const playRecording = (recording: string) => async () => {
  const speech = await readRecording(readFileSync(recording))
  const file = createWavWriter()
  file.write(speech!)
  file.write(new Int16Array(2 * SPEECH_RATE))
  const path = join(mkdtempSync(join(tmpdir(), 'speech-')), 'speech.wav')
  writeFileSync(path, await file.end())
  return path
}
/** One of the school's sentences, in its own voice. */
export const saySentence = (name: string) => playRecording(`school/media/app/sentences/${name}.mp3`)
