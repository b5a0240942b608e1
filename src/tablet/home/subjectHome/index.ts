export { DefaultContent } from './DefaultContent'
