import { isUsePlay2d } from '@/core/sound/play2d'
import { i18n } from '@/i18n'
import { systemSetting } from '@/platform/systemVolume'
import { Toast } from '../toast'

/** Tells a learner who is about to listen that the device is muted. The 2D engine has a volume of its own. */
export const checkMuteAndTips = (delay = 0) => {
  if (!systemSetting || isUsePlay2d()) return
  const check = async () => {
    const volume = await systemSetting?.getVolume().catch(() => undefined)
    if (volume === 0) Toast.show(i18n.t('other:muteTips'))
  }
  if (delay) setTimeout(check, delay)
  else check()
}
