import { API_ROOT, STATIC_URL } from '../config'
import { createVerbs } from '../model/request'
import { getExceptionsByCode } from './exceptions'
import { fillGaps } from './fillGaps'
import { type ApiFailure, ApiShowType, createService, type HttpRequest } from './service'

export * from './exceptions'
export { createOnceOnly, lookTwice } from './onceOnly'
export { ApiFailure, type ApiPayload, type ApiResult, ApiShowType, isUnanswered } from './service'

/** What lies above and is handed down: whose token to send, who hears how it was received, how to show a failure. */
const connection = {
  getAccessToken: () => '',
  onReply: (_status: number, _path: string) => {},
  showFailure: (_message: string) => {},
}
export const connectApi = (parts: Partial<typeof connection>) => Object.assign(connection, parts)

const asRecord = (body: unknown) => (body && typeof body === 'object' ? (body as Record<string, unknown>) : {})

/** The school refuses a phone number with a list under `mobile` in place of a code. */
const findCode = (body: unknown) => {
  if (body === undefined) return 'network.offline'
  const { mobile, code } = asRecord(body)
  if (Array.isArray(mobile)) return String(mobile[0] ?? 'validation.phone')
  return String(code ?? '')
}

/** A question that is answered with nothing has an empty list for an answer. It has no fields either, so it is an empty record too. */
const unwrap = (body: unknown, { method }: HttpRequest) => (method === 'GET' ? fillGaps(body ?? []) : fillGaps(body))

/**
 * What a GraphQL question asked for is null when it failed, beside the errors: then nobody has answered. Where only a detail
 * failed, it is missing, and the rest counts.
 */
const isGraphqlAnswer = (body: unknown) => {
  const { errors, data } = asRecord(body)
  return errors ? !!data && !Object.values(data).includes(null) : body != null && data !== null
}

const getHeaders = () => ({
  Authorization: `Bearer ${connection.getAccessToken()}`,
  Accept: 'application/json',
  'Content-Type': 'application/json',
})

const gateway = createService({
  baseUrl: API_ROOT,
  timeout: 10_000,
  stamp: () => ({ __t__: Date.now() }),
  headers: getHeaders,
  onReply: (status, { path }, sent) => {
    // What an older token was told counts no more.
    if (sent.authorization === getHeaders().Authorization) connection.onReply(status, path)
  },
  isAnswer: (body, { path }) => !path.includes('/graphql') || isGraphqlAnswer(body),
  unwrap: (body, request) => unwrap((request.path.includes('/graphql') && asRecord(body).data) || body, request),
  explain: (_, body) => {
    const businessCode = findCode(body)
    const { mobile, message } = asRecord(body)
    return { businessCode, message: getExceptionsByCode(businessCode, Array.isArray(mobile) ? '' : String(message ?? '')) }
  },
  timeoutMessage: () => getExceptionsByCode('network.timeout'),
  networkErrorMessage: () => getExceptionsByCode('network.offline'),
  showError: ({ message, response, payload }: ApiFailure) => {
    console.log(JSON.stringify(response, null, 2), message)
    if (payload?.skipCodeList?.includes(String(asRecord(response).code))) return
    if (payload?.showType === ApiShowType.Modal) connection.showFailure(message)
  },
})

/** The school's gateway: what the learner has and does. */
export const $api = createVerbs(gateway)
/** The school's static files, and any other address given whole. */
export const $staticApi = createVerbs(createService({ baseUrl: STATIC_URL, unwrap }))

/** A GraphQL question travels in the address. */
export const graphql = (query: string, variables: object) => ({ query, variables: JSON.stringify(variables) })
