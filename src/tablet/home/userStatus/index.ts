export { CoinIcon } from './CoinIcon'
export { type Position, UserStatus } from './UserStatus'
