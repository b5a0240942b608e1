import { useEffect, useRef, useState } from 'react'
import { type TextKey, useTexts } from '@/i18n'
import { useIsHere } from '@/platform/useIsHere'
import { Alert, type AlertReturn, AlertType } from '../../components/alert'

type Saving<Reply> = {
  /** What is handed in: the same object is never sent twice. */
  answers: object
  send(): Promise<unknown>
  /** How the test stands after that. */
  refresh(): Promise<Reply>
  onSaved(reply: Reply): void
  /** The learner does not want to try again. */
  onGiveUp?(): void
}

type Question = { title?: TextKey; content: TextKey; giveUp: TextKey; again: TextKey }
const usual: Question = { title: 'common:hint', content: 'test:saveFail', giveUp: 'common:cancel', again: 'common:confirm' }

/**
 * Hands in answers until the school has them, or the learner, who is asked in these words, gives up. Whatever has reached the
 * school is not sent again.
 */
export const useSaving = (words: Partial<Question> = {}) => {
  const { title, content, giveUp, again } = { ...usual, ...words }
  const t = useTexts()
  const [isSaving, setIsSaving] = useState(false)
  const isBusy = useRef(false)
  const sent = useRef<object>(undefined)
  const refused = useRef<object>(undefined)
  const dialog = useRef<AlertReturn>(undefined)
  const isHere = useIsHere()
  // The question goes with the test.
  useEffect(() => () => dialog.current?.sibling.destroy(), [])

  const save = async <Reply>(saving: Saving<Reply>) => {
    if (isBusy.current) return
    const { answers, send, refresh, onSaved, onGiveUp } = saving
    isBusy.current = true
    setIsSaving(true)
    try {
      if (sent.current !== answers) await send()
      sent.current = answers
      onSaved(await refresh())
    } catch {
      refused.current = answers
      if (!isHere.current) return
      dialog.current = Alert.show({
        type: AlertType.Despair,
        title: title && t(title),
        content: t(content),
        buttons: [
          { text: t(giveUp), onPress: onGiveUp },
          { text: t(again), onPress: () => save(saving) },
        ],
      })
    } finally {
      isBusy.current = false
      setIsSaving(false)
    }
  }

  return {
    isSaving,
    save,
    isSent: (answers: object) => sent.current === answers,
    /** These answers could not be saved a moment ago. */
    isRefused: (answers: object) => refused.current === answers,
    isAsking: () => !!dialog.current && !dialog.current.isDestroy,
  }
}
