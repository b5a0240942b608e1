import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { moreThanAndroid10 } from '@/core/utils'

/** How long one screen takes to cover another, in milliseconds. */
export const transitionTime = 400

/** Whether the page is to be drawn at all: on some tablets not while another screen lies above it. The page can decide, too. */
export const usePageVisible = (isVisibleAtFirst = true) => {
  const navigation = useNavigation()
  const [isVisible, setIsVisible] = useState(isVisibleAtFirst)
  useEffect(() => {
    if (!moreThanAndroid10()) return
    let hiding: ReturnType<typeof setTimeout>
    const subscriptions = [
      navigation.addListener('blur', () => {
        hiding = setTimeout(() => setIsVisible(false), transitionTime)
      }),
      navigation.addListener('focus', () => {
        clearTimeout(hiding)
        setIsVisible(true)
      }),
    ]
    return () => {
      clearTimeout(hiding)
      for (const unsubscribe of subscriptions) unsubscribe()
    }
  }, [navigation])
  return [isVisible, setIsVisible] as const
}
