/** Something that happened, for whoever wants to know: a reply that arrived, a learner who left. */
export type Signal<T> = {
  on(listener: (value: T) => void): () => void
  emit(value: T): void
}

export const createSignal = <T = void>(): Signal<T> => {
  const listeners = new Set<(value: T) => void>()
  return {
    on(listener) {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
    emit(value) {
      for (const listener of [...listeners]) listener(value)
    },
  }
}
