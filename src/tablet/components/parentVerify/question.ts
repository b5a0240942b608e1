import { getRandomNumberByRange } from '@/core/utils/numbers'

export const drawFactors = () => [getRandomNumberByRange(1, 10), getRandomNumberByRange(1, 10)] as const

/** Six different numbers, one of them the product. */
export const drawChoices = (product: number) => {
  const choices = new Set<number>()
  while (choices.size < 6) choices.add(getRandomNumberByRange(1, 81))
  const numbers = [...choices]
  if (!choices.has(product)) numbers[getRandomNumberByRange(0, 6)] = product
  return numbers
}
