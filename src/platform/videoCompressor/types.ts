/** Writes a smaller copy of a video to `target`, and says whether it did. */
export type CompressVideo = (path: string, target: string) => Promise<boolean>
