import { restartApp } from '@/platform/scriptUpdates'
import { $api, type ApiFailure, connectApi, isUnanswered } from '../http'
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

const loggedOut = { access_token: '', refresh_token: '', expires_in: 0, refreshFail: false, isRefreshing: false, visit: 0 }
let visits = 0
const nextVisit = () => {
  visits += 1
  return visits
}
const getNow = () => Math.floor(Date.now() / 1000)
const holds = ({ expires_in }: TokenInfo, margin = 3600) => expires_in - margin > getNow()
let timer: ReturnType<typeof setInterval> | undefined
let renewal: Promise<string> | undefined

type StoredLogin = TokenInfo & { login?: string }
const parseLogin = (text: string | null) => {
  try {
    return JSON.parse(text ?? '') as StoredLogin
  } catch {
    return undefined
  }
}
/** What the device is known to remember. Whatever else is found there comes from another tab of the browser. */
let remembered: string | null = null
/** Tells one login from another, however often its token is renewed. */
let loginName = ''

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
    beginVisit: (state) => {
      state.visit = nextVisit()
    },
    sync: ({ visit }, { access_token, refresh_token, expires_in }: TokenInfo) => ({
      ...loggedOut,
      visit: visit || nextVisit(),
      access_token,
      refresh_token,
      expires_in,
    }),
    setRefreshFail: () => ({ ...loggedOut, refreshFail: true }),
  })
  .methods((token) => {
    const clearRefreshInterval = () => clearInterval(timer)

    const setRefreshInterval = ({ expires_in, refresh_token }: TokenInfo) => {
      clearRefreshInterval()
      if (!expires_in) return
      let attempts = 0
      timer = setInterval(() => {
        if (attempts >= 3) return clearRefreshInterval()
        if (expires_in - getNow() >= 1200) return
        attempts += 1
        renewOnce(refresh_token).catch(() => {})
      }, 10_000)
    }

    const remember = async (info: StoredLogin) => {
      const text = JSON.stringify(info)
      if (await credentials.save(STORAGE_TOKEN, text)) remembered = text
    }

    /** Takes over a token whose expiry is a moment. */
    const syncToken = ({ access_token, refresh_token, expires_in }: TokenInfo) => {
      const info = { access_token, refresh_token, expires_in }
      remember({ ...info, login: loginName })
      token.sync(info)
      setRefreshInterval(info)
    }

    /**
     * The login that the app holds, or else the one that the device remembers. Where another tab has renewed it meanwhile, the newer
     * one counts. Where another tab has let in somebody else, nothing on screen is theirs, and the app begins anew, also when it only
     * tells that the last login has ended.
     */
    const getToken = async (): Promise<TokenInfo | undefined> => {
      const before = token.get()
      const text = await credentials.load(STORAGE_TOKEN)
      const held = token.get()
      const isNews = held === before && (text !== remembered || !held.access_token)
      const stored = isNews ? parseLogin(text) : undefined
      if (!stored) return held.access_token ? held : undefined
      const { login: name = '' } = stored
      if ((held.access_token || held.refreshFail) && name !== loginName) await restartApp()
      remembered = text
      loginName = name
      // The token that was held is used up, also where the newer one has run out since.
      if (held.access_token) token.sync(stored)
      return stored
    }

    const findNewToken = async (refreshToken: string) => {
      const newest = await getToken()
      if (newest && newest.refresh_token !== refreshToken && holds(newest, 0)) {
        syncToken(newest)
        token.beginVisit()
        return newest.access_token
      }
      return (await token.refreshToken(newest?.refresh_token ?? refreshToken)).response.access_token
    }

    /** Several may find at once that the token runs out; they share one refresh, since it uses up the refresh token. */
    const renewOnce = (refreshToken: string) => {
      renewal ??= findNewToken(refreshToken).finally(() => {
        renewal = undefined
      })
      return renewal
    }

    /** When the answer got lost, the refresh token may be used up. The school takes it again from whoever asks once more at once. */
    const renew = (refreshToken: string) =>
      renewOnce(refreshToken).catch((failure: ApiFailure) => {
        if (!isUnanswered(failure)) throw failure
        return renewOnce(refreshToken)
      })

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

      /**
       * Resolves with a token that holds for `margin` more seconds, or with nothing when nobody is logged in. While the school can't
       * be reached, one that still holds will do.
       */
      checkLogin: async (margin?: number) => {
        const stored = await getToken()
        if (!stored) return undefined
        if (!holds(stored, margin)) {
          return renew(stored.refresh_token).catch(async (failure: ApiFailure) => {
            const kept = isRealFail(failure) ? undefined : await getToken()
            if (kept) syncToken(kept)
            if (!kept || !holds(kept, 0)) throw failure
            return kept.access_token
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
      loginName = String(Math.random())
      token.updateToken(reply)
      token.beginVisit()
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
  tokenModel.updateToken(response)
  tokenModel.beginVisit()
})
tokenModel.refreshToken.failed.on((failure) => {
  if (!isRealFail(failure)) return tokenModel.setRefreshing(false)
  tokenModel.removeToken()
  tokenModel.setRefreshFail()
  learnerLeft.emit()
})

const replaceRefused = async (refreshToken: string) => {
  tokenModel.setRefreshing(true)
  Object.assign(replacement, { token: await tokenModel.renew(refreshToken), hasWorked: false })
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
