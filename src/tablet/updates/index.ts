export { checkAppUpdate, classDressSupportVersion, showVersionUpdateTips } from './checkAppUpdate'
export { syncCodePush } from './syncCodePush'
