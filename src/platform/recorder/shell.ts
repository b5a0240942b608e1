import { type EventSubscription, NativeEventEmitter, NativeModules } from 'react-native'
import { files } from '../files'
import { toSystemPath } from '../files/systemPath'
import { soundEngine } from '../soundEngine'
import { setOriginalVolume } from '../systemVolume'
import { SPEECH_RATE } from './rate'
import { runRecording } from './runRecording'
import type { RecorderOptions, StartRecording } from './types'

// The recorder of the school's own shell. It writes WAV files, and makes MP3s of them.

type Recorder = {
  /** Answers with the number of the recording, or with null when none began. */
  StartMicRecord(path: string, rate: number, channels: number, device: -1): Promise<number | null>
  StopMicRecord(recording: number): Promise<void>
  Wav2Mp3(wavPath: string, mp3Path: string, quality: number, kilobits: number): Promise<void>
}
type Microphone = {
  GetRecordLevel?(recording: number): Promise<number>
  MonitorMicData(recording: number, isOn: boolean): void
}

const recorder = NativeModules.RtcController as Recorder | undefined
const microphone = NativeModules.DeviceMgrController as Microphone | undefined

const readSamples = (data: string) => new Int16Array(Uint8Array.from(atob(data), (byte) => byte.charCodeAt(0)).buffer)

const watch = (recording: number, { onLevel, onSamples }: RecorderOptions) => {
  const poll = () => microphone?.GetRecordLevel?.(recording).then(onLevel, () => {})
  const polling = onLevel && setInterval(poll, 100)
  let hearing: EventSubscription | undefined
  if (onSamples) {
    const events = new NativeEventEmitter(NativeModules.DeviceMgrController)
    hearing = events.addListener('onMicData', ({ data }) => onSamples(readSamples(data)))
    microphone?.MonitorMicData(recording, true)
  }
  return () => {
    clearInterval(polling)
    hearing?.remove()
  }
}

const createShellRecorder =
  ({ StartMicRecord, StopMicRecord, Wav2Mp3 }: Recorder): StartRecording =>
  (options) =>
    runRecording(options, async () => {
      // It cannot listen without writing.
      const { path = '/files/recordings/unheard.wav', kilobits = 64 } = options
      const wavPath = path.replace(/\.mp3$/, '.wav')
      // The shell writes only into folders that are there.
      await files.write(wavPath, new Uint8Array())
      const recording = await StartMicRecord(await toSystemPath(wavPath), SPEECH_RATE, 1, -1)
      if (recording === null) throw new Error('the microphone did not open')
      const startedAt = Date.now()
      let seconds = 0
      const stopWatching = watch(recording, options)
      return {
        async close() {
          seconds = (Date.now() - startedAt) / 1000
          stopWatching()
          await StopMicRecord(recording)
          setOriginalVolume().catch(() => {})
        },
        async keep() {
          if (!options.path) await files.remove(wavPath)
          if (path === wavPath) return seconds
          const mp3Path = await toSystemPath(path)
          // Its sound engine would go on playing the recording that lay there before.
          NativeModules.RtcAudioEngineController?.uncache?.(mp3Path)
          await Wav2Mp3(await toSystemPath(wavPath), mp3Path, kilobits === 64 ? 1 : 9, kilobits)
          await files.remove(wavPath)
          return soundEngine.getFileDuration(path).catch(() => seconds)
        },
      }
    })

export const shellRecorder = recorder && createShellRecorder(recorder)
