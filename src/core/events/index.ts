// What screens far apart tell each other. Every name travels on one of two buses, and the compiler knows which:
// a listener on the other one would never be called. Nothing is kept for those who come later.

type Payloads = Record<string, unknown[]>

const createBus = <Events extends Payloads>() => {
  type Listener<N extends keyof Events> = (...payload: Events[N]) => void
  const listeners = new Map<keyof Events, Set<Listener<keyof Events>>>()

  const off = <N extends keyof Events>(name: N, listener: Listener<N>) => {
    listeners.get(name)?.delete(listener as Listener<keyof Events>)
  }
  return {
    emit<N extends keyof Events>(name: N, ...payload: Events[N]) {
      for (const listener of [...(listeners.get(name) ?? [])]) listener(...payload)
    },
    /** Gives back what ends the listening; `off` does the same. */
    on<N extends keyof Events>(name: N, listener: Listener<N>) {
      if (!listeners.has(name)) listeners.set(name, new Set())
      listeners.get(name)?.add(listener as Listener<keyof Events>)
      return () => off(name, listener)
    },
    off,
  }
}

export enum TaskEventType {
  Placement = 0,
  DeviceTest = 1,
  WatchVideo = 2,
}

/** A span of seconds, empty while nothing plays. */
type PlayingSpan = [begin: number, end: number] | []

export const deviceBus = createBus<{
  EVENT_EXIT_CLASSROOM: []
  EVENT_AGREEMENT_MODAL_CHECK: []
  EVENT_APP_DOWNLOAD_PROGRESS: [{ cur: number; total: number }]
  EVENT_TASK_LIST_UPDATE: [TaskEventType]
  EVENT_HOME_COIN_ANIMATED: []
  EVENT_COURSE_UPGRADE: [{ nextCourseId: number; nextLevel: number; isUpgrade: boolean }]
  EVENT_COURSE_SUGGESTION: []
  EVENT_OPEN_EGG_VIDEO: [lessonId: string]
  EVENT_AUDIO_PLAY_END: [isFinished: boolean]
  EVENT_AUDIO_LIST_PLAY: [{ soundUri: string; title: string }]
  EVENT_AUDIO_LIST_PLAY_END: []
  EVENT_STAR_ANIMATED: [{ viewList: unknown[]; starCount: number }]
  EVENT_PLAY_EXTEND_ANIMATION: [layer: number, onEnd?: () => void]
  EVENT_SELECT_ADDRESS: [{ province: string; city: string; district: string }]
  EVENT_CREATION_SUBMIT: [busy: boolean]
  EVENT_UPDATE_WORKS_REVIEW_STATUS: [{ roomId: number; worksStatus?: number }]
}>()

export const eventEmitter = createBus<{
  EVENT_TEST_STOP_AUTO_NEXT: []
  EVENT_TEST_AUTO_NEXT: []
  EVENT_RECOGNITION_CHECK_GUIDE: [readWell: boolean]
  EVENT_TEST_HIDE_AUTO_GUIDE: []
  EVENT_TEST_AUDIO_STOP: ['STOP_TEACHER_AUDIO']
  EVENT_BOOK_WORD_POPOVER: [wordIndex: number]
  EVENT_BOOK_SOUND_PLAY_GUIDE: [false]
  EVENT_REACH_SENTENCE_PLAY: [{ soundUri: string; audioDuration: PlayingSpan }]
  EVENT_REACH_SENTENCE_HIGHLIGHT: [{ soundUri: string; base: PlayingSpan } | number | string]
  EVENT_READING_VIP_REFRESH: []
  EVENT_UPDATE_APPOINTMENT_STATUS: []
  REPORT_WATCH_EVENT: [roomId: number]
  COMMENT_WATCH_EVENT: [roomId: number]
}>()
