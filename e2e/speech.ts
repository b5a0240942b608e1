import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { readRecording } from '../school/speech/recordings'
import { SPEECH_RATE } from '../src/platform/recorder/rate'
import { createWavWriter } from '../src/platform/recorder/writers'

/** For a microphone that hears one sentence in the school's own voice, whatever is asked. */
export const saySentence = (name: string) => async () => {
  const speech = await readRecording(readFileSync(`school/media/app/sentences/${name}.mp3`))
  const file = createWavWriter()
  file.write(speech!)
  file.write(new Int16Array(2 * SPEECH_RATE))
  const path = join(mkdtempSync(join(tmpdir(), 'speech-')), 'speech.wav')
  writeFileSync(path, await file.end())
  return path
}
