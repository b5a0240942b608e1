import { classroomEngine } from '@/platform/classroomEngine'
import { type OverlayHandle, showOverlay } from '../components/overlay'
import { type ClassroomOptions, ClassroomView } from './ClassroomView'

let current: OverlayHandle | undefined

/** The classroom above all screens. There is one at a time: a second `open` changes nothing. */
export const Classroom = {
  open: (options: ClassroomOptions) => {
    current ??= showOverlay(<ClassroomView options={options} />, { isOfApp: true })
    return current
  },
  hide: () => {
    classroomEngine.pause()
    current?.destroy()
    current = undefined
  },
}
