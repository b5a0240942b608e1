import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CourseChapter } from '@/core/models/courseModel'
import { BasePage } from '../page'
import { Picture, type PictureSource } from '../picture'
import { screenScale, theme } from '../theme'
import type { ListedCourse } from './CourseListItem'
import { CourseSectionList } from './CourseSectionList'

export { CourseListItem } from './CourseListItem'

type CourseListProps = {
  currentCourse: ListedCourse
  /** The course's units. */
  sectionData: CourseChapter[]
  /** The unit that shows, from 0. */
  activeIndex: number
  /** Stands above the page. */
  tabMenu?: ReactNode
  /** Stands below it. */
  upgradeBtn?: ReactNode
  bottomRightImage?: PictureSource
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
          <CourseSectionList course={currentCourse} sectionData={sectionData} activeIndex={activeIndex} />
          {upgradeBtn}
        </>
      )}
    </BasePage>
  </View>
)

const translucent = 'rgba(255, 255, 255, 0.28)'
const top = 60 * screenScale
const styles = StyleSheet.create({
  box: { width: 1052 * screenScale, height: 790 * screenScale, overflow: 'hidden' },
  cover: {
    position: 'absolute',
    top,
    width: '100%',
    height: 700 * screenScale,
    borderRadius: 50 * screenScale,
    backgroundColor: translucent,
  },
  binding: {
    position: 'absolute',
    bottom: 0,
    height: 30 * screenScale,
    alignSelf: 'center',
    justifyContent: 'flex-end',
    overflow: 'hidden',
  },
  disc: {
    width: 72 * screenScale,
    height: 72 * screenScale,
    borderRadius: 36 * screenScale,
    backgroundColor: translucent,
  },
  page: {
    position: 'absolute',
    top,
    left: 18 * screenScale,
    width: 1016 * screenScale,
    height: 682 * screenScale,
    overflow: 'hidden',
    borderRadius: 36 * screenScale,
    backgroundColor: theme.fill_base,
  },
  decoration: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 490 * screenScale,
    height: 308 * screenScale,
  },
  tabs: { height: top },
})
