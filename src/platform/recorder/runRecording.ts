import { AppState } from 'react-native'
import { keepAwake } from '../keepAwake'
import type { RecorderOptions, Recording } from './types'

export type OpenRecording = {
  close(): void | Promise<void>
  /** Completes the file, once the microphone is closed. Resolves with the length in seconds. */
  keep(): Promise<number>
}

/** The tablet has one microphone: whoever begins ends the recording before, and opens it when it is closed. */
let stopLast = () => {}
let lastClosed = Promise.resolve()

let tellLoss = () => {}
/** `tell` hears when something was said that could not be kept: the device may be full. */
export const onRecordingLost = (tell: () => void) => {
  tellLoss = tell
}

/** Leads a recording from its start to its end, which may come at any time: no microphone stays open. */
export const runRecording = (
  { path, limit, onStart }: Pick<RecorderOptions, 'path' | 'limit' | 'onStart'>,
  /** `stop` is for a microphone that ends by itself. */
  open: (stop: () => void) => Promise<OpenRecording>,
): Recording => {
  let isStopped = false
  let endWait = () => {}
  const stop = () => {
    isStopped = true
    endWait()
  }

  stopLast()
  stopLast = stop
  const closedBefore = lastClosed
  let tellClosed = () => {}
  lastClosed = new Promise((resolve) => {
    tellClosed = resolve
  })

  const run = async () => {
    await closedBefore
    const { close, keep } = await open(stop)
    if (isStopped) {
      await close()
      throw new Error('stopped before it began')
    }
    onStart?.()
    const timer = limit && setTimeout(stop, limit)
    const letSleep = keepAwake()
    // Out of view a tablet hears nothing, so what is to be kept ends there.
    const watching = AppState.addEventListener('change', (state) => path && state === 'background' && stop())
    await new Promise<void>((resolve) => {
      endWait = resolve
    })
    clearTimeout(timer)
    letSleep()
    watching.remove()
    try {
      await close()
      tellClosed()
      return await keep()
    } catch (error) {
      if (path) tellLoss()
      throw error
    }
  }

  const finished = run().finally(tellClosed)
  finished.catch(() => {})
  return { stop, finished }
}
