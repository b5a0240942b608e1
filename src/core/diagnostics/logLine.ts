import { writeNativeLog } from '@/platform/nativeLog'

/** Writes to the console and to the log that the user centre can send in. */
export const logLine = (...parts: (string | number | boolean | null | undefined)[]) => {
  console.log(...parts)
  writeNativeLog(parts.map((part) => part ?? '').join(','))
}
