import { API_ROOT } from '@/core/config'
import type { UploadNativeLog } from './types'

/** In a browser the log is what the page has written since it was opened. */
const lines: string[] = []
const longest = 2000

export const writeNativeLog = (line: string) => {
  lines.push(`${new Date().toISOString()} ${line}`)
  if (lines.length > longest) lines.shift()
}

export const uploadNativeLog: UploadNativeLog | undefined = async (userId) =>
  (await fetch(`${API_ROOT}/logs/${userId}`, { method: 'POST', body: lines.join('\n') })).ok
