export { SwitchChildSheet } from './SwitchChildSheet'
