/** A file on the device, by its address. */
export type LocalFile = { uri: string; type: string; name?: string; filename?: string }
