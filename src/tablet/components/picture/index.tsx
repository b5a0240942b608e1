import { Image, type ImageProps } from 'expo-image'

export type ResizeMode = 'cover' | 'contain' | 'stretch' | 'center'
const contentFit = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'none' } as const

export type PictureSource = number | { uri: string }
export type PictureProps = Omit<ImageProps, 'source' | 'contentFit' | 'resizeMode'> & {
  source?: PictureSource
  resizeMode?: ResizeMode
}

/** Every picture of the app: its own (drawn, so sharp at any size) and those of the school, cached on the device. */
export const Picture = ({ resizeMode = 'contain', ...props }: PictureProps) => (
  <Image {...props} contentFit={contentFit[resizeMode]} />
)
