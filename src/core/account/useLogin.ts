import { tokenModel } from './tokenModel'

/** Whether somebody is logged in, for a screen. */
export const useIsLoggedIn = () => tokenModel.use((token) => !!token.access_token)

/** In milliseconds. Whoever was away for less finds everything as it was. */
export const longAway = 60_000

/** Another number whenever what the school has said before may be out of date: for each login, renewal and return. 0 for nobody. */
export const useVisit = () => tokenModel.use((token) => (token.access_token ? token.visit : 0))
