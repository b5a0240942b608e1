import { isCn } from '@/i18n'
import { STATIC_URL } from '../config'
import { AudioPlayer } from './AudioPlayer'
import { audioDownloadPlayer } from './audioDownloadPlayer'
import { getLocalPatch } from './play2d'

type Receive = (player: AudioPlayer) => void

/** Plays a sound that comes with the app. Each has a player of its own, so effects overlap; `receive` gets it. */
export const playLocalSound = async (name: string, receive?: Receive) => {
  const path = await getLocalPatch(name).catch(() => undefined)
  if (!path) return
  const player = new AudioPlayer()
  player.play(path)
  receive?.(player)
}

const playInstruction = (name: string) => (receive?: Receive) => {
  playLocalSound(`sounds/${name}${isCn() ? '' : '_en'}.mp3`, receive)
}
const createEffect = (name: string) => () => {
  playLocalSound(`sounds/${name}.mp3`)
}

export const correctSound = createEffect('success')
export const incorrectSound = createEffect('error')
export const clickSound = createEffect('click')
export const completeWinSound = createEffect('result_win')
export const completeFailSound = createEffect('result_fail')
export const recognitionCompleteSound = createEffect('recognition_complete')

export const starSound = (stars = 0) => {
  playLocalSound(stars ? `sounds/star_${stars}.mp3` : 'sounds/error.mp3')
}

export const pictureTestSound = playInstruction('picture_test')
export const audioTestSound = playInstruction('audio_test')
export const textTestSound = playInstruction('text_test')

/** The fanfare between two parts of a test. It comes from the school, and ends a word that is being read out. */
export const comboSound = (name: string) => audioDownloadPlayer.play(`${STATIC_URL}/app/sounds/test/combo/${name}.mp3`)
