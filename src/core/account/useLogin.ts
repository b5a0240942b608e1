import { tokenModel } from './tokenModel'

/** Whether somebody is logged in, for a screen. */
export const useIsLoggedIn = () => tokenModel.use((token) => !!token.access_token)

/** Another number whenever what the school has said before may be out of date: for each login, renewal and return. 0 for nobody. */
export const useVisit = () => tokenModel.use((token) => (token.access_token ? token.visit : 0))
