export { TaskCard } from './TaskCard'
