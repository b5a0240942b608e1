import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { APP_NAME, JS_VERSION } from '@/core/constants/app'
import {
  type ClassroomEnv,
  type ClassroomMode,
  type ClassroomType,
  CocosProd,
  CocosScene,
  type ExerciseType,
  PublishMode,
} from '@/core/constants/classroom'
import { logLine } from '@/core/diagnostics/logLine'
import { classroomModel } from '@/core/models/classroomModel'
import { sharedAudioPlayer } from '@/core/sound/sharedAudioPlayer'
import { getLanguage } from '@/i18n'
import { BackLevel, onBackKey } from '@/platform/backKey'
import { readBattery } from '@/platform/battery'
import { ClassroomSurface, classroomEngine } from '@/platform/classroomEngine'
import { device } from '@/platform/device'
import { lockToLandscape, lockToPortrait } from '@/platform/orientation'
import { EyeShield, getEyeShieldConfigArg } from '../components/eyeShield'

/** Everything a classroom can be told. Callers give what they know; `enterClassroom` adds who is learning. */
export type ClassroomOptions = {
  token?: string
  userId?: number
  courseId?: number
  lessonId?: number
  chapterId?: number
  seriesId?: number
  roomId?: number
  roomType?: ClassroomType
  userRole?: ClassroomMode
  env?: ClassroomEnv
  cocosProd?: CocosProd
  /** Behind the engine until it draws. */
  cocosBgColor?: string
  businessEntityId?: number
  publishMode?: string
  devMode?: number
  appointmentId?: number
  isCNTeacher?: number
  cocosScene?: CocosScene
  exerciseType?: ExerciseType
  videoIndex?: number
  location?: string
  projectId?: string
}

/** Version 4.0.0 of the shell speaks no Turkish. */
const getEngineLanguage = () => {
  const language = getLanguage().toUpperCase()
  return language === 'TR' && device.shellVersion === '4.0.0' ? 'EN' : language
}

/** What the engine is told, in the order in which it wants to hear it. A number that nobody gave reads "undefined". */
export const getEngineSettings = (options: ClassroomOptions, eyeShield: string): [key: string, value: string | null][] => [
  ['token', options.token ?? null],
  ['userId', String(options.userId)],
  ['courseId', String(options.courseId)],
  ['lessonId', String(options.lessonId)],
  ['chapterId', String(options.chapterId)],
  ['seriesId', String(options.seriesId ?? 0)],
  ['roomId', String(options.roomId)],
  ['roomType', options.roomType ?? null],
  ['mode', options.userRole ?? null],
  ['env', options.env ?? null],
  ['language', getEngineLanguage()],
  ['eyeShield', eyeShield],
  ['appVersion', `${device.shellVersion}-${APP_NAME}`],
  ['appSubVersion', JS_VERSION],
  ['cocosProd', options.cocosProd ?? null],
  ['businessEntityId', String(options.businessEntityId)],
  ['publishMode', options.publishMode ?? PublishMode.Release],
  ['devMode', String(options.devMode ?? 0)],
  ['appointmentId', String(options.appointmentId)],
  ['isCNTeacher', String(options.isCNTeacher ?? 0)],
  ['cocosScene', options.cocosScene ?? CocosScene.Room],
  ['exerciseType', options.exerciseType ?? null],
  ['videoIndex', String(options.videoIndex)],
  ['location', options.location ?? ''],
  ['projectId', options.projectId ?? ''],
]

/** The engine's view, over the whole screen. The piano is taught upright, everything else across. */
export const ClassroomView = ({ options }: { options: ClassroomOptions }) => {
  const [hidden, setHidden] = useState(true)

  useEffect(() => {
    const isPiano = options.cocosProd === CocosProd.piano
    let isGone = false
    let showing: ReturnType<typeof setTimeout> | undefined

    const start = async () => {
      const settings = getEngineSettings(options, await getEyeShieldConfigArg())
      if (isGone) return
      for (const [key, value] of settings) classroomEngine.setConfigArgs(key, value)
      // Nothing else is heard in a class.
      sharedAudioPlayer.destroy()
      classroomEngine.start()
      classroomModel.enter(true)
      EyeShield.removeEyeShield()
      if (device.os === 'ios') {
        showing = setTimeout(() => {
          setHidden(false)
          classroomEngine.resume()
        }, 500)
      }
    }

    if (isPiano) lockToPortrait()
    classroomEngine.setPortrait?.(isPiano)
    start()
    logLine('cocos view mount')
    readBattery().then(
      ({ level, isCharging }) => logLine(`batteryLevel: ${level}, isCharging: ${isCharging}`),
      () => {},
    )
    return () => {
      isGone = true
      clearTimeout(showing)
      logLine('cocos view unmount')
      lockToLandscape()
      classroomEngine.setPortrait?.(false)
    }
  }, [options])

  // A class is left by its own door, not by the back key of whatever lies below.
  useEffect(() => onBackKey(() => true, BackLevel.above), [])

  return (
    <View style={[StyleSheet.absoluteFill, styles.room, { backgroundColor: options.cocosBgColor }]}>
      <ClassroomSurface hidden={hidden} />
    </View>
  )
}

const styles = StyleSheet.create({ room: { zIndex: 50 } })
