/*
 * Asks which kind of painting lessons the child has had and for how long, then passes both on as
 * answer1 and answer2. The first button answers at once, while a row opens a popover and becomes
 * the answer only when a length is picked there. As kind and length live in one state, choosing
 * one row clears the other.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import { size } from '../components/theme'
import { Toast } from '../components/toast'
import { SurveyNextButton, SurveyOptionButton, SurveySelectRow, SurveyStepTitle } from './controls'
import { ART_STUDY_DURATIONS, ART_STUDY_DURATIONS_OPTIONS } from './options'
import { SelectPopover } from './SelectPopover'
import type { StepProps } from './steps'

/**
 * The order of the options matters: the first becomes the plain button, the others become rows
 * with a length.
 */
const [notYet, ...kinds] = ART_STUDY_DURATIONS

/** Where the child has learnt to paint, and for how long. One answer holds both. */
export const ArtLearnInfoSection = ({ nextHandle }: StepProps) => {
  const t = useTexts()
  const [answer, setAnswer] = useState<{ kind: number; length: number }>()
  // The popover opens 20 below the position the row reports. It marks a length only if the answer
  // belongs to this row.
  const chooseLength = (kind: number, y: number) =>
    SelectPopover.show({
      popoverData: ART_STUDY_DURATIONS_OPTIONS,
      selectedValue: answer?.kind === kind ? answer.length : undefined,
      // Closing the popover without a choice leaves the earlier answer in place.
      onPopoverPress: (length) => setAnswer({ kind, length }),
      marginTop: y + size(20),
    })
  const goOn = () => {
    if (!answer) return Toast.show(t('artSurvey:studyChooseTips1'))
    nextHandle({ answer1: answer.kind, answer2: answer.length })
  }
  return (
    <View style={styles.step}>
      <SurveyStepTitle title={t('artSurvey:howLongTitle')} subtitle={t('artSurvey:howLongSubtitle')} />
      <View style={styles.rows}>
        <SurveyOptionButton
          title={t(notYet!.name)}
          selected={answer?.kind === notYet!.id}
          onPress={() => setAnswer({ kind: notYet!.id, length: 1 })}
        />
        {kinds.map(({ id, name }) => {
          // Only the answered row finds a length; the others get false and show an empty value.
          // With an answer of kind 3 and length 2, row 3 shows the name of option 2.
          const length = answer?.kind === id && ART_STUDY_DURATIONS_OPTIONS.find((option) => option.id === answer.length)
          return (
            <SurveySelectRow
              key={id}
              name={t(name)}
              valueName={length ? t(length.name) : ''}
              onPress={(y) => chooseLength(id, y)}
            />
          )
        })}
      </View>
      <SurveyNextButton title={t('test:submit')} style={styles.next} onPress={goOn} />
    </View>
  )
}

const styles = StyleSheet.create({
  step: { flex: 1, alignItems: 'center' },
  rows: { flex: 1, width: size(526), gap: size(20), marginTop: size(16) },
  next: { marginBottom: size(40) },
})
