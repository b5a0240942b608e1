import { StyleSheet, View } from 'react-native'
import { pressOnce } from '@/core/utils/taps'
import { useTexts } from '@/i18n'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { RecordButton } from '../../exercises/speech/RecordButtons'
import { useRecorder } from './useRecorder'

type HomeworkRecordControlProps = { onUse(): void; onRecorded(path: string): void }

export const HomeworkRecordControl = ({ onUse, onRecorded }: HomeworkRecordControlProps) => {
  const t = useTexts()
  const { state, toggle } = useRecorder(onRecorded)
  const isRecording = state === 'recording'
  return (
    <View style={[styles.recorder, state === 'idle' && styles.idle]}>
      <RecordButton
        isRecording={isRecording}
        disabled={state === 'finishing'}
        sides={[size(82), size(64)]}
        style={styles.button}
        onPress={() => {
          onUse()
          pressOnce(toggle)
        }}
      />
      <Text style={styles.hint}>{t(isRecording ? 'homework:stopRecording' : 'homework:startRecording')}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  // While it listens it covers the box, so that a finger that misses the button opens nothing.
  recorder: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', gap: size(8) },
  idle: { pointerEvents: 'box-none' },
  button: { marginHorizontal: 0 },
  hint: { color: theme.text_color_weak, fontSize: theme.font_size_sm },
})
