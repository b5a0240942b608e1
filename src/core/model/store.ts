import { type Draft, produce } from 'immer'
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'

/** Everything the app knows, a slice for each model. It lives as long as the process. */
const store = createStore<Record<string, unknown>>()(() => ({}))

export type Slice<S> = {
  get(): S
  /** Changes a draft of the state, or returns the next state. */
  change(recipe: (state: S) => S | void): void
  /** Reads the state in a screen, which is drawn again when what it reads changes. */
  use(): S
  use<T>(select: (state: S) => T): T
}

export const createSlice = <S>(name: string, initial: S): Slice<S> => {
  store.setState({ [name]: initial })
  const get = () => store.getState()[name] as S
  return {
    get,
    change: (recipe) => store.setState({ [name]: produce(get(), recipe as (draft: Draft<S>) => void) }),
    use: <T>(select?: (state: S) => T) => useStore(store, (all) => (select ? select(all[name] as S) : (all[name] as T))),
  }
}
