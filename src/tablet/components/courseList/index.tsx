import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { LessonGroup } from '@/core/models/courseModel'
import { BasePage } from '../page'
import type { PictureSource } from '../picture'
import { bookTop, CourseBook } from './CourseBook'
import type { ListedCourse } from './CourseListItem'
import { CourseSectionList } from './CourseSectionList'

export { bookTop, CourseBook } from './CourseBook'
export { CourseListItem } from './CourseListItem'

type CourseListProps = {
  currentCourse: ListedCourse
  /** The course's units. */
  sectionData: LessonGroup[]
  /** The unit that shows, from 0. */
  activeIndex: number
  /** Stands above the page. */
  tabMenu?: ReactNode
  /** Stands below it. */
  upgradeBtn?: ReactNode
  /** Takes the place of the land at the foot of a short unit; `null` leaves the page white. */
  bottomRightImage?: PictureSource | null
  renderOther?: ComponentProps<typeof CourseSectionList>['renderOther']
  loading?: boolean
  error?: boolean
  ready?: boolean
  onRetryFetchData?(): void
}

/** A course's lessons, unit by unit, on the page of an open book. */
export const CourseList = ({
  currentCourse,
  sectionData,
  activeIndex,
  tabMenu,
  upgradeBtn,
  bottomRightImage,
  renderOther,
  loading,
  error,
  ready,
  onRetryFetchData,
}: CourseListProps) => (
  <CourseBook decoration={bottomRightImage}>
    <BasePage isChildComponent onlyChild showContent showSpin={loading} showNetError={error} onRetryFetchData={onRetryFetchData}>
      {ready && (
        <>
          <View style={styles.tabs}>{tabMenu}</View>
          <CourseSectionList
            course={currentCourse}
            sectionData={sectionData}
            activeIndex={activeIndex}
            hasFoot={bottomRightImage === undefined}
            renderOther={renderOther}
          />
          {upgradeBtn}
        </>
      )}
    </BasePage>
  </CourseBook>
)

const styles = StyleSheet.create({ tabs: { height: bookTop } })
