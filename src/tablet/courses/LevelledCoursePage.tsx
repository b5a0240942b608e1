import { type ReactNode, useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { FIREBASE_SCREEN_MAJOR_COURSE } from '@/core/analytics'
import { COURSE_PAGE_THEME } from '@/core/constants/pageColors'
import { userCourseModel } from '@/core/models/userCourseModel'
import { BasePage } from '../components/page'
import { size, theme } from '../components/theme'
import { levelPlace } from './LevelButton'
import type { useShownCourse } from './useShownCourse'

type LevelledCoursePageProps = {
  shown: ReturnType<typeof useShownCourse>
  title?: string
  color?: string
  /** What a learner without a level sees instead of a course. */
  gate?: ReactNode
  /** Shows the level, and lets the learner change it. */
  levelControl?: ReactNode
  /** The course. */
  children?: ReactNode
}

/** The page of a course that is studied level by level. */
export const LevelledCoursePage = ({
  shown,
  title,
  color = theme.page_color,
  gate,
  levelControl,
  children,
}: LevelledCoursePageProps) => {
  const { course, loading, netError, onRetryFetch } = shown
  const isSkipping = userCourseModel.skipCourse.useLoading()

  // Whoever has just been placed has a course now.
  const isClosed = !!gate
  const wasClosed = useRef(isClosed)
  useEffect(() => {
    if (wasClosed.current && !isClosed) onRetryFetch()
    wasClosed.current = isClosed
  }, [isClosed, onRetryFetch])
  if (gate) return gate

  return (
    <BasePage
      backgroundProps={{ color: (course && COURSE_PAGE_THEME[course.id]) ?? color }}
      navBarProps={{ title, onlyLeftButton: !netError }}
      load={shown}
      showSpin={loading || isSkipping}
      spinType={isSkipping ? 'system' : 'custom'}
      // Whoever has no level yet sees another page.
      firebaseScreen={loading ? undefined : FIREBASE_SCREEN_MAJOR_COURSE}
    >
      <View style={levelPlace}>{levelControl}</View>
      <View style={styles.book}>{children}</View>
    </BasePage>
  )
}

const styles = StyleSheet.create({
  book: { marginTop: size(36), alignItems: 'center' },
})
