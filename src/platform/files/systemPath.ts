import { files } from '.'

/** What the shell's own modules understand: an address without its scheme. */
export const toSystemPath = async (path: string) => (await files.getAddress(path)).replace(/^file:\/\//, '')
