import type { ComponentType } from 'react'

export type EngineEvent = { eventName: string; param: string }

/** The school's classroom and courseware engine. It is told what to open in settings, and says when a class is over. */
export type ClassroomEngine = {
  initCocos2dxHelper?(): void
  setConfigArgs(key: string, value: string | null | undefined): void
  start(): void
  pause(): void
  resume(): void
  setPortrait?(isPortrait: boolean): void
}

export type ClassroomEngineParts = {
  classroomEngine: ClassroomEngine
  onEngineEvent(listener: (event: EngineEvent) => void): () => void
  /** Where the engine draws. */
  ClassroomSurface: ComponentType<{ hidden: boolean }>
}
