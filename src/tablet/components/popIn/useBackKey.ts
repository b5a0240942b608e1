import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect } from 'react'
import { BackLevel, onBackKey } from '@/platform/backKey'
import { useNewest } from '@/platform/useNewest'

/**
 * The back key belongs to what is in front: a screen hears it only while no other lies above it, and what lies above all
 * screens hears it first. The press ends there, unless it `passesOn`.
 */
export const useBackKey = (onBack: () => void, { isActive = true, passesOn = false } = {}) => {
  const navigation = useContext(NavigationContext)
  const newest = useNewest({ onBack, passesOn })
  useEffect(() => {
    if (!isActive) return
    const press = () => {
      if (navigation && !navigation.isFocused()) return false
      newest.current.onBack()
      return !newest.current.passesOn
    }
    return onBackKey(press, navigation ? BackLevel.screen : BackLevel.above)
  }, [navigation, isActive])
}
