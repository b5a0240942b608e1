import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { TestComboType } from '@/core/constants/tests'
import { eventEmitter } from '@/core/events'
import { Pet } from '../question/Pet'
import type { ComboProps } from '../runner/types'
import { StoryQuestionPage } from './questions/StoryQuestionPage'
import { StoryResultPage } from './questions/StoryResultPage'
import { StoryPlayer } from './StoryPlayer'

/** First the story, then its questions, then how they were answered. */
export const StoryBookCombo = (props: ComboProps) => {
  const { combo, mode, isComplete, isAdultStyle } = props
  const hasPlayer = combo.type !== TestComboType.TextCombo
  const [isTold, setIsTold] = useState(!hasPlayer)
  const start = () => {
    // The hint would lie on what belongs to the questions.
    eventEmitter.emit('EVENT_TEST_HIDE_AUTO_GUIDE')
    setIsTold(true)
  }
  if (isComplete || mode === 'review') return <StoryResultPage {...props} />
  return (
    <>
      {isTold ? <StoryQuestionPage {...props} slidesIn={hasPlayer} /> : <StoryPlayer {...props} onStart={start} />}
      {!isAdultStyle && <Pet style={styles.pet} />}
    </>
  )
}

// Small enough to leave three lines of the story free.
const styles = StyleSheet.create({ pet: { transform: [{ scale: 0.84 }], transformOrigin: 'bottom left' } })
