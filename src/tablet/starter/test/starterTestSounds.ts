import { STATIC_URL } from '@/core/config'
import { logLine } from '@/core/diagnostics/logLine'
import { AudioPlayer } from '@/core/sound/AudioPlayer'
import { files } from '@/platform/files'

// The short sounds of the starter test. They are fetched when a test opens, and stay.

export const LOCAL_SOUNDS = {
  videoTime: 'video_time.mp3',
  wordTime: 'word_time.mp3',
  speakingTime: 'speaking_time.mp3',
  quizTime: 'quiz_time.mp3',
  error: 'option_wrong.mp3',
  success: 'option_right.mp3',
  speak: 'speak.mp3',
  speakWrong: 'speak_wrong.mp3',
  resultWin: 'award_celebrate.mp3',
  star1: 'award_star1.mp3',
  star2: 'award_star2.mp3',
  star3: 'award_star3.mp3',
  goodJob: 'good_job.mp3',
  great: 'great.mp3',
  perfect: 'perfect.mp3',
  tryAgain: 'try_again.mp3',
}

const server = `${STATIC_URL}/app/sounds/offline-class`
const folder = '/files/starter-test/sounds'

/** Fetches those that are not there yet. One that cannot be had is silent until the next time. */
export const downloadSounds = () => {
  for (const name of Object.values(LOCAL_SOUNDS)) {
    const path = `${folder}/${name}`
    files
      .exists(path)
      .then((isThere) => (isThere ? undefined : files.download(`${server}/${name}`, path)))
      .catch((error) => logLine('downloadSounds error=', name, String(error)))
  }
}

type OnEnd = (isFinished: boolean, hasFailed?: boolean) => void
/** Each sound has a player of its own, so none cuts another. */
const play = (sound: keyof typeof LOCAL_SOUNDS, onEnd?: OnEnd) =>
  new AudioPlayer().play(`${folder}/${LOCAL_SOUNDS[sound]}`, undefined, onEnd)

export const correctSound = () => play('success')
export const incorrectSound = () => play('error')
export const completeWinSound = () => play('resultWin')
export const speakSound = (onEnd?: OnEnd) => play('speak', onEnd)
export const speakErrorSound = (onEnd?: OnEnd) => play('speakWrong', onEnd)
export const tryAgainGainSound = () => play('tryAgain')
export const starSound = (count = 0, onEnd?: OnEnd) => {
  if (!count) return incorrectSound()
  play(count === 1 ? 'star1' : count === 2 ? 'star2' : 'star3', onEnd)
}
export const playEncourageSound = (stars: number, onEnd?: OnEnd) =>
  play(stars === 3 ? 'perfect' : stars === 2 ? 'great' : 'goodJob', onEnd)

const announcements: Record<string, keyof typeof LOCAL_SOUNDS | undefined> = {
  video: 'videoTime',
  word: 'wordTime',
  speaking: 'speakingTime',
  reading: 'speakingTime',
  quiz: 'quizTime',
  vocabulary: 'quizTime',
}
export const playCategorySound = (category: string, onEnd?: OnEnd) => {
  const sound = announcements[category]
  if (sound) play(sound, onEnd)
}
