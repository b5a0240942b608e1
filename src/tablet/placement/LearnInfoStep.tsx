/*
 * Asks how long the learner has studied and, unless the answer is 0, which contents were covered.
 * The time is a single choice and the contents are a multiple one; both stay in local state until
 * the next button checks them and calls nextHandle. A missing answer shows a toast and keeps the
 * step open.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Toast } from '../components/toast'
import { SurveyNextButton, SurveyOptionButton, SurveyStepTitle } from './controls'
import { STUDY_CONTENTS, STUDY_DURATIONS } from './options'
import type { StepProps } from './steps'

/** How long the child has learnt the language, and what. */
export const SurveyLearnInfoSection = ({ nextHandle, isAdultStyle }: StepProps) => {
  const t = useTexts()
  // undefined means unanswered, while 0 is a valid answer, so a plain truth test cannot tell
  // whether a time was chosen.
  const [time, setTime] = useState<number>()
  const [contents, setContents] = useState<number[]>([])
  // Ids are kept in the order of tapping: tapping 2, 5 and then 2 again leaves [5].
  const toggle = (id: number) => setContents((last) => (last.includes(id) ? last.filter((other) => other !== id) : [...last, id]))
  const goOn = () => {
    if (time === undefined) return Toast.show(t('survey:learningTimeToast'))
    if (time && !contents.length) return Toast.show(t('survey:learningContentToast'))
    // Contents chosen earlier survive in the state when the time is changed to 0, so they have to
    // be dropped here. A time of 3 with [2, 5] sends 3 and '2,5'; a time of 0 sends 0 and an empty
    // text.
    nextHandle({ answer2: time, answer3: time ? contents.join(',') : '' })
  }

  // The contents are tested with a double negation because a bare 0 would be rendered as text,
  // which React Native does not allow outside a Text element.
  return (
    <View style={styles.step}>
      <SurveyStepTitle
        title={t('survey:learningTimeTitle')}
        subtitle={t('survey:learningTimeSubtitle')}
        isAdultStyle={isAdultStyle}
      />
      <View style={[styles.choices, isAdultStyle && styles.choicesAdult]}>
        <Text bold style={styles.label}>
          {t('survey:learningTimeLabel')}
        </Text>
        <View style={styles.options} accessibilityRole="radiogroup">
          {STUDY_DURATIONS.map(({ id, name }) => (
            <SurveyOptionButton
              key={id}
              title={t(name)}
              selected={time === id}
              isAdultStyle={isAdultStyle}
              onPress={() => setTime(id)}
            />
          ))}
        </View>
        {!!time && (
          <>
            <Text bold style={styles.label}>
              {t('survey:learningContentLabel')}
            </Text>
            <View style={styles.options}>
              {STUDY_CONTENTS.map(({ id, name }) => (
                <SurveyOptionButton
                  key={id}
                  title={t(name)}
                  role="checkbox"
                  selected={contents.includes(id)}
                  isAdultStyle={isAdultStyle}
                  onPress={() => toggle(id)}
                />
              ))}
            </View>
          </>
        )}
      </View>
      <SurveyNextButton isAdultStyle={isAdultStyle} style={styles.next} onPress={goOn} />
    </View>
  )
}

const styles = StyleSheet.create({
  step: { flex: 1, alignItems: 'center' },
  choices: { flex: 1, width: size(708) },
  choicesAdult: { width: size(602) },
  label: { marginTop: size(20), marginBottom: size(14), color: theme.text_color_medium, fontSize: theme.font_size_xl },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: size(16) },
  next: { marginBottom: size(40) },
})
