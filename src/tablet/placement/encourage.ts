import type { TextKey } from '@/i18n'
import amazing from '@/static/placement/praise_amazing.svg'
import good from '@/static/placement/praise_good.svg'
import wonderful from '@/static/placement/praise_wonderful.svg'

/** Stages of the test that are worth a word of praise. */
export const ENCOURAGE_OPTIONS = {
  L4A: { title: 'placementTest:testTipsTitle1', subtitle: 'placementTest:testTipsSubtitle1', picture: good },
  L7A: { title: 'placementTest:testTipsTitle2', subtitle: 'placementTest:testTipsSubtitle2', picture: amazing },
  L10A: { title: 'placementTest:testTipsTitle3', subtitle: 'placementTest:testTipsSubtitle3', picture: wonderful },
} satisfies Record<string, { title: TextKey; subtitle: TextKey; picture: unknown }>

export type Stage = keyof typeof ENCOURAGE_OPTIONS
export const toStage = (flag: string): Stage | undefined => (Object.hasOwn(ENCOURAGE_OPTIONS, flag) ? (flag as Stage) : undefined)
