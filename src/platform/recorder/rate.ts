/** Samples a second: all that speech needs. */
export const SPEECH_RATE = 16_000

/** Brings what a microphone hears to the rate of speech: each new sample is the mean of those it stands for. */
export const createRateChange = () => {
  let sum = 0
  let amount = 0
  let due = 0
  return (samples: Int16Array, rate: number) => {
    if (rate === SPEECH_RATE) return samples
    const changed: number[] = []
    for (const sample of samples) {
      sum += sample
      amount += 1
      due += SPEECH_RATE / rate
      if (due < 1) continue
      for (; due >= 1; due -= 1) changed.push(sum / amount)
      sum = 0
      amount = 0
    }
    return Int16Array.from(changed)
  }
}
