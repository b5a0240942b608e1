const scheme = /^file:\/\//

/** The path itself, also where the scheme of local files was put before it. */
export const toPath = (path: string) => path.replace(scheme, '')

export const isOwnFile = (path: string) => toPath(path).startsWith('/files/')

/** What learners give: their voices, photos and films. It is emptied when they leave, but for what the school does not have yet. */
export const RECORDINGS_FOLDER = '/files/recordings'
export const createPhotoPath = () => `${RECORDINGS_FOLDER}/photo-${Date.now()}.jpg`
/** Videos are large: each takes the place of the one before. */
export const PICKED_VIDEO = `${RECORDINGS_FOLDER}/picked-video`

/** An address as every system takes it, whatever the school has called a file. */
export const toAddress = (address: string) => encodeURI(address).replace(/%25(?=[\dA-F]{2})/gi, '%')
