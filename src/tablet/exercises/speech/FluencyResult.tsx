import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getRecordingPath } from '@/core/files'
import type { TestQuestion } from '@/core/models/testModel'
import { size } from '../../components/theme'
import { PageCount } from '../question/PageCount'
import { QuestionSwiper } from '../question/QuestionSwiper'
import { QuestionPicture } from '../question/statements'
import { testTheme } from '../testTheme'
import { useTimer } from '../useTimer'
import { RecognitionSentence } from './RecognitionSentence'
import { RecordPlayButton } from './RecordPlayButton'
import { getSpoken } from './spoken'

/** The learner hears the whole reading again, sentence by sentence. */
export const FluencyResult = ({ tests }: { tests: TestQuestion[] }) => {
  const [index, setIndex] = useState(0)
  const turning = useTimer()
  const question = tests[index]
  if (!question) return null
  const { recordName, sentence, logoUri } = getSpoken(question)
  const goOn = () => {
    if (index < tests.length - 1) turning.start(() => setIndex(index + 1), 1000)
  }
  return (
    <QuestionSwiper key={recordName} from={index ? 'right' : undefined} disabled>
      <View style={styles.page}>
        {!!logoUri && <QuestionPicture image={logoUri} big />}
        <View style={[styles.reading, !!logoUri && styles.besidePicture]}>
          <RecognitionSentence sentence={sentence} style={styles.sentence} />
          <RecordPlayButton path={getRecordingPath(recordName)} autoPlay onPlayEnd={goOn} />
        </View>
      </View>
      <PageCount page={index + 1} count={tests.length} />
    </QuestionSwiper>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  reading: { flex: 1, alignItems: 'center', gap: size(60), paddingHorizontal: size(80) },
  besidePicture: { paddingHorizontal: size(28) },
  sentence: { color: testTheme.text_color_strong, textAlign: 'center' },
})
