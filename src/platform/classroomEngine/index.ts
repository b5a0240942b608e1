import { createElement } from 'react'
import { NativeEventEmitter, NativeModules, requireNativeComponent, StyleSheet } from 'react-native'
import { standIn } from './standIn'
import type { ClassroomEngine, ClassroomEngineParts } from './types'

export type { EngineEvent } from './types'

/** Only the school's own shell carries the engine; elsewhere a plain room stands in for it. */
const getNativeParts = (): ClassroomEngineParts | undefined => {
  const engine = NativeModules.CocosController as ClassroomEngine | undefined
  if (!engine) return undefined
  const events = new NativeEventEmitter(NativeModules.CocosController)
  const View = requireNativeComponent<{ hidden: boolean; style: object }>('CocosView')
  return {
    classroomEngine: engine,
    onEngineEvent: (listener) => {
      events.removeAllListeners('CocosEvent')
      const subscription = events.addListener('CocosEvent', listener)
      return () => subscription.remove()
    },
    ClassroomSurface: ({ hidden }) => createElement(View, { hidden, style: StyleSheet.absoluteFill }),
  }
}

export const { classroomEngine, onEngineEvent, ClassroomSurface } = getNativeParts() ?? standIn
