import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { useTexts } from '@/i18n'
import { Loop } from '@/platform/loop'
import record from '@/static/art-course/record.svg'
import recordAgain from '@/static/art-course/record_again.svg'
import ring from '@/static/art-course/record_ring.svg'
import recording from '@/static/art-course/recording.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'

type RecorderButtonProps = {
  isRecording: boolean
  seconds: number
  hasRecording: boolean
  /** Stands before the seconds. */
  textPrefix?: string
  style?: {
    containStyle?: StyleProp<ViewStyle>
    circleStyle?: StyleProp<ViewStyle>
    iconStyle?: StyleProp<ImageStyle>
    textStyle?: StyleProp<TextStyle>
  }
  onPress(): void
}

/** Starts and ends a recording, or makes room for another one. */
export const RecorderButton = ({ isRecording, seconds, hasRecording, textPrefix, style, onPress }: RecorderButtonProps) => {
  const t = useTexts()
  return (
    <Touchable
      style={[styles.button, style?.containStyle]}
      onPress={onPress}
      accessibilityLabel={t(isRecording ? 'spoken:stop' : 'spoken:record')}
    >
      <View style={[styles.disc, style?.circleStyle]}>
        <Picture source={isRecording ? recording : hasRecording ? recordAgain : record} style={[styles.icon, style?.iconStyle]} />
      </View>
      {isRecording && (
        <>
          <Loop duration={1000} at={[0, 1]} turn={[0, 360]} isSteady style={styles.ring}>
            <Picture source={ring} style={StyleSheet.absoluteFill} />
          </Loop>
          <Text bold style={[styles.time, style?.textStyle]}>{`${textPrefix ?? t('submit:recording')}${seconds}s`}</Text>
        </>
      )}
    </Touchable>
  )
}

const side = size(83)
const styles = StyleSheet.create({
  button: { width: side, height: side, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: size(64),
    height: size(64),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(32),
    backgroundColor: '#FFBF4F',
  },
  icon: { width: size(40), height: size(40) },
  ring: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  time: {
    position: 'absolute',
    bottom: size(-25),
    width: size(200),
    color: '#C9985A',
    fontSize: theme.font_size_sm,
    textAlign: 'center',
  },
})
