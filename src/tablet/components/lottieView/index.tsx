import { type ReactNode, type Ref, useEffect, useState } from 'react'
import {
  Animated,
  type ImageStyle,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import { hideLottieAnimation } from '@/core/utils/lottie'
import { files } from '@/platform/files'
import { type LottieDocument, LottiePlayer, type LottiePlayerHandle, type LottiePlayerProps } from '@/platform/lottie'
import { useNewest } from '@/platform/useNewest'
import { Picture, type PictureProps, type PictureSource } from '../picture'
import { size } from '../theme'
import { Touchable } from '../touchable'

export type { LottieDocument, LottiePlayerHandle } from '@/platform/lottie'

/** Where an animation stands in its parent. The numbers come with question data. */
export enum LottieSourceAlign {
  Top = 0,
  Middle = 1,
  Bottom = 2,
}

type LottieViewProps = {
  /** The path of a document on the device, or the document. */
  lottieSource?: string | LottieDocument
  /** Shows where there is no animation to play: a picture or the address of one. */
  imageSource?: PictureSource | string
  lottieProps?: Omit<LottiePlayerProps, 'ref' | 'source'>
  lottieStyle?: StyleProp<ViewStyle>
  imageStyle?: StyleProp<ImageStyle>
  imageProps?: Omit<PictureProps, 'source' | 'style'>
  lottieViewRef?: Ref<LottiePlayerHandle>
  onLottieLayout?(width: number, height: number): void
  sourceAlign?: LottieSourceAlign
  /** Makes the whole box a button. */
  onPress?(): void
  touchViewRef?: Ref<View>
  toucheViewStyle?: StyleProp<ViewStyle>
  baseViewProps?: ViewProps
  onLayout?(event: LayoutChangeEvent): void
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>
  children?: ReactNode
}

// Margins take up the free height, whichever way the parent lays out its content.
const alignments: Record<LottieSourceAlign, ViewStyle> = {
  [LottieSourceAlign.Top]: { marginBottom: 'auto' },
  [LottieSourceAlign.Middle]: { marginVertical: 'auto' },
  [LottieSourceAlign.Bottom]: { marginTop: 'auto' },
}

const readDocument = async (path: string) => {
  const text = await files.readText(path)
  try {
    return JSON.parse(text) as LottieDocument
  } catch {
    return null
  }
}

/** An animation document in a box, or a still picture where it cannot play. */
export const LottieView = ({ lottieSource, onLottieLayout, sourceAlign, ...view }: LottieViewProps) => {
  const [shown, setShown] = useState<LottieDocument | null>(null)
  const tellSize = useNewest(onLottieLayout)
  useEffect(() => {
    if (!lottieSource || hideLottieAnimation()) return
    let isWanted = true
    const take = (document: LottieDocument | null) => {
      if (!isWanted) return
      if (document) tellSize.current?.(document.w ?? 0, document.h ?? 0)
      setShown(document)
    }
    if (typeof lottieSource === 'object') take(lottieSource)
    // A file that cannot be read changes nothing.
    else readDocument(lottieSource).then(take, () => {})
    return () => {
      isWanted = false
    }
  }, [lottieSource])

  const { imageSource, onPress } = view
  return (
    <Animated.View
      {...view.baseViewProps}
      onLayout={view.onLayout}
      style={[styles.box, sourceAlign !== undefined && alignments[sourceAlign], view.style]}
    >
      {shown ? (
        <View style={[StyleSheet.absoluteFill, view.lottieStyle]}>
          <LottiePlayer {...view.lottieProps} ref={view.lottieViewRef} source={shown} />
        </View>
      ) : (
        !!imageSource && (
          <Picture
            {...view.imageProps}
            source={typeof imageSource === 'string' ? { uri: imageSource } : imageSource}
            style={[StyleSheet.absoluteFill, view.imageStyle]}
          />
        )
      )}
      {view.children}
      {onPress && <Touchable ref={view.touchViewRef} style={[StyleSheet.absoluteFill, view.toucheViewStyle]} onPress={onPress} />}
    </Animated.View>
  )
}

const styles = StyleSheet.create({ box: { width: size(50), height: size(50) } })
