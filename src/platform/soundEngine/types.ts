/** Plays clips by their number. Times are seconds. */
export type SoundEngine = {
  /** Resolves with the clip's number once it starts, or with -1 when the file cannot be played. */
  play2d(path: string, mode: 0, scale: 1): Promise<number>
  /** Resolves when the clip has started. */
  setStartCallback(clip: number): Promise<void>
  /** Resolves when the clip has played to its end, and rejects when it breaks off. A stopped clip says nothing. */
  setFinishCallback(clip: number): Promise<void>
  stop(clip: number): void
  pause(clip: number): void
  resume(clip: number): void
  getCurrentTime(clip: number): Promise<number>
  getDuration(clip: number): Promise<number>
  setCurrentTime(clip: number, seconds: number): void
  setVolume(clip: number, volume: number): void
  setLoop(clip: number, isEndless: boolean): void
  /** The length of a file, without playing it. */
  getFileDuration(path: string): Promise<number>
}
