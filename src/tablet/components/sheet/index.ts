export { ListSheet } from './ListSheet'
export { Sheet } from './Sheet'
