import { useEffect, useRef } from 'react'
import { AppState } from 'react-native'
import { logLine } from '@/core/diagnostics/logLine'
import { i18n } from '@/i18n'
import { device } from '@/platform/device'
import { getConnectionType, onConnected } from '@/platform/network'
import { useNewest } from '@/platform/useNewest'
import type { VideoError } from '@/platform/video/types'
import { Alert, type AlertButton, type AlertReturn, AlertType } from '../alert'

type Answers = { play(): void; pause(): void; retry(): void; close(): void }

/** An Android tablet that was away for longer reports the video as broken when it comes back. That one report is no news. */
const useAbsence = () => {
  const absence = useRef({ from: 0, isExcuse: false }).current
  useEffect(() => {
    let last = AppState.currentState
    const watching = AppState.addEventListener('change', (next) => {
      if (next === 'background') absence.from = Date.now()
      absence.isExcuse = next === 'active' && last === 'background' && !!absence.from && Date.now() - absence.from > 3000
      last = next
    })
    return () => watching.remove()
  }, [absence])
  return () => {
    const { isExcuse } = absence
    absence.isExcuse = false
    return device.os === 'android' && isExcuse
  }
}

/** What a learner is told when a video cannot play as it should. The dialogs go with the player. */
export const useDialogs = (answers: Answers) => {
  const latest = useNewest(answers)
  const memory = useRef({ isOffline: false, isLost: false, hasError: false, dialogs: [] as AlertReturn[] }).current
  const show = (content: string, ...buttons: AlertButton[]) => {
    const dialog = Alert.show({ type: AlertType.Despair, content, buttons })
    memory.dialogs.push(dialog)
    return dialog
  }
  const wasAway = useAbsence()

  // biome-ignore lint/correctness/useExhaustiveDependencies: the connection counts when the player opens
  useEffect(() => {
    let isGone = false
    let stopWaiting: (() => void) | undefined
    const check = async () => {
      const connection = await getConnectionType().catch(() => 'unknown')
      if (isGone) return
      memory.isOffline = connection === 'none'
      const confirm = i18n.t('common:confirm')
      if (connection === 'none') {
        const { sibling } = show(i18n.t('video:checkNetwork'), { text: confirm, onPress: () => latest.current.close() })
        stopWaiting = onConnected(() => {
          stopWaiting?.()
          memory.isOffline = false
          sibling.destroy()
          if (memory.isLost) latest.current.retry()
        })
      }
      if (connection === 'metered') {
        const goOn = { text: confirm, onPress: () => latest.current.play() }
        const stop = { text: i18n.t('common:cancel'), onPress: () => latest.current.pause() }
        show(i18n.t('video:noWifi'), goOn, stop)
      }
    }
    check()
    return () => {
      isGone = true
      stopWaiting?.()
      for (const { sibling } of memory.dialogs) sibling.destroy()
    }
  }, [])

  /** Tells of an error, and whether it was one. */
  const tellError = (error: VideoError) => {
    if (wasAway()) return false
    // The learner has been told already.
    if (memory.isOffline) {
      memory.isLost = true
      return false
    }
    logLine(`video error=${JSON.stringify(error)}`)
    if (memory.hasError) return true
    memory.hasError = true
    const answer = (text: string, act?: () => void) => ({
      text,
      onPress: () => {
        memory.hasError = false
        act?.()
      },
    })
    const isIos = device.os === 'ios'
    show(
      i18n.t('video:playFail'),
      answer(i18n.t('video:playAgain'), () => latest.current.retry()),
      answer(i18n.t(isIos ? 'common:close' : 'common:cancel'), isIos ? () => latest.current.close() : undefined),
    )
    return true
  }
  return tellError
}
