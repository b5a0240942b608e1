const scheme = /^file:\/\//

/** The path itself, also where the scheme of local files was put before it. */
export const toPath = (path: string) => path.replace(scheme, '')

export const isOwnFile = (path: string) => toPath(path).startsWith('/files/')
