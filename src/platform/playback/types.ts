/** One sound, as the device plays it. Times are seconds. */
export type Sound = {
  /**
   * Plays on from where it stands. `onEnd` hears false when the sound breaks off, and nothing when it is stopped.
   * After a pause the earlier one holds, unless there is a new one.
   */
  play(onEnd?: (isFinished: boolean) => void): void
  pause(): void
  stop(): void
  /** Nothing of it is heard of after this. */
  release(): void
  setVolume(volume: number): void
  setLoop(isEndless: boolean): void
  setPosition(seconds: number): void
  getPosition(): number
  getDuration(): number
}

/** Loads a file of the app or an address, and tells once when the sound is ready or why it never will be. */
export type LoadSound = (path: string, onLoaded: (error?: unknown) => void) => Sound
