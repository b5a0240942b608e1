import dayjs from 'dayjs'
import { LOTTIE_TUKI_READ, LOTTIE_TUKI_SING, LOTTIE_TUKI_SKATEBOARD, LOTTIE_TUKI_SLEEP } from '@/static/animated'

/** What Tuki does, as it is reported when a learner taps on it. */
export enum TukiAnimationCategory {
  Read = 'read book',
  Skateboard = 'skateboard',
  Sing = 'sing',
  Sleep = 'sleep',
}

const sound = (name: string) => `/app/student-resource/tuki/${name}.mp3`

/** What Tuki does at this hour: sings in the morning, rides a skateboard in the afternoon, reads in the evening, or sleeps. */
export const getPetAnimation = () => {
  const hour = dayjs().hour()
  if (hour >= 9 && hour < 12) {
    return { animation: LOTTIE_TUKI_SING, sound: sound('sing'), category: TukiAnimationCategory.Sing }
  }
  if (hour >= 12 && hour < 17) {
    return { animation: LOTTIE_TUKI_SKATEBOARD, sound: sound('skateboard'), category: TukiAnimationCategory.Skateboard }
  }
  if (hour >= 17 && hour < 21) return { animation: LOTTIE_TUKI_READ, sound: sound('read'), category: TukiAnimationCategory.Read }
  return { animation: LOTTIE_TUKI_SLEEP, sound: sound('sleep'), category: TukiAnimationCategory.Sleep }
}
