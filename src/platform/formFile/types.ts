/** A file on the device, by its address. */
export type LocalFile = { uri: string; type: string; name?: string; filename?: string }

/**
 * Sends a form that ends with a file, which is read on the way: a film would not fit into a tablet's memory. Resolves with the
 * status of the reply, and rejects when nothing of it moves any more.
 */
export type SendForm = (url: string, fields: Record<string, string>, file: LocalFile) => Promise<number>
