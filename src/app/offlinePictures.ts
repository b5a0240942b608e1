import { keepAtHand } from '@/platform/keepAtHand'
import runningGround from '@/static/class-entry/ground_running.svg'
import standingGround from '@/static/class-entry/ground_standing.svg'
import tukiRunning from '@/static/class-entry/tuki_running.svg'
import tukiSighing from '@/static/class-entry/tuki_sighing.svg'
import tukiStanding from '@/static/class-entry/tuki_standing.svg'
import despair from '@/static/states/alert_despair.svg'
import loading1 from '@/static/states/loading_1.svg'
import loading2 from '@/static/states/loading_2.svg'
import loading3 from '@/static/states/loading_3.svg'
import loading4 from '@/static/states/loading_4.svg'
import netError from '@/static/states/net_error.svg'
import netErrorAdult from '@/static/states/net_error_adult.svg'

const waiting = [loading1, loading2, loading3, loading4]
const offline = [netError, netErrorAdult, despair, runningGround, standingGround, tukiRunning, tukiSighing, tukiStanding]

/** What tells of a slow line, or of a lost one, has to be there before. */
export const bringOfflinePictures = () => keepAtHand([...waiting, ...offline])
