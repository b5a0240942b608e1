import { $api, type ApiFailure, connectApi } from '../http'
import { createModel } from '../model/createModel'
import { createSignal } from '../model/signal'
import { STORAGE_HOME_AGREEMENT_AND_POLICY, STORAGE_TOKEN, storage } from '../storage'
import { credentials } from '../storage/credentials'
import { passportModel, type TokenInfo } from './passportModel'

/** A class must not outlive the token with which it was entered. */
export const CLASSROOM_REFRESH_TOKEN_REMAIN_SECONDS = 7200

/** The learner is gone: by logout, or because the school no longer accepts the login. Models forget what was theirs. */
export const learnerLeft = createSignal()

/** Only an answer of 401 ends a login; a lost connection does not. */
export const isRealFail = ({ httpStatus }: ApiFailure) => httpStatus === 401

const loggedOut = { access_token: '', refresh_token: '', expires_in: 0, refreshFail: false, isRefreshing: false, login: 0 }
let logins = 0
const nextLogin = () => {
  logins += 1
  return logins
}
const getNow = () => Math.floor(Date.now() / 1000)
const holds = ({ expires_in }: TokenInfo, margin = 3600) => expires_in - margin > getNow()
let timer: ReturnType<typeof setInterval> | undefined
let renewal: Promise<string> | undefined

/** The learner's login: in the state while the app runs, in the device's credential store beyond that. */
export const tokenModel = createModel('token', loggedOut)
  .requests({
    refreshToken: (refresh_token = '') => $api.post<TokenInfo>('/s/user/refresh', { body: { refresh_token } }),
  })
  .actions({
    setRefreshing: (state, isRefreshing: boolean) => {
      state.isRefreshing = isRefreshing
    },
    /** What was asked for before is to be asked for again. */
    beginLogin: (state) => {
      state.login = nextLogin()
    },
    sync: ({ login }, { access_token, refresh_token, expires_in }: TokenInfo) => ({
      ...loggedOut,
      login: login || nextLogin(),
      access_token,
      refresh_token,
      expires_in,
    }),
    setRefreshFail: () => ({ ...loggedOut, refreshFail: true }),
  })
  .methods((token) => {
    const clearRefreshInterval = () => clearInterval(timer)

    /** Several may find at once that the token runs out; they share one refresh, since it uses up the refresh token. */
    const renew = (refreshToken: string) => {
      renewal ??= token
        .refreshToken(refreshToken)
        .then(({ response }) => response.access_token)
        .finally(() => {
          renewal = undefined
        })
      return renewal
    }

    const setRefreshInterval = ({ expires_in, refresh_token }: TokenInfo) => {
      clearRefreshInterval()
      if (!expires_in) return
      let attempts = 0
      timer = setInterval(() => {
        if (attempts >= 3) return clearRefreshInterval()
        if (expires_in - getNow() >= 1200) return
        attempts += 1
        renew(refresh_token).catch(() => {})
      }, 10_000)
    }

    /** Takes over a token whose expiry is a moment. */
    const syncToken = (info: TokenInfo) => {
      credentials.save(STORAGE_TOKEN, JSON.stringify(info))
      token.sync(info)
      setRefreshInterval(info)
    }

    /** What the device remembers, unless somebody signed in, left or was refreshed while it was being read. */
    const getToken = async (): Promise<TokenInfo | undefined> => {
      const before = token.get()
      const stored = await credentials.load(STORAGE_TOKEN)
      const now = token.get()
      if (now !== before) return now.access_token ? now : undefined
      try {
        return JSON.parse(stored ?? '') as TokenInfo
      } catch {
        return undefined
      }
    }

    return {
      renew,
      clearRefreshInterval,
      syncToken,
      isLogin: () => !!token.get().access_token,

      /** Takes over a reply, whose validity counts from now. */
      updateToken: (reply: TokenInfo) => syncToken({ ...reply, expires_in: getNow() + reply.expires_in }),

      /** Resolves when the device has forgotten it. */
      removeToken: () => {
        clearRefreshInterval()
        return credentials.save(STORAGE_TOKEN, '')
      },

      /** Takes over the stored login where it still holds, without asking the school. */
      restore: async () => {
        const stored = await getToken()
        if (stored && holds(stored)) syncToken(stored)
      },

      /** Resolves with a token that holds for `margin` more seconds, or with nothing when nobody is logged in. */
      checkLogin: async (margin?: number) => {
        const stored = await getToken()
        if (!stored) return undefined
        if (!holds(stored, margin)) {
          return renew(stored.refresh_token).catch(async (failure: ApiFailure) => {
            // A lost line ends no login: it goes on with the old token, unless that was taken away meanwhile.
            const kept = await getToken()
            if (kept) syncToken(kept)
            throw failure
          })
        }
        syncToken(stored)
        return stored.access_token
      },
    }
  })
  .methods((token) => ({
    /** A login, or a switch to another child. Whoever signs in has accepted the terms. */
    setToken: (reply: TokenInfo) => {
      storage.note(STORAGE_HOME_AGREEMENT_AND_POLICY)
      token.dropPending()
      token.updateToken(reply)
      token.beginLogin()
    },
  }))

const { login, smsCodeLogin, accountLogin, emailLogin, registerByEmail, logout } = passportModel
for (const action of [login, smsCodeLogin, accountLogin, emailLogin, registerByEmail]) {
  action.succeeded.on(({ response }) => tokenModel.setToken(response))
}

const leave = () => {
  tokenModel.removeToken()
  tokenModel.clear()
  learnerLeft.emit()
}
logout.succeeded.on(leave)
logout.failed.on(leave)

/** The last token that came in place of a refused one, and whether it has worked. If it never does, another would not help. */
const replacement = { token: '', hasWorked: false }
/** What tokens were replaced for, until it is let in. Nothing gets a second new one. */
const refusing = new Set<string>()

tokenModel.refreshToken.succeeded.on(({ response }) => {
  if (tokenModel.get().isRefreshing) Object.assign(replacement, { token: response.access_token, hasWorked: false })
  tokenModel.updateToken(response)
})
tokenModel.refreshToken.failed.on((failure) => {
  if (!isRealFail(failure)) return tokenModel.setRefreshing(false)
  tokenModel.removeToken()
  tokenModel.setRefreshFail()
  learnerLeft.emit()
})

const replaceRefused = async (refreshToken: string) => {
  tokenModel.setRefreshing(true)
  await tokenModel.renew(refreshToken)
  tokenModel.beginLogin()
}

const hearRefusal = (path: string) => {
  const { isRefreshing, access_token, refresh_token } = tokenModel.get()
  if (isRefreshing || !refresh_token || /\/s\/user\/(refresh|logout)/.test(path)) return
  if (access_token === replacement.token && (!replacement.hasWorked || refusing.has(path))) return
  refusing.add(path)
  replaceRefused(refresh_token).catch((failure: ApiFailure) => console.log(failure.message))
}

const hearSuccess = (path: string) => {
  refusing.delete(path)
  // The catalogue is open to everybody.
  if (path.startsWith('/s/')) replacement.hasWorked = true
}

connectApi({
  getAccessToken: () => tokenModel.get().access_token,
  onReply: (status, path) => {
    if (status === 401) hearRefusal(path)
    else if (status < 300) hearSuccess(path)
  },
})
