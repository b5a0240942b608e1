import { loadSound, type Sound } from '@/platform/playback'
import { soundEngine } from '@/platform/soundEngine'
import { logLine } from '../diagnostics/logLine'
import { isUsePlay2d, setSoundCategory } from './play2d'

type OnLoaded = (clip?: number) => void
/** `hasFailed`: the file could not be opened. */
type OnEnd = (isFinished: boolean, hasFailed?: boolean) => void

/** One start of a sound. */
type Play = {
  /** Nothing of it is reported any more. */
  isOver?: boolean
  isLoaded?: boolean
  /** What was asked of it since; while it still loads, that has to wait. */
  held?: 'pause' | 'stop'
}

/**
 * Plays one file after the other, through the 2D engine or the device's playback, as the switch says at each call.
 * A new play ends the one before when somebody waits for that end; other sounds run on by themselves.
 */
export class AudioPlayer {
  /** The engine's number of the latest clip. */
  audioId = -1
  /** Who waits for the end of the latest play. When nobody does, nothing counts as playing. */
  lastPlayEndCb?: OnEnd
  private latest: Play = {}
  private sound?: Sound

  play(path: string, onLoaded?: OnLoaded, onEnd?: OnEnd) {
    if (isUsePlay2d()) this.playClip(path, onLoaded, onEnd)
    else this.playSound(path, onLoaded, onEnd)
  }

  private async playClip(path: string, onLoaded?: OnLoaded, onEnd?: OnEnd) {
    if (this.lastPlayEndCb) {
      if (this.audioId !== -1) soundEngine.stop(this.audioId)
      this.end(this.latest, false)
    }
    const play = this.begin(onEnd)
    try {
      const clip = await soundEngine.play2d(path, 0, 1)
      if (clip === -1) {
        logLine('play2d: cannot play', path)
        return this.end(play, false, true)
      }
      if (play.isOver || play.held === 'stop') return soundEngine.stop(clip)
      if (play === this.latest) this.audioId = clip
      if (play.held === 'pause') soundEngine.pause(clip)
      logLine('play2d: play', path, clip)
      if (onLoaded) this.reportStart(play, clip, () => onLoaded(clip))
      if (onEnd) this.reportEnd(play, clip)
    } catch (error) {
      logLine('play2d: refused', path, String(error))
      this.end(play, false)
    }
  }

  private async reportStart(play: Play, clip: number, onLoaded: () => void) {
    await soundEngine.setStartCallback(clip).then(
      () => logLine('play2d: started', clip),
      (error) => logLine('play2d: start unknown', clip, String(error)),
    )
    if (!play.isOver) onLoaded()
  }

  private async reportEnd(play: Play, clip: number) {
    const isFinished = await soundEngine.setFinishCallback(clip).then(
      () => true,
      () => false,
    )
    logLine('play2d: ended', clip, isFinished)
    this.end(play, isFinished)
  }

  private playSound(path: string, onLoaded?: OnLoaded, onEnd?: OnEnd) {
    if (this.sound && this.lastPlayEndCb) {
      this.drop(this.sound)
      this.end(this.latest, false)
    } else if (this.latest.held || this.latest.isOver) {
      // It stands still, and nobody could let it play on.
      this.drop(this.sound)
    }
    const play = this.begin(onEnd)
    setSoundCategory()
    const sound = loadSound(path, (error) => {
      if (error) {
        logLine('sound: cannot load', path, String(error))
        this.drop(sound)
        return this.end(play, false, true)
      }
      play.isLoaded = true
      logLine('sound: loaded', path)
      onLoaded?.()
      if (play.isOver || play.held) return
      logLine('sound: play', path)
      sound.play((isFinished) => {
        logLine('sound: ended', path, isFinished)
        this.drop(sound)
        this.end(play, isFinished)
      })
    })
    this.sound = sound
  }

  private drop(sound?: Sound) {
    sound?.release()
    if (this.sound === sound) this.sound = undefined
  }

  private begin(onEnd?: OnEnd) {
    this.lastPlayEndCb = onEnd
    this.latest = {}
    return this.latest
  }

  private end(play: Play, ...result: Parameters<OnEnd>) {
    if (play.isOver) return
    play.isOver = true
    if (play !== this.latest) return
    const onEnd = this.lastPlayEndCb
    this.clearLastPlayEndCb()
    onEnd?.(...result)
  }

  async getCurrentTime() {
    return isUsePlay2d() ? soundEngine.getCurrentTime(this.audioId) : (this.sound?.getPosition() ?? 0)
  }

  async getDuration() {
    return isUsePlay2d() ? soundEngine.getDuration(this.audioId) : (this.sound?.getDuration() ?? 0)
  }

  setCurrentTime(seconds = 0) {
    this.tell(
      (clip) => soundEngine.setCurrentTime(clip, seconds),
      (sound) => sound.setPosition(seconds),
    )
  }

  setVolume(volume = 1) {
    this.tell(
      (clip) => soundEngine.setVolume(clip, volume),
      (sound) => sound.setVolume(volume),
    )
  }

  setLoop(isEndless: boolean) {
    this.tell(
      (clip) => soundEngine.setLoop(clip, isEndless),
      (sound) => sound.setLoop(isEndless),
    )
  }

  pause() {
    this.latest.held = 'pause'
    this.tell(
      (clip) => soundEngine.pause(clip),
      (sound) => sound.pause(),
    )
  }

  /** No end: whoever waits for one hears of it with the next play, or when the player is destroyed. */
  stop() {
    this.latest.held = 'stop'
    this.tell(
      (clip) => soundEngine.stop(clip),
      (sound) => sound.stop(),
    )
  }

  resume() {
    const play = this.latest
    play.held = undefined
    this.tell(
      (clip) => soundEngine.resume(clip),
      (sound) => play.isLoaded && sound.play((isFinished) => this.end(play, isFinished)),
    )
  }

  private tell(engine: (clip: number) => void, playback: (sound: Sound) => unknown) {
    if (!isUsePlay2d()) {
      if (this.sound) playback(this.sound)
    } else if (this.audioId !== -1) engine(this.audioId)
  }

  /** The engine keeps nothing that would have to be given back. */
  release() {
    if (!isUsePlay2d()) this.drop(this.sound)
  }

  /** Whatever plays it: the switch may have changed since it began. */
  destroy() {
    this.latest.held = 'stop'
    if (this.audioId !== -1) soundEngine.stop(this.audioId)
    this.drop(this.sound)
    this.end(this.latest, false)
  }

  getFileDuration(path: string) {
    return soundEngine.getFileDuration(path)
  }

  clearLastPlayEndCb() {
    this.lastPlayEndCb = undefined
  }
}
