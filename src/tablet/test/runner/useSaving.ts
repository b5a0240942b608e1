import { useRef, useState } from 'react'
import type { TestType } from '@/core/constants/tests'
import type { TestCombo } from '@/core/models/testModel'
import { testSummaryModel } from '@/core/models/testSummaryModel'
import type { TestSummary } from '@/core/models/userLessonModel'
import { useTexts } from '@/i18n'
import { Alert, type AlertReturn, AlertType } from '../../components/alert'
import { type Answers, createSubmission } from '../submission'
import { type TestPlace, testKinds } from '../testKinds'

type Saving = {
  combo: TestCombo
  answers: Answers
  seconds: number
  fluency?: number
  /** The school has the answers, and has told how the test stands now. */
  onSaved(summary?: TestSummary): void
}

/** Hands in answers until the school has them, or the learner gives up. Whatever has reached the school is not sent again. */
export const useSaving = (testType: TestType, place: TestPlace, amountOfCombos: number) => {
  const t = useTexts()
  const [isSaving, setIsSaving] = useState(false)
  const isBusy = useRef(false)
  const sent = useRef<Answers>(undefined)
  const refused = useRef<Answers>(undefined)
  const dialog = useRef<AlertReturn>(undefined)

  const save = async (saving: Saving) => {
    if (isBusy.current) return
    const { combo, answers, seconds, fluency, onSaved } = saving
    const kind = testKinds[testType]
    isBusy.current = true
    setIsSaving(true)
    try {
      if (sent.current !== answers) await kind.save(place, createSubmission(combo, answers, seconds, fluency), amountOfCombos)
      sent.current = answers
      const summary = await kind.getSummary(place)
      testSummaryModel.setSummary(summary)
      onSaved(summary)
    } catch {
      refused.current = answers
      dialog.current = Alert.show({
        type: AlertType.Despair,
        title: t('common:hint'),
        content: t('test:saveFail'),
        buttons: [{ text: t('common:cancel') }, { text: t('common:confirm'), onPress: () => save(saving) }],
      })
    } finally {
      isBusy.current = false
      setIsSaving(false)
    }
  }

  return {
    isSaving,
    save,
    isSent: (answers: Answers) => sent.current === answers,
    /** These answers could not be saved a moment ago. */
    isRefused: (answers: Answers) => refused.current === answers,
    isAsking: () => !!dialog.current && !dialog.current.isDestroy,
    closeDialog: () => dialog.current?.sibling.destroy(),
  }
}
