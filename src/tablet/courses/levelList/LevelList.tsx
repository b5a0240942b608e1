import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { FIREBASE_SCREEN_COURSE_SWITCH } from '@/core/analytics'
import type { Course } from '@/core/models/courseModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import type { FetchState } from '@/core/useFetch'
import { pressOnce } from '@/core/utils/taps'
import { useTexts } from '@/i18n'
import { AlienSwitchSwiper } from '../../components/alienSwitchSwiper'
import { BasePage } from '../../components/page'
import { size } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { LevelCard, type LevelLook } from './LevelCard'
import { LevelGround } from './LevelGround'
import { LevelTiles } from './LevelTiles'

type LevelCarouselProps = {
  levels: Course[]
  /** The card that stands in the middle at first. */
  openingIndex: number
  /** The picture behind a card. */
  getGround(index: number): number | undefined
  isGroundFading?: boolean
  isOwnLevel(course: Course): boolean
  onChoose(course: Course): void
  getLook?(course: Course): LevelLook
  /** Stands in the upper right corner, and belongs to the card in the middle. */
  renderCorner?(course: Course): ReactNode
}

const LevelCarousel = ({
  levels,
  openingIndex,
  getGround,
  isGroundFading = false,
  isOwnLevel,
  onChoose,
  getLook,
  renderCorner,
}: LevelCarouselProps) => {
  const [activeIndex, setActiveIndex] = useState(openingIndex)
  // The land waits until a swipe has come to rest.
  const [restingIndex, setRestingIndex] = useState(openingIndex)
  const userCourses = userCourseListModel.use()
  const active = levels[activeIndex]
  const goTo = (index: number) => {
    setActiveIndex(index)
    setRestingIndex(index)
  }
  return (
    <>
      <LevelGround picture={getGround(restingIndex)} isFading={isGroundFading} />
      <LevelTiles levels={levels} activeIndex={activeIndex} onChangeIndex={goTo} isOwnLevel={isOwnLevel} getLook={getLook} />
      <AlienSwitchSwiper
        pages={levels.map((course) => (
          <View key={course.id} style={styles.slide}>
            <Touchable activeOpacity={1} onPress={() => pressOnce(() => onChoose(course))}>
              <LevelCard course={course} userCourse={userCourses.find(({ id }) => id === course.id)} getLook={getLook} />
            </Touchable>
          </View>
        ))}
        slideWidth={size(448)}
        slideSpace={size(110)}
        index={openingIndex}
        scrollToIndex={activeIndex}
        onIndexChange={setActiveIndex}
        onMomentumScrollEnd={() => setRestingIndex(activeIndex)}
      />
      {active && <View style={styles.corner}>{renderCorner?.(active)}</View>}
    </>
  )
}

type LevelListProps = LevelCarouselProps & { load: FetchState; color: string }

/** The page on which a learner looks through the levels of a subject, and picks the one to study. */
export const LevelList = ({ load, color, ...carousel }: LevelListProps) => {
  const t = useTexts()
  return (
    <BasePage
      backgroundProps={{ color }}
      navBarProps={{ onlyLeftButton: true }}
      load={load}
      showEmpty={load.ready && !carousel.levels.length}
      emptyPageProps={{ emptyTitle: t('reach:comingSoon') }}
      firebaseScreen={FIREBASE_SCREEN_COURSE_SWITCH}
    >
      <LevelCarousel key={carousel.openingIndex} {...carousel} />
    </BasePage>
  )
}

const styles = StyleSheet.create({
  slide: { flex: 1 },
  corner: { position: 'absolute', top: size(24), right: size(32) },
})
