import { BackHandler } from 'react-native'
import { pressBackKey } from './order'

export { BackLevel, onBackKey } from './order'

BackHandler.addEventListener('hardwareBackPress', pressBackKey)
