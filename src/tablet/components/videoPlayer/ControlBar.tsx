import { LinearGradient } from 'expo-linear-gradient'
import { Animated, StyleSheet, View } from 'react-native'
import { getPrimaryColor } from '@/core/utils/looks'
import { useTexts } from '@/i18n'
import { Icon, icons } from '../icon'
import { ProgressBar, type ProgressBarProps } from '../progressBar'
import { Text } from '../text'
import { GothamFont, size, theme } from '../theme'
import { Touchable } from '../touchable'
import { formatTime, VIDEO_RATES } from './rules'

type ControlBarProps = {
  isFullScreen: boolean
  isAdultStyle?: boolean
  /** Not over a picture, which it would have to darken. */
  isAside?: boolean
  isPaused: boolean
  duration: number
  position: number
  buffered?: number
  rate?: number
  /** From 0, hidden, to 1. */
  shown: Animated.Value
  seekBar: Pick<ProgressBarProps, 'onDragGrant' | 'onDragMove' | 'onDragRelease' | 'onBarClick'>
  onTogglePlay(): void
  /** A sound has one pace only. */
  onRatePress?(): void
  onFocus?(): void
}

const kidIcons = { play: icons.ic_video_play, pause: icons.ic_video_pause }
const adultIcons = { play: icons.ic_video_play_pl, pause: icons.ic_video_pause_pl }

export const ControlBar = ({
  isFullScreen,
  isAdultStyle = false,
  isAside = false,
  isPaused,
  duration,
  position,
  buffered,
  rate,
  shown,
  seekBar,
  onTogglePlay,
  onRatePress,
  onFocus,
}: ControlBarProps) => {
  const t = useTexts()
  const { play, pause } = isAdultStyle ? adultIcons : kidIcons
  const primary = getPrimaryColor(!isAdultStyle)
  const toShare = (seconds: number) => (duration ? seconds / duration : 0)
  const [positionText, durationText] = [position, duration].map(formatTime)
  return (
    <Animated.View
      style={[
        styles.bar,
        isAside && styles.aside,
        {
          opacity: shown.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0, 1] }),
          transform: [{ translateY: shown.interpolate({ inputRange: [0, 1], outputRange: [100, 0] }) }],
        },
      ]}
      onFocus={onFocus}
    >
      {!isAside && <LinearGradient colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.6)']} style={StyleSheet.absoluteFill} />}
      <Icon
        source={isPaused ? play : pause}
        label={t(isPaused ? 'spoken:play' : 'spoken:pause')}
        style={styles.play}
        onPress={onTogglePlay}
      />
      {isFullScreen && <Text style={[styles.time, styles.timeBox]}>{positionText}</Text>}
      <View style={styles.seek}>
        <ProgressBar
          {...seekBar}
          draggable
          label={t('spoken:position')}
          height={size(7)}
          progress={toShare(position)}
          buffer={toShare(buffered ?? 0)}
          dragColor={theme.fill_base}
          unfilledColor={theme.fill_base}
          progressColor={primary}
          style={styles.seekBar}
        />
      </View>
      {isFullScreen ? (
        <>
          <Text style={[styles.time, styles.timeBox, styles.right]}>{durationText}</Text>
          {onRatePress && (
            <Touchable style={styles.rate} onPress={onRatePress}>
              <Text bold style={[styles.rateTitle, { color: primary }]}>
                {rate === 1 ? t('video:rate') : VIDEO_RATES.find(({ value }) => value === rate)?.title}
              </Text>
            </Touchable>
          )}
        </>
      ) : (
        <View style={[styles.timeRow, isAside && styles.timeAside]}>
          <Text style={styles.time}>{`${positionText}/${durationText}`}</Text>
        </View>
      )}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: size(13),
    paddingHorizontal: size(20),
  },
  aside: { paddingVertical: 0 },
  play: { width: size(70), height: size(70) },
  time: { ...GothamFont.normal, color: theme.text_color_inverse, fontSize: theme.font_size_sm, opacity: 0.9 },
  timeBox: { width: size(48) },
  right: { textAlign: 'right' },
  seek: { flex: 1 },
  seekBar: { width: '100%' },
  rate: { alignSelf: 'stretch', justifyContent: 'center', paddingLeft: 24, paddingRight: 12 },
  rateTitle: { fontSize: 12 },
  timeRow: { position: 'absolute', right: theme.spacing_xl, bottom: size(15), pointerEvents: 'none' },
  timeAside: { bottom: 0 },
})
