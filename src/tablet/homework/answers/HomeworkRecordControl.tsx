import { StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { RecordButton } from '../../test/speech/RecordButtons'
import { useRecorder } from './useRecorder'

export const HomeworkRecordControl = ({ onRecorded }: { onRecorded(path: string): void }) => {
  const t = useTexts()
  const { state, toggle } = useRecorder(onRecorded)
  const isRecording = state === 'recording'
  return (
    <View style={styles.recorder}>
      <RecordButton
        isRecording={isRecording}
        disabled={state === 'finishing'}
        sides={[size(82), size(64)]}
        style={styles.button}
        onPress={toggle}
      />
      <Text style={styles.hint}>{t(isRecording ? 'homework:stopRecording' : 'homework:startRecording')}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  recorder: { alignItems: 'center', gap: size(8) },
  button: { marginHorizontal: 0 },
  hint: { color: theme.text_color_weak, fontSize: size(14) },
})
