import { ScrollView, StyleSheet } from 'react-native'
import { useTexts } from '@/i18n'
import { size } from '../../../components/theme'
import { FooterButton } from '../../question/FooterButton'
import { QuestionSwiper } from '../../question/QuestionSwiper'
import type { ComboProps } from '../../runner/types'
import { testTheme } from '../../testTheme'
import { StoryMaterial } from './StoryMaterial'
import { StoryQuestion } from './StoryQuestion'

const ignore = () => {}

type StoryResultPageProps = Pick<ComboProps, 'combo' | 'answers' | 'mode' | 'wayOn' | 'isAdultStyle'>

/** All questions of a story with their answers. A review has the story, too. */
export const StoryResultPage = ({ combo, answers, mode, wayOn, isAdultStyle }: StoryResultPageProps) => {
  const t = useTexts()
  return (
    <>
      <QuestionSwiper disabled from={mode === 'review' ? undefined : 'right'}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
          <StoryMaterial combo={combo} isShort={mode !== 'review'} />
          {combo.tests.map((question) => (
            <StoryQuestion
              key={question.id}
              isResult
              isComplete
              question={question}
              answer={answers[question.id]}
              mode={mode}
              onAnswer={ignore}
              style={styles.question}
            />
          ))}
        </ScrollView>
      </QuestionSwiper>
      <FooterButton title={wayOn?.title ?? t('test:close')} isAdultStyle={isAdultStyle} onPress={() => wayOn?.go()} />
    </>
  )
}

const styles = StyleSheet.create({
  list: { paddingBottom: size(100) },
  question: { marginTop: size(16), marginBottom: testTheme.result_options_section_margin_bottom },
})
