import { AppState } from 'react-native'
import { onReturn } from '@/platform/onReturn'
import { AudioPlayer } from './AudioPlayer'

/** Speaks with one voice, and to nobody who has left the app: they hear it when they are back. */
class SharedAudioPlayer extends AudioPlayer {
  private forget?: () => void

  override play(...[path, onLoaded, onEnd]: Parameters<AudioPlayer['play']>) {
    this.destroy()
    const start = () => super.play(path, onLoaded, onEnd)
    if (AppState.currentState !== 'background') return start()
    const stopWaiting = onReturn(() => {
      stopWaiting()
      this.forget = undefined
      start()
    })
    this.forget = () => {
      stopWaiting()
      onEnd?.(false)
    }
  }

  override destroy() {
    const { forget } = this
    this.forget = undefined
    forget?.()
    super.destroy()
  }
}

/** The one player of questions, exercises and books: whatever begins on it ends what was heard before. */
export const sharedAudioPlayer = new SharedAudioPlayer()
