export type RecorderOptions = {
  /** Where the recording is kept; one that lies there is replaced. The ending, .mp3 or .wav, says how it is written. Without one nothing is kept. */
  path?: string
  /** For an MP3: 64 keeps speech clear enough to be judged, 32 is for listening. */
  kilobits?: 64 | 32
  /** After so many milliseconds the recording ends by itself. */
  limit?: number
  /** The microphone runs. */
  onStart?(): void
  /** Every 100 ms: the loudest moment since the last time, from 0 to 32767. Speech is above 750. */
  onLevel?(level: number): void
  /** What was heard since the last time, at 16,000 samples a second. */
  onSamples?(samples: Int16Array): void
}

export type Recording = {
  /** Also before the microphone runs: it is then closed as soon as it opens. */
  stop(): void
  /** Resolves with its length in seconds when the file is complete, and rejects when there is no recording. */
  finished: Promise<number>
}

/** The learner has been asked for the microphone before. */
export type StartRecording = (options: RecorderOptions) => Recording

/** Opens the microphone and hands on what it hears, at its own rate, or that it hears no more. Resolves with what closes it. */
export type OpenMicrophone = (
  hear: (samples: Int16Array, rate: number) => void,
  end: () => void,
) => Promise<() => void | Promise<void>>
