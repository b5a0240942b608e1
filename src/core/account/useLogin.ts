import { tokenModel } from './tokenModel'

/** Whether somebody is logged in, for a screen. */
export const useIsLoggedIn = () => tokenModel.use((token) => !!token.access_token)

/** Another number for each login, 0 for none. A login that is only renewed keeps its own. */
export const useLogin = () => tokenModel.use((token) => (token.access_token ? token.login : 0))
