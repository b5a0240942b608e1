/** What a layer of the network has learnt. It looks at a few frames at once and answers with one. */
export type Layer = {
  /** For each number of the answer, a row of weights: one for every number that the layer sees. */
  rows: Float32Array[]
  bias: Float32Array
  /** How many frames it sees, and how many of them come after the one that it answers. */
  span: number
  ahead: number
  /** Answers every frame (1) or every second one (2). */
  step: number
  /** `last` answers as it finds. The others keep only what speaks for something; `refining` adds that to the frame itself. */
  kind: 'first' | 'refining' | 'last'
}

/** Adds to each number of the answer what its row makes of what is seen. */
const multiply = (rows: Float32Array[], seen: Float32Array, answer: Float32Array) => {
  const { length } = seen
  // Nearly all time goes by in here. On tablets the code is not compiled, and fetching a number takes longer than multiplying
  // it: so each is fetched once for four rows.
  for (let row = 0; row < rows.length; row += 4) {
    const a = rows[row]!
    const b = rows[row + 1]!
    const c = rows[row + 2]!
    const d = rows[row + 3]!
    let sumA = 0
    let sumB = 0
    let sumC = 0
    let sumD = 0
    for (let i = 0; i < length; i += 1) {
      const value = seen[i]!
      if (value === 0) continue
      sumA += a[i]! * value
      sumB += b[i]! * value
      sumC += c[i]! * value
      sumD += d[i]! * value
    }
    answer[row]! += sumA
    answer[row + 1]! += sumB
    answer[row + 2]! += sumC
    answer[row + 3]! += sumD
  }
}

/** Runs a layer over frames as they come. There is no answer while it waits for those ahead, nor to those that it leaves out. */
export const startLayer = ({ rows, bias, span, ahead, step, kind }: Layer) => {
  const seen = new Float32Array(rows[0]!.length)
  const width = seen.length / span
  const own = (span - 1 - ahead) * width
  let next = -ahead

  return (frame: Float32Array) => {
    seen.copyWithin(0, width)
    seen.set(frame, seen.length - width)
    const index = next++
    if (index < 0 || index % step) return undefined
    const answer = bias.slice()
    multiply(rows, seen, answer)
    if (kind === 'last') return answer
    return answer.map((value, i) => Math.max(0, value) + (kind === 'refining' ? seen[own + i]! : 0))
  }
}
