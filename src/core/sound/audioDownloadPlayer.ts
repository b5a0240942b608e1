import { base64Encode, downloadOnlineFile, getLocalCopy } from '../files'
import { STORAGE_AUDIO_LOCALIZATION } from '../storage'
import { getWholeUrl } from '../utils/url'
import { AudioPlayer } from './AudioPlayer'

type OnEnd = (isFinished: boolean) => void
type Play = { onEnd?: OnEnd; hasStarted?: boolean }

/** Plays a sound of the school by its address: one at a time, each fetched once and kept on the device. */
class AudioDownloadPlayer {
  /** The address as the caller gave it, and where its file lies. */
  uri = ''
  localizationUri = ''
  playing = false
  private current?: Play
  private player?: AudioPlayer
  private search?: { uri: string; canceller: AbortController; path: Promise<string> }

  play(uri: string, onEnd?: OnEnd, onLoaded?: () => void) {
    if (!uri) return
    if (this.search && this.search.uri !== uri) this.cancelSearch()
    if (this.current?.hasStarted) this.stop()
    const play = { onEnd }
    this.current = play
    this.uri = uri
    this.findFile(uri).then(
      (path) => this.start(play, path, onLoaded),
      () => this.current === play && this.forget(),
    )
  }

  /** Only the latest play may be heard. */
  private start(play: Play, path: string, onLoaded?: () => void) {
    if (this.current !== play) return
    this.localizationUri = path
    play.hasStarted = true
    this.player ??= new AudioPlayer()
    this.player.play(
      path,
      () => {
        if (this.current !== play) return
        this.playing = true
        onLoaded?.()
      },
      (isFinished) => this.current === play && this.end(isFinished),
    )
  }

  private findFile(uri: string) {
    if (this.search) return this.search.path
    const canceller = new AbortController()
    const download = () => downloadOnlineFile(getWholeUrl(uri), { signal: canceller.signal })
    const path = getLocalCopy({
      key: STORAGE_AUDIO_LOCALIZATION,
      id: base64Encode(uri),
      fetch: (wasThere) => (wasThere ? download().catch(download) : download()),
    }).finally(() => {
      if (this.search === search) this.search = undefined
    })
    const search = { uri, canceller, path }
    this.search = search
    return path
  }

  private cancelSearch() {
    if (!this.search) return
    console.warn('音频取消下载:', this.uri)
    this.search.canceller.abort()
    this.search = undefined
  }

  private forget() {
    this.current = undefined
  }

  private end(isFinished: boolean) {
    const play = this.current
    this.forget()
    this.playing = false
    play?.onEnd?.(isFinished)
  }

  stop() {
    this.player?.stop()
    this.end(false)
  }

  release() {
    this.cancelSearch()
    this.stop()
    this.player?.destroy()
    this.player = undefined
    this.uri = ''
    this.localizationUri = ''
  }

  pause() {
    this.player?.pause()
    this.playing = false
  }

  resume() {
    if (!this.player) return
    this.player.resume()
    this.playing = true
  }

  setVolume(volume?: number) {
    this.player?.setVolume(volume)
  }

  setLoop(isEndless: boolean) {
    this.player?.setLoop(isEndless)
  }

  setCurrentTime(seconds?: number) {
    this.player?.setCurrentTime(seconds)
  }

  async getDuration() {
    return this.player?.getDuration() ?? 1
  }

  async getCurrentTime() {
    return this.player?.getCurrentTime() ?? 0
  }
}

export const audioDownloadPlayer = new AudioDownloadPlayer()
