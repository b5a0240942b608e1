import type cn from '../cn/deviceProblem'
import type { Translation } from '../translation'

export default {
  deviceProblem: {
    question1: 'No sound from your speaker?',
    question2: 'No sound from your microphone?',
    question3: 'Have problems with your camera?',
  },
} satisfies Translation<typeof cn>
