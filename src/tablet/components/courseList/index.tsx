import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { LessonGroup } from '@/core/models/courseModel'
import { BasePage } from '../page'
import { Picture, type PictureSource } from '../picture'
import { size, theme } from '../theme'
import type { ListedCourse } from './CourseListItem'
import { CourseSectionList } from './CourseSectionList'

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
  <View style={styles.box}>
    <View style={styles.cover} />
    <View style={styles.binding}>
      <View style={styles.disc} />
    </View>
    <View style={styles.page}>{!!bottomRightImage && <Picture source={bottomRightImage} style={styles.decoration} />}</View>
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
  </View>
)

const translucent = 'rgba(255, 255, 255, 0.28)'
const top = size(60)
const styles = StyleSheet.create({
  box: { width: size(1052), height: size(790), overflow: 'hidden' },
  cover: {
    position: 'absolute',
    top,
    width: '100%',
    height: size(700),
    borderRadius: size(50),
    backgroundColor: translucent,
  },
  binding: {
    position: 'absolute',
    bottom: 0,
    height: size(30),
    alignSelf: 'center',
    justifyContent: 'flex-end',
    overflow: 'hidden',
  },
  disc: {
    width: size(72),
    height: size(72),
    borderRadius: size(36),
    backgroundColor: translucent,
  },
  page: {
    position: 'absolute',
    top,
    left: size(18),
    width: size(1016),
    height: size(682),
    overflow: 'hidden',
    ...theme.panel,
  },
  decoration: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: size(490),
    height: size(308),
  },
  tabs: { height: top },
})
