import { tokenModel } from './tokenModel'

/** Whether somebody is logged in, for a screen. */
export const useIsLoggedIn = () => tokenModel.use((token) => !!token.access_token)
