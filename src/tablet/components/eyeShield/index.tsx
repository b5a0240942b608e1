import { StyleSheet, View } from 'react-native'
import { STORAGE_EYE_SHIELD, storage } from '@/core/storage'
import { type OverlayHandle, showOverlay } from '../overlay'

let tint: OverlayHandle | undefined

const loadEyeShieldStorage = () => storage.load<boolean>(STORAGE_EYE_SHIELD).catch(() => false)

/** The warm tint that a learner can lay over the whole app. The classroom draws its own. */
export const EyeShield = {
  createEyeShield: () => {
    tint ??= showOverlay(<View style={styles.tint} testID="eye-shield" />, { isOfApp: true })
  },
  removeEyeShield: () => {
    tint?.destroy()
    tint = undefined
  },
  loadEyeShield: loadEyeShieldStorage,
  saveEyeShield: (isOn: boolean) => {
    storage.save({ key: STORAGE_EYE_SHIELD, data: isOn, expires: null })
  },
  checkEyeShield: async () => {
    if (await loadEyeShieldStorage()) EyeShield.createEyeShield()
  },
}

/** How the classroom hears of it. */
export const getEyeShieldConfigArg = async () => ((await loadEyeShieldStorage()) ? '1' : '0')

const styles = StyleSheet.create({
  tint: {
    ...StyleSheet.absoluteFill,
    zIndex: 9_999_999,
    backgroundColor: 'rgba(207, 148, 61, 0.22)',
    pointerEvents: 'none',
  },
})
