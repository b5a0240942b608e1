/** How a failed request wants to be shown: by the screen that asked, or as a dialog. */
export enum ApiShowType {
  Toast = 0,
  Modal = 1,
}

export type ApiPayload = {
  showType?: ApiShowType
  /** Business codes that the caller answers itself, without a dialog. */
  skipCodeList?: string[]
  [echo: string]: unknown
}

export type ApiResult<R> = { response: R; payload?: ApiPayload }

/** Why a request failed. Without a reply there is neither a status nor a business code. */
export class ApiFailure extends Error {
  httpStatus?: number
  businessCode?: string
  response?: unknown
  payload?: ApiPayload

  constructor(message: string, facts: Partial<Omit<ApiFailure, keyof Error>> = {}) {
    super(message)
    Object.assign(this, facts)
  }
}

/** What a request dropped in the meantime rejects with; nobody is told. */
export const abortedMessage = 'Aborted'

/** The question or its answer got lost on the way, and nobody has taken it back. */
export const isUnanswered = ({ httpStatus, message }: ApiFailure) => !httpStatus && message !== abortedMessage

export type Query = Record<string, string | number | boolean | null | undefined>

type HttpHeaders = Record<string, string>

export type HttpRequest = {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE' | 'PATCH'
  path: string
  query?: Query
  body?: object
  /** They hold over those of the service. */
  headers?: HttpHeaders
  payload?: ApiPayload
  hideError?: boolean
}

type ServiceOptions = {
  baseUrl: string
  timeout?: number
  headers?(): HttpHeaders
  /** Adds what differs with every request, such as the time, and is no part of what was asked. */
  stamp?(): Query
  /** Hears how each request was received, and which headers it had, their names in lower case. */
  onReply?(status: number, request: HttpRequest, headers: HttpHeaders): void
  /** Whether a reply that reports success holds what was asked for. */
  isAnswer?(body: unknown, request: HttpRequest): boolean
  unwrap?(body: unknown, request: HttpRequest): unknown
  /** Turns the school's answer into a business code and a message in the learner's language. */
  explain?(status: number, body: unknown, request: HttpRequest): { businessCode: string; message: string }
  timeoutMessage?(): string
  networkErrorMessage?(): string
  showError?(failure: ApiFailure): void
}

export type HttpService = ReturnType<typeof createService>

const toQueryText = (query: Query) =>
  Object.entries(query)
    .filter(([, value]) => value != null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&')

/** Later ones hold, however their names are written: a server would read both. */
const joinHeaders = (...parts: (HttpHeaders | undefined)[]): HttpHeaders =>
  Object.fromEntries(parts.flatMap((part = {}) => Object.entries(part).map(([name, value]) => [name.toLowerCase(), value])))

const parse = (text: string) => {
  try {
    return { body: text ? (JSON.parse(text) as unknown) : undefined, isJson: true }
  } catch {
    return { body: text, isJson: false }
  }
}

export const createService = (options: ServiceOptions) => {
  const locate = ({ path }: HttpRequest) => (/^https?:/.test(path) ? path : `${options.baseUrl}/${path.replace(/^\//, '')}`)

  const getHeaders = ({ body, headers }: HttpRequest) =>
    joinHeaders(body && { 'Content-Type': 'application/json' }, options.headers?.(), headers)

  const fetchReply = async (request: HttpRequest) => {
    const { method, body } = request
    const canceller = new AbortController()
    const timer = setTimeout(() => canceller.abort(), options.timeout ?? 20_000)
    const query = toQueryText({ ...request.query, ...options.stamp?.() })
    const url = locate(request)
    const headers = getHeaders(request)
    try {
      const isForm = body instanceof FormData
      // A form brings its own, which says where its parts end.
      if (isForm) delete headers['content-type']
      const reply = await fetch(query ? `${url}${url.includes('?') ? '&' : '?'}${query}` : url, {
        method,
        headers,
        ...(body && method !== 'GET' && { body: isForm ? body : JSON.stringify(body) }),
        signal: canceller.signal,
      })
      const text = await reply.text()
      options.onReply?.(reply.status, request, headers)
      return { status: reply.status, ...parse(text) }
    } catch (error) {
      const message = canceller.signal.aborted ? options.timeoutMessage?.() : options.networkErrorMessage?.()
      throw new ApiFailure(message ?? (error as Error).message, { payload: request.payload })
    } finally {
      clearTimeout(timer)
    }
  }

  const loseReply = ({ payload }: HttpRequest, response: unknown) =>
    new ApiFailure(options.networkErrorMessage?.() ?? 'no answer', { payload, response })

  return {
    /** The same question asked by the same learner has the same key. */
    getKey: (request: HttpRequest) =>
      JSON.stringify([request.method, locate(request), request.query, request.body, getHeaders(request)]),

    /** Resolves with the reply's body, or rejects with an `ApiFailure`. */
    async send(request: HttpRequest): Promise<unknown> {
      const { status, body, isJson } = await fetchReply(request)
      if (status >= 200 && status < 300) {
        const isAnswer = options.isAnswer?.(body, request) ?? true
        // What comes instead of an answer, or is cut short, came from a bad line.
        if (!isAnswer || !isJson) throw loseReply(request, body)
        return options.unwrap ? options.unwrap(body, request) : body
      }
      const { businessCode, message } = options.explain?.(status, body, request) ?? {}
      throw new ApiFailure(message || 'Fail to request api', {
        httpStatus: status,
        payload: request.payload,
        ...(body !== undefined && { response: body }),
        ...(businessCode !== undefined && { businessCode }),
      })
    },

    showError: options.showError,
  }
}
