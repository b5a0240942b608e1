import { useEffect, useRef, useState } from 'react'
import { type TextKey, useTexts } from '@/i18n'
import { Alert, type AlertReturn, AlertType } from '../../components/alert'

type Saving<Reply> = {
  /** What is handed in: the same object is never sent twice. */
  answers: object
  send(): Promise<unknown>
  /** How the test stands after that. */
  refresh(): Promise<Reply>
  onSaved(reply: Reply): void
}

type Options = {
  /** The learner does not want to try again. */
  onGiveUp?(): void
  /** What the button says that tries again. */
  retryTitle?: TextKey
}

/** Hands in answers until the school has them, or the learner gives up. Whatever has reached the school is not sent again. */
export const useSaving = ({ onGiveUp, retryTitle = 'common:confirm' }: Options = {}) => {
  const t = useTexts()
  const [isSaving, setIsSaving] = useState(false)
  const isBusy = useRef(false)
  const sent = useRef<object>(undefined)
  const refused = useRef<object>(undefined)
  const dialog = useRef<AlertReturn>(undefined)
  // The question goes with the test.
  useEffect(() => () => dialog.current?.sibling.destroy(), [])

  const save = async <Reply>(saving: Saving<Reply>) => {
    if (isBusy.current) return
    const { answers, send, refresh, onSaved } = saving
    isBusy.current = true
    setIsSaving(true)
    try {
      if (sent.current !== answers) await send()
      sent.current = answers
      onSaved(await refresh())
    } catch {
      refused.current = answers
      dialog.current = Alert.show({
        type: AlertType.Despair,
        title: t('common:hint'),
        content: t('test:saveFail'),
        buttons: [
          { text: t('common:cancel'), onPress: onGiveUp },
          { text: t(retryTitle), onPress: () => save(saving) },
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
