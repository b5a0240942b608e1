import { RESOURCE_URL } from '../config'

/** The address without its query. */
export const getRootUrl = (url = '') => url.split('?')[0] ?? ''

/** What separates a further query value from the address. */
export const getUrlSymbol = (url: string) => (url.includes('?') ? '&' : '?')

/** The whole address of a file that the server names with its leading slash. */
export const getWholeUrl = (path = '') => (!path || path.startsWith('http') ? path : `${RESOURCE_URL}${path}`)

/** The whole address of a file, named with or without a leading slash. */
export const getStaticUrl = (path = '') => {
  if (!path || path.includes('http')) return path
  return `${RESOURCE_URL}${path.startsWith('/') ? '' : '/'}${path}`
}

/** The address of a picture from the beginning of a film, which the resource server makes. */
export const getVideoSnapshot = (url: string) =>
  `${url}${getUrlSymbol(url)}x-oss-process=video/snapshot,t_280,f_jpg,w_0,h_0,ar_auto`
