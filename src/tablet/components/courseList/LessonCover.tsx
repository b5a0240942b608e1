import { type ReactNode, useState } from 'react'
import { StyleSheet } from 'react-native'
import { ImagePlaceholder } from '../imagePlaceholder'
import { size } from '../theme'

// The picture of a lesson stands upright. A wide one would lose its sides, and with them what it is about: it lies, and shows all of it.

/** Lessons of a course have pictures of one shape, most of the time: the next one is as wide as the last one was. */
let isLastWide = false

export const LessonCover = ({ uri, children }: { uri?: string; children?: ReactNode }) => {
  const [isWide, setIsWide] = useState(isLastWide)
  return (
    <ImagePlaceholder
      source={{ uri }}
      transition={false}
      resizeMode="cover"
      style={[styles.cover, isWide && styles.wide]}
      onSize={({ width, height }) => {
        isLastWide = width > 1.3 * height
        setIsWide(isLastWide)
      }}
    >
      {children}
    </ImagePlaceholder>
  )
}

const styles = StyleSheet.create({
  cover: { width: size(86), height: size(100), borderRadius: size(12), pointerEvents: 'none' },
  wide: { width: size(120), height: size(75) },
})
