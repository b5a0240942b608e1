export { ArrowButton } from './ArrowButton'
export { PageLoading } from './PageLoading'
export { useOpening } from './useOpening'
