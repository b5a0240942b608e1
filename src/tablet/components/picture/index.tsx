import { Image, type ImageProps } from 'expo-image'
import { StyleSheet } from 'react-native'
import { useFileAddress } from '@/platform/files'
import { toStretched } from '@/platform/stretchedPicture'

export type ResizeMode = 'cover' | 'contain' | 'stretch' | 'center'
const contentFit = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'none' } as const

export type PictureSource = number | { uri: string }
export type PictureProps = Omit<ImageProps, 'source' | 'contentFit' | 'resizeMode'> & {
  source?: PictureSource
  resizeMode?: ResizeMode
}

/** Every picture of the app: its own (drawn, so sharp at any size), those of the school, and files on the device. */
export const Picture = ({ resizeMode = 'contain', source, ...props }: PictureProps) => {
  // A browser paints a picture over only when it is told apart from the style.
  const { tintColor } = StyleSheet.flatten(props.style) ?? {}
  const address = typeof source === 'object' ? source.uri : undefined
  const uri = useFileAddress(address)
  const shown = address ? uri && { uri } : source
  return (
    <Image
      tintColor={tintColor as string | undefined}
      {...props}
      source={resizeMode === 'stretch' && shown ? toStretched(shown) : shown}
      contentFit={contentFit[resizeMode]}
    />
  )
}
