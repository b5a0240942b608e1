import { standIn } from './standIn'

export type { EngineEvent } from './types'

export const { classroomEngine, onEngineEvent, ClassroomSurface } = standIn
