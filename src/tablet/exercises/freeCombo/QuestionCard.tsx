import type { TestCombo } from '@/core/models/testModel'
import { getDefaultInstruction, getInstructionTitle } from '../instructions'
import { InstructionTitle } from '../question/InstructionTitle'
import { QuestionSwiper, type SwiperProps } from '../question/QuestionSwiper'
import type { QuestionProps } from '../question/types'
import { questionTypes } from './questionTypes'

type QuestionCardProps = QuestionProps & { combo?: Pick<TestCombo, 'instruction' | 'instructionEn'>; swiper: SwiperProps }

/** One question on its card. Each question needs a card of its own: give it the question's id as its key. */
export const QuestionCard = ({ combo = {}, swiper, ...props }: QuestionCardProps) => {
  const { question } = props
  const kind = questionTypes[question.type]
  if (!kind) return null
  return (
    <QuestionSwiper {...swiper}>
      <InstructionTitle {...getInstructionTitle(getDefaultInstruction(question.type), question, combo)} />
      <kind.Question {...props} />
    </QuestionSwiper>
  )
}
