/** Sends the log in. The answer is the shell's own: 0 or true for a success. */
export type UploadNativeLog = (userId: string) => Promise<unknown>
