import type { ApiPayload, HttpRequest, HttpService } from '../http/service'

export type RequestOptions = Omit<HttpRequest, 'method' | 'path'> & {
  /** For how many milliseconds a repeated question is answered from the last reply; without it the school is always asked. */
  throttle?: number
}

/** What a reply may be asked besides its body. */
export type ReplyFacts = { receivedAt: number; payload?: ApiPayload }

/** One question to the school, and what its answer changes: a model's state `S`, or something else. */
export class ModelRequest<S, R> {
  constructor(
    readonly service: HttpService,
    readonly request: HttpRequest,
    readonly throttle = 0,
    readonly reduce?: (state: S, response: R, facts: ReplyFacts) => S | void,
    readonly follow?: (response: R) => void,
  ) {}

  into<T>(reduce: (state: T, response: R, facts: ReplyFacts) => T | void) {
    return new ModelRequest<T, R>(this.service, this.request, this.throttle, reduce, this.follow)
  }

  /** What else follows a success, such as remembering something on the device. */
  followedBy(follow: (response: R) => void) {
    return new ModelRequest<S, R>(this.service, this.request, this.throttle, this.reduce, follow)
  }
}

/** The verbs of a service, for models: `$api.get<Reply>('/s/…').into((state, reply) => …)`. */
export const createVerbs = (service: HttpService) => {
  const verb =
    (method: HttpRequest['method']) =>
    // biome-ignore lint/suspicious/noExplicitAny: a request that changes no state fits every model
    <R = unknown>(path: string, { throttle, ...options }: RequestOptions = {}): ModelRequest<any, R> =>
      new ModelRequest(service, { method, path, ...options }, throttle)
  return { get: verb('GET'), post: verb('POST'), put: verb('PUT'), delete: verb('DELETE'), patch: verb('PATCH') }
}
