import { Image, type ImageProps } from 'expo-image'
import { useEffect, useReducer, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { useFileAddress } from '@/platform/files'
import { onConnected } from '@/platform/network'
import { toStretched } from '@/platform/stretchedPicture'

export type ResizeMode = 'cover' | 'contain' | 'stretch' | 'center'
const contentFit = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'none' } as const

export type PictureSource = number | { uri: string }
export type PictureProps = Omit<ImageProps, 'source' | 'contentFit' | 'resizeMode'> & {
  source?: PictureSource
  resizeMode?: ResizeMode
}

/** Every picture of the app: its own (drawn, so sharp at any size), those of the school, and files on the device. */
export const Picture = ({ resizeMode = 'contain', source, onError, ...props }: PictureProps) => {
  const [attempt, tryAgain] = useReducer((count: number) => count + 1, 0)
  const stopWaiting = useRef<() => void>(undefined)
  useEffect(() => () => stopWaiting.current?.(), [])
  // A browser paints a picture over only when it is told apart from the style.
  const { tintColor } = StyleSheet.flatten(props.style) ?? {}
  const address = typeof source === 'object' ? source.uri : undefined
  const uri = useFileAddress(address)
  const shown = address ? uri && { uri } : source
  return (
    <Image
      key={attempt}
      // An ornament, unless it is given a name.
      accessibilityLabel=""
      tintColor={tintColor as string | undefined}
      {...props}
      // What was lost with the line comes when the line is back.
      onError={(event) => {
        stopWaiting.current?.()
        stopWaiting.current = onConnected(() => {
          stopWaiting.current?.()
          tryAgain()
        })
        onError?.(event)
      }}
      source={resizeMode === 'stretch' && shown ? toStretched(shown) : shown}
      contentFit={contentFit[resizeMode]}
    />
  )
}
