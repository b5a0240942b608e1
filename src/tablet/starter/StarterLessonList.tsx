/*
 * Lays the lesson cards of a unit in a horizontal strip that snaps from card to card, and scrolls
 * to the current one. It also requests the details of each lesson, which the cards then read from
 * the model themselves. The card width, the gap and the side padding have to agree, or the
 * snapping misses the middle.
 */
import { Fragment, useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import type { LessonSummary } from '@/core/models/courseModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import separator from '@/static/starter-course/separator.svg'
import { Picture } from '../components/picture'
import { SnapScroll, type SnapScrollHandle } from '../components/snapScroll'
import { screenWidth, size } from '../components/theme'
import { cardWidth, StarterLessonCard } from './StarterLessonCard'

/**
 * Used for the space between cards and for the scroll step, which is 826 + 48 = 874.
 */
const gap = size(48)

type StarterLessonListProps = {
  courseId: number
  unit: number
  lessons: LessonSummary[]
  /** The lesson with which the learner goes on in this unit. */
  currentId?: number
  /** The one in the whole level. */
  activeId?: number
}

/** The lessons of a unit side by side, with the current one in the middle. */
export const StarterLessonList = ({ courseId, unit, lessons, currentId, activeId }: StarterLessonListProps) => {
  const strip = useRef<SnapScrollHandle>(null)
  // The initializer makes the animated value once, and later renders keep the same one.
  const [offset] = useState(() => new Animated.Value(0))

  // The parent filters a new array on each render. Joined into a string, equal ids compare as
  // equal, so the effect does not request the lessons again.
  const ids = lessons.map(({ id }) => id).join()
  useEffect(() => {
    // Splitting the string of an empty list gives one empty item, which the filter removes before
    // Number would turn it into 0.
    for (const id of ids.split(',').filter(Boolean)) userLessonModel.getLesson(courseId, Number(id))
  }, [courseId, ids])

  const current = lessons.findIndex(({ id }) => id === currentId)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another unit begins at its own place
  useEffect(() => {
    // findIndex gives -1 when the unit has no current lesson, and the strip then stays where it
    // is.
    if (current < 0) return
    // The cleanup cancels a waiting scroll, so a quick change of unit does not move the strip to
    // the earlier unit's index.
    const timer = setTimeout(() => strip.current?.goTo(current), 200)
    return () => clearTimeout(timer)
  }, [current, unit])

  return (
    <SnapScroll
      ref={strip}
      horizontal
      step={cardWidth + gap}
      count={lessons.length}
      offset={offset}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {lessons.map((lesson, index) => (
        <Fragment key={lesson.id}>
          {index > 0 && (
            <View style={styles.gap}>
              <Picture source={separator} style={styles.separator} />
            </View>
          )}
          <StarterLessonCard lesson={lesson} courseId={courseId} unit={unit} isActive={lesson.id === activeId} />
        </Fragment>
      ))}
    </SnapScroll>
  )
}

/**
 * The side padding is half of what the screen leaves beside a card, so the first and last cards
 * can also stand in the middle.
 */
const styles = StyleSheet.create({
  strip: { position: 'absolute', top: size(196), left: 0, right: 0, height: size(520) },
  content: { alignItems: 'center', paddingHorizontal: (screenWidth - cardWidth) / 2 },
  gap: { width: gap, alignItems: 'center' },
  separator: { width: size(34), height: size(8) },
})
