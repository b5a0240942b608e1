/** Hears how loud the microphone is. 12 is as loud as it gets. */
export type AudioTest = {
  StartLoopback(device: number, rate: number, isPlayed: boolean): void
  /** Does no harm when nothing runs. */
  StopLoopback(): void
  GetAudioInLevel(): Promise<number>
}
