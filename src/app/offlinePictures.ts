import { keepAtHand } from '@/platform/keepAtHand'
import runningGround from '@/static/class-entry/ground_running.svg'
import standingGround from '@/static/class-entry/ground_standing.svg'
import tukiRunning from '@/static/class-entry/tuki_running.svg'
import tukiSighing from '@/static/class-entry/tuki_sighing.svg'
import tukiStanding from '@/static/class-entry/tuki_standing.svg'
import despair from '@/static/states/alert_despair.svg'
import netError from '@/static/states/net_error.svg'
import netErrorAdult from '@/static/states/net_error_adult.svg'
import { frames as waiting } from '@/tablet/components/page/Spin'

const offline = [netError, netErrorAdult, despair, runningGround, standingGround, tukiRunning, tukiSighing, tukiStanding]

/** What tells of a slow line, or of a lost one, has to be there before. */
export const bringOfflinePictures = () => keepAtHand([...waiting, ...offline])
