export { AppList } from './AppList'
