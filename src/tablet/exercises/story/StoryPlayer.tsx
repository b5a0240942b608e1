import { useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { TEST_AUTO_PLAY_DELAY_FIRST, TEST_AUTO_PLAY_DELAY_SWITCH_COMBO_TABLET, TestComboType } from '@/core/constants/tests'
import { sharedAudioPlayer } from '@/core/sound/sharedAudioPlayer'
import { pressOnce } from '@/core/utils/taps'
import { useTexts } from '@/i18n'
import { SnapScroll, type SnapScrollHandle } from '../../components/snapScroll'
import { FooterButton } from '../question/FooterButton'
import { PageCount } from '../question/PageCount'
import { QuestionSwiper } from '../question/QuestionSwiper'
import type { ComboProps } from '../runner/types'
import { testTheme } from '../testTheme'
import { getCards, getIntro } from './cards'
import { StoryCard } from './StoryCard'
import { useIntro } from './useIntro'

/** So many seconds before a recording ends, its questions may begin. */
const nearEnd = 3

type StoryPlayerProps = Pick<ComboProps, 'combo' | 'isSwitchCombo' | 'isAdultStyle' | 'onStoryProgress'> & { onStart(): void }

/** Tells a story card by card, and goes on by itself until all of it has been told. */
export const StoryPlayer = ({ combo, isSwitchCombo, isAdultStyle, onStoryProgress, onStart }: StoryPlayerProps) => {
  const t = useTexts()
  const cards = getCards(combo)
  const last = cards.length - 1
  const [place, setPlace] = useState({ page: 0, farthest: 0, isTelling: true, hasMoved: false })
  const { page, farthest, isTelling, hasMoved } = place
  const isTold = farthest === last

  const intro = getIntro(cards)
  const introDelay = isSwitchCombo ? TEST_AUTO_PLAY_DELAY_SWITCH_COMBO_TABLET : TEST_AUTO_PLAY_DELAY_FIRST
  const [firstDelay] = useState(introDelay + intro.duration)
  useIntro(intro.play, introDelay)

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new card is progress
  useEffect(() => onStoryProgress((farthest + 1) / cards.length), [farthest])

  const [offset] = useState(() => new Animated.Value(0))
  const pager = useRef<SnapScrollHandle>(null)
  const follow = (scrolled: number) => {
    const next = Math.min(last, Math.round(scrolled / testTheme.content_width))
    if (next === page) return
    sharedAudioPlayer.destroy()
    setPlace({ page: next, farthest: Math.max(farthest, next), isTelling: !isTold, hasMoved: true })
  }
  const goOn = () => pager.current?.goTo(page + 1)

  // Whoever cannot hear the recording is not kept waiting for its end.
  const [isWaiting, setIsWaiting] = useState(combo.type === TestComboType.AudioCombo && !!cards[0]?.soundUri)
  const endTelling = (isFinished: boolean) => {
    setIsWaiting(false)
    if (isFinished && !isTold) goOn()
  }

  return (
    <>
      <QuestionSwiper disabled style={styles.card}>
        <SnapScroll ref={pager} horizontal step={testTheme.content_width} count={cards.length} offset={offset} onMove={follow}>
          {cards.map((card, index) => (
            <StoryCard
              key={index}
              card={card}
              autoPlay={index === page && isTelling}
              autoPlayDelay={hasMoved ? 0 : firstDelay}
              onPlayEnd={endTelling}
              onPlaying={isWaiting ? (duration, position) => setIsWaiting(duration - position > nearEnd) : undefined}
            />
          ))}
        </SnapScroll>
        {!!combo.storyCards?.length && <PageCount page={page + 1} count={cards.length} />}
      </QuestionSwiper>
      <FooterButton
        title={t(isTold ? 'test:startAnswer' : 'test:nextPage')}
        disabled={isWaiting}
        isAdultStyle={isAdultStyle}
        onPress={() => pressOnce(isTold ? onStart : goOn)}
      />
    </>
  )
}

const styles = StyleSheet.create({ card: { paddingHorizontal: 0 } })
