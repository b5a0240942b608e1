import { NativeModules } from 'react-native'
import { files } from '../files'
import type { LoadSpeechModel } from './types'

export type { Listen } from './types'

type Torch = {
  initWithFileAtPath(path: string): Promise<unknown>
  /** Takes the bytes of a window in Base64. Answers with a list, with an object by its positions, or with the list as JSON. */
  reconizer(window: string): Promise<number[] | Record<string, number> | string>
}

/** Only the school's own shell has it. */
const torch = NativeModules.TorchController as Torch | undefined

const toBase64 = (samples: Int16Array) =>
  btoa(
    Array.from(new Uint8Array(samples.buffer, samples.byteOffset, samples.byteLength), (byte) => String.fromCharCode(byte)).join(
      '',
    ),
  )

export const loadSpeechModel: LoadSpeechModel | undefined =
  torch &&
  (async (path) => {
    await torch.initWithFileAtPath((await files.getAddress(path)).replace(/^file:\/\//, ''))
    return async (window) => {
      const answer = await torch.reconizer(toBase64(window))
      return Object.values<number>(typeof answer === 'string' ? JSON.parse(answer) : answer)
    }
  })
