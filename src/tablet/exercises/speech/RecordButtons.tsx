import { useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useTexts } from '@/i18n'
import { Loop } from '@/platform/loop'
import record from '@/static/read-aloud/record.svg'
import recordAdult from '@/static/read-aloud/record_adult.svg'
import recording from '@/static/read-aloud/recording.svg'
import ring from '@/static/read-aloud/ring.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { testTheme } from '../testTheme'

type RecordButtonProps = {
  isRecording: boolean
  disabled?: boolean
  isAdultStyle?: boolean
  /** Of the button, and of the picture in it. */
  sides?: [button: number, picture: number]
  style?: StyleProp<ViewStyle>
  onPress(): void
}

const usualSides: [number, number] = [testTheme.recognition_record_button_bg_size, testTheme.recognition_record_button_size]
const toSquare = (side: number) => ({ width: side, height: side })

/** Starts to record, and while it listens stops again. */
export const RecordButton = ({
  isRecording,
  disabled,
  isAdultStyle,
  sides: [side, pictureSide] = usualSides,
  style,
  onPress,
}: RecordButtonProps) => {
  const t = useTexts()
  return (
    <Touchable
      style={[styles.button, toSquare(side), disabled && styles.disabled, style]}
      activeOpacity={testTheme.active_opacity}
      disabled={disabled}
      onPress={onPress}
      accessibilityLabel={t(isRecording ? 'spoken:stop' : 'spoken:record')}
    >
      <Picture source={isRecording ? recording : isAdultStyle ? recordAdult : record} style={toSquare(pictureSide)} />
      {isRecording && (
        <Loop duration={1400} at={[0, 1]} turn={[0, 360]} isSteady style={styles.ring}>
          <Picture source={ring} style={StyleSheet.absoluteFill} />
        </Loop>
      )}
    </Touchable>
  )
}

/** The school listens: its dots go on. */
export const RecognizingText = () => {
  const t = useTexts()
  const [dots, setDots] = useState(3)
  useEffect(() => {
    const timer = setInterval(() => setDots((last) => (last % 3) + 1), 600)
    return () => clearInterval(timer)
  }, [])
  return (
    <View style={styles.recognizing} accessibilityRole="progressbar">
      <Text style={styles.text}>{t('test:recognizingText')}</Text>
      {[1, 2, 3].map((dot) => (
        <Text key={dot} style={[styles.text, dot > dots && styles.hidden]}>
          .
        </Text>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  button: { marginHorizontal: size(37), alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.6 },
  ring: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  recognizing: { flexDirection: 'row' },
  text: { ...GothamFont.normal, color: testTheme.text_color_normal, fontSize: theme.font_size_xl },
  hidden: { opacity: 0 },
})
