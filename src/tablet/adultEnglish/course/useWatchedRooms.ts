import { useEffect, useState } from 'react'
import { eventEmitter } from '@/core/events'
import { COMMENT_WATCH_STORAGE, REPORT_WATCH_STORAGE, storage } from '@/core/storage'

const marks = { REPORT_WATCH_EVENT: REPORT_WATCH_STORAGE, COMMENT_WATCH_EVENT: COMMENT_WATCH_STORAGE } as const

/** The class rooms whose report, or whose comment, has been opened on this device. */
export const useWatchedRooms = (event: keyof typeof marks) => {
  const [rooms, setRooms] = useState<string[]>([])
  useEffect(() => {
    const add = (more: string[]) => setRooms((last) => [...last, ...more])
    storage.getIdsForKey(marks[event]).then(add, (error) => console.log('no watched rooms, error=', error))
    return eventEmitter.on(event, (roomId) => add([String(roomId)]))
  }, [event])
  return rooms
}
