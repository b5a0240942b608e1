import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Animation } from '../../components/animation'
import { Picture } from '../../components/picture'

const fadeTime = 800

/** The land behind the levels. Where it changes with them, the last one fades away over the next. */
export const LevelGround = ({ picture, isFading }: { picture?: number; isFading: boolean }) => {
  const [{ last, now }, setPictures] = useState({ last: picture, now: picture })
  if (picture !== now) setPictures({ last: now, now: picture })
  const draw = (source?: number) => <Picture source={source} resizeMode="cover" style={StyleSheet.absoluteFill} />
  return (
    <View style={styles.ground}>
      {draw(now)}
      {isFading && last !== now && (
        <Animation.FadeIn key={now} inverse duration={fadeTime} style={StyleSheet.absoluteFill}>
          {draw(last)}
        </Animation.FadeIn>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ ground: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } })
