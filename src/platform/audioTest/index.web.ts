export { standIn as audioTest } from './standIn'
