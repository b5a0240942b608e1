import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AudioPlayer } from '@/core/sound/AudioPlayer'
import { getLocalPatch } from '@/core/sound/play2d'
import { useTexts } from '@/i18n'
import play1 from '@/static/device-test/play_1.svg'
import play2 from '@/static/device-test/play_2.svg'
import play3 from '@/static/device-test/play_3.svg'
import { checkMuteAndTips } from '../components/muteTips'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import { type CheckProps, DeviceAnswerButtons } from './parts'

const frames = [play1, play2, play3]

/** A sound that plays by itself, and again at a press. */
export const SpeakerCheck = ({ activate, nextHandle }: CheckProps) => {
  const t = useTexts()
  const player = useRef(new AudioPlayer()).current
  const [path, setPath] = useState<string>()
  const [isPlaying, setIsPlaying] = useState(false)
  const [hasPlayed, setHasPlayed] = useState(false)
  const [frame, setFrame] = useState(2)

  useEffect(() => {
    getLocalPatch('sounds/device_test.mp3').then(setPath, () => {})
  }, [])
  const play = () => {
    checkMuteAndTips(500)
    if (!path) return
    setIsPlaying(true)
    player.play(path, undefined, () => {
      setIsPlaying(false)
      setHasPlayed(true)
    })
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: it plays once for each visit
  useEffect(() => {
    if (!activate || !path) return
    play()
    return () => player.destroy()
  }, [activate, path])
  useEffect(() => {
    if (!isPlaying) return setFrame(2)
    setFrame(0)
    const timer = setInterval(() => setFrame((last) => (last + 1) % frames.length), 350)
    return () => clearInterval(timer)
  }, [isPlaying])

  return (
    <>
      <Touchable
        style={styles.play}
        disabled={isPlaying || !hasPlayed}
        accessibilityLabel={t('deviceTest:speaker')}
        onPress={play}
      >
        <Picture source={frames[frame]!} style={styles.picture} />
      </Touchable>
      <Text style={styles.tip}>{t('deviceTest:speakerTip')}</Text>
      <DeviceAnswerButtons onCheck={nextHandle} />
    </>
  )
}

const styles = StyleSheet.create({
  play: {
    width: size(130),
    height: size(130),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(65),
    backgroundColor: '#FEC926',
  },
  picture: { width: size(72), height: size(72) },
  tip: { marginTop: size(32), color: theme.text_color_medium, fontSize: size(22), textAlign: 'center' },
})
