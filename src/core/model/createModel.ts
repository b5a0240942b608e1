import { cloneDeep } from 'es-toolkit'
import { ApiFailure, type ApiResult, abortedMessage } from '../http/service'
import { isRecent } from '../utils/time'
import type { ModelRequest } from './request'
import { createSignal, type Signal } from './signal'
import { createSlice, type Slice } from './store'

/** How the last call of a request went. */
export type RequestMeta = Partial<Pick<ApiFailure, 'message' | 'httpStatus' | 'businessCode'>> & { loading: boolean }

/** Asks the school. Nobody has to wait for the answer, and a failure that no one catches does no harm. */
export type RequestAction<A extends unknown[], R> = ((...args: A) => Promise<ApiResult<R>>) & {
  useLoading(): boolean
  useMeta(): RequestMeta
  clearThrottle(): void
  succeeded: Signal<ApiResult<R>>
  failed: Signal<ApiFailure>
}

// biome-ignore lint/suspicious/noExplicitAny: bounds such as "a function of any arguments" take no other type
type Any = any
// With arguments of type never, a maker's parameter takes the type of its default value.
type Requests<S> = Record<string, (...args: never[]) => ModelRequest<S, Any>>
type Reducers<S> = Record<string, (state: S, ...args: never[]) => S | void>
type RequestActions<D> = {
  [K in keyof D]: D[K] extends (...args: infer A) => ModelRequest<Any, infer R> ? RequestAction<A, R> : never
}
type LocalActions<D> = {
  [K in keyof D]: D[K] extends (state: Any, ...args: infer A) => unknown ? (...args: A) => void : never
}
type Happening = { on(listener: () => void): unknown }

export interface Model<S> extends Pick<Slice<S>, 'get' | 'use'> {
  /** What the model can ask the school. */
  requests<D extends Requests<S>>(makers: D): this & RequestActions<D>
  /** How its state can be changed. */
  actions<D extends Reducers<S>>(reducers: D): this & LocalActions<D>
  /** What else it can do, built from the above. */
  methods<M extends object>(make: (model: this) => M): this & M
  /** Changes the state when something happens elsewhere. */
  on<T>(signal: Signal<T>, reduce: (state: S, value: T) => S | void): this
  /** Forgets everything when one of these happens. */
  clearOn(...happenings: Happening[]): this
  clear(): void
  /** Replies still under way no longer count, since they belong to what was before. */
  dropPending(): void
}

export const createModel = <S>(name: string, initial: S): Model<S> => {
  const { get, use, change } = createSlice(name, initial)
  const throttles: (() => void)[] = []
  let age = 0

  const createRequestAction = <A extends unknown[], R>(title: string, make: (...args: A) => ModelRequest<S, R>) => {
    const meta = createSlice<RequestMeta>(title, { loading: false })
    const known = new Map<string, { response: R; receivedAt: number; throttle: number }>()
    const underWay = new Map<string, Promise<ApiResult<R>>>()
    const clearThrottle = () => {
      known.clear()
      underWay.clear()
    }
    const succeeded = createSignal<ApiResult<R>>()
    const failed = createSignal<ApiFailure>()
    let running = 0

    const take = ({ request: { payload }, reduce, follow }: ModelRequest<S, R>, response: R, receivedAt: number) => {
      if (reduce) change((state) => reduce(state, response, { receivedAt, payload }))
      follow?.(response)
      const result = { response, payload }
      succeeded.emit(result)
      return result
    }

    const send = async (question: ModelRequest<S, R>, key: string) => {
      const { service, request, throttle } = question
      const askedAt = age
      running += 1
      meta.change(() => ({ loading: true }))
      const reply = await service.send(request).then(
        (response) => ({ response: response as R }),
        (failure: ApiFailure) => ({ failure }),
      )
      running -= 1
      const loading = running > 0

      if (askedAt !== age) {
        meta.change(() => ({ loading }))
        throw new ApiFailure(abortedMessage)
      }
      if ('failure' in reply) {
        const { failure } = reply
        const { message, httpStatus, businessCode } = failure
        meta.change(() => ({ loading, message, httpStatus, businessCode }))
        failed.emit(failure)
        if (!request.hideError) service.showError?.(failure)
        throw failure
      }
      meta.change(() => ({ loading }))
      const receivedAt = Date.now()
      if (throttle) {
        // Each token has answers of its own. On a tablet that is never turned off, those of last week's would pile up.
        for (const [old, last] of known) if (!isRecent(last.receivedAt, last.throttle)) known.delete(old)
        known.set(key, { response: cloneDeep(reply.response), receivedAt, throttle })
      }
      return take(question, reply.response, receivedAt)
    }

    const ask = async (question: ModelRequest<S, R>) => {
      const { service, request, throttle } = question
      const key = service.getKey(request)
      if (!throttle) {
        known.delete(key)
        return send(question, key)
      }
      const last = known.get(key)
      if (last && isRecent(last.receivedAt, last.throttle)) return take(question, cloneDeep(last.response), last.receivedAt)
      const running = underWay.get(key)
      if (running) return running
      const answer = send(question, key)
      underWay.set(key, answer)
      return answer.finally(() => underWay.delete(key))
    }

    const action = (...args: A) => {
      const answer = ask(make(...args))
      answer.catch(() => {})
      return answer
    }
    throttles.push(clearThrottle)
    return Object.assign(action, {
      useLoading: () => meta.use((state) => state.loading),
      useMeta: () => meta.use(),
      clearThrottle,
      succeeded,
      failed,
    })
  }

  const model = {
    get,
    use,
    requests: (makers: Requests<S>) =>
      Object.assign(
        model,
        Object.fromEntries(Object.entries(makers).map(([key, make]) => [key, createRequestAction(`${name}/${key}`, make)])),
      ),
    actions: (reducers: Reducers<S>) =>
      Object.assign(
        model,
        Object.fromEntries(
          Object.entries(reducers).map(([key, reduce]) => [key, (...args: never[]) => change((state) => reduce(state, ...args))]),
        ),
      ),
    methods: (make: (self: object) => object) => Object.assign(model, make(model)),
    on: <T>(signal: Signal<T>, reduce: (state: S, value: T) => S | void) => {
      signal.on((value) => change((state) => reduce(state, value)))
      return model
    },
    clearOn: (...happenings: Happening[]) => {
      for (const happening of happenings) happening.on(model.clear)
      return model
    },
    clear: () => {
      model.dropPending()
      for (const clearThrottle of throttles) clearThrottle()
      change(() => initial)
    },
    dropPending: () => {
      age += 1
    },
  }
  return model as unknown as Model<S>
}
