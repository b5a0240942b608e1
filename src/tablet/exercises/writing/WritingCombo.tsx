/*
 * Chooses between two views of one writing task: the teacher's comment, which has no button below
 * it, or the sheet with its footer button. The text lives in `answers` under the combo's own id
 * and changes go up through `onAnswer`, so nothing is kept here.
 */
import { useTexts } from '@/i18n'
import { FooterButton } from '../question/FooterButton'
import { Pet } from '../question/Pet'
import type { ComboProps } from '../runner/types'
import { CommentContent } from './CommentContent'
import { WritingContent } from './WritingContent'

/** A text that the learner writes and a teacher reads. */
export const WritingCombo = ({ combo, record, answers, mode, isComplete, wayOn, isAdultStyle, ...run }: ComboProps) => {
  const t = useTexts()
  // Before the first letter there is no answer; the empty string keeps the input controlled and
  // submitting disabled.
  const text = String(answers[combo.id]?.result ?? '')
  // A record alone is not enough: without words, picture or voice the sheet stays.
  if (record && (record.reviewText || record.reviewImage || record.reviewVoice)) {
    return <CommentContent combo={combo} text={text} review={record} />
  }
  // `wayOn` replaces both the title and the action of the button, and keeps it enabled even
  // without a text.
  return (
    <>
      <WritingContent
        combo={combo}
        text={text}
        isReadOnly={isComplete || mode === 'review'}
        isWaiting={!!text && (isComplete || mode === 'review')}
        onChange={(result) => run.onAnswer(combo.id, result ? { result } : undefined)}
      />
      <FooterButton
        title={wayOn?.title ?? t('test:submit')}
        disabled={!wayOn && !text}
        isAdultStyle={isAdultStyle}
        onPress={wayOn?.go ?? (() => run.onSubmit())}
      />
      {!isAdultStyle && <Pet />}
    </>
  )
}
