/*
 * Shows `CourseList` with real course data, outside the app's own navigation. Each exhibit mounts
 * a `Book`, which signs in, loads the course together with the learner's records, and then reads
 * the course from `courseModel` rather than from the result of the load. `Book` also holds the
 * selected unit and draws the numbered buttons that change it. A substitute navigation object
 * answers presses with a toast.
 */
import { NavigationContext } from '@react-navigation/native'
import { once } from 'es-toolkit'
import { type ContextType, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { passportModel } from '@/core/account/passportModel'
import { CourseId } from '@/core/constants/courses'
import { AppId } from '@/core/constants/subjects'
import { appIdModel } from '@/core/models/appIdModel'
import { courseModel } from '@/core/models/courseModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { userModel } from '@/core/models/userModel'
import { useFetch } from '@/core/useFetch'
import { setCountryByStorage } from '@/i18n'
import type { Exhibit } from '@/workbench/exhibits'
import { Button } from '../button'
import { size, theme } from '../theme'
import { Toast } from '../toast'
import { CourseList } from '.'

/** The first child of the stand-in school's first family. */
const signIn = once(async () => {
  // Country and app are set before the login is sent, and the user's data is asked for once the
  // login has been awaited. Keep this order when adding a step.
  setCountryByStorage('CN')
  appIdModel.setAppInfo({ appId: AppId.English })
  await passportModel.login({ mobile: '8613800000001', countryId: 0, password: 'panda123' })
  await userModel.getUserInfo()
})
const load = async (courseId: CourseId) => {
  // `once` hands back the promise of its first call, so exhibits opened later wait for the same
  // sign-in instead of starting another.
  await signIn()
  // Neither request needs the other, so they run side by side. The load counts as done when both
  // have arrived, and fails if one of them does.
  await Promise.all([courseModel.getCourse(courseId), userCourseModel.course(courseId)])
}

/** Says which page a press would open. */
const navigation = {
  // Two methods are all this object has, hence the cast through `unknown`. A component that calls
  // another navigation method in an exhibit needs it added here.
  isFocused: () => true,
  navigate: (page: string, params: object) => Toast.show(`${page} ${JSON.stringify(params)}`),
} as unknown as ContextType<typeof NavigationContext>

const Book = ({ courseId }: { courseId: CourseId }) => {
  const { loading, ready, netError, onRetryFetch } = useFetch(() => load(courseId))
  // Undefined until the model holds the course. Meanwhile the list gets a minimal course with this
  // id and no units, so there are no buttons either.
  const course = courseModel.use((courses) => courses[courseId])
  // Counted from 0 and passed on as `activeIndex`, while the buttons show it plus one.
  const [unit, setUnit] = useState(0)
  const units = course?.chapters ?? []
  return (
    <NavigationContext.Provider value={navigation}>
      <View style={styles.table}>
        <CourseList
          currentCourse={course ?? { id: courseId, seriesId: 1, level: 1 }}
          sectionData={units}
          activeIndex={unit}
          loading={loading}
          ready={ready}
          error={netError}
          onRetryFetchData={onRetryFetch}
          tabMenu={
            <View style={styles.tabs}>
              {units.map(({ id }, index) => (
                <Button
                  key={id}
                  title={`${index + 1}`}
                  titleStyle={index === unit && styles.activeTitle}
                  style={[styles.tab, index === unit && styles.active]}
                  onPress={() => setUnit(index)}
                />
              ))}
            </View>
          }
        />
      </View>
    </NavigationContext.Provider>
  )
}

/**
 * The courses differ in what `CourseList` has to cope with: the second one is there for the layout
 * with a cover beside the lessons.
 */
export const exhibits: Exhibit[] = [
  { name: 'CourseList', show: () => <Book courseId={CourseId.BaseLevel4} /> },
  { name: 'CourseList, with covers', show: () => <Book courseId={CourseId.PhonicsLevel2} /> },
  { name: 'CourseList, math', show: () => <Book courseId={CourseId.MathK12Level3} /> },
  { name: 'CourseList, unknown', show: () => <Book courseId={CourseId.Enlighten} /> },
]

/**
 * The tabs take the full height of the strip that `CourseList` keeps above the page, so `height:
 * '100%'` relies on that strip having a fixed height.
 */
const styles = StyleSheet.create({
  table: { paddingHorizontal: size(6), backgroundColor: '#57D5C9', borderRadius: theme.radius_md },
  tabs: { flexDirection: 'row', height: '100%', alignSelf: 'center', paddingTop: size(10) },
  tab: { width: size(80), backgroundColor: 'rgba(0, 0, 0, 0.15)' },
  active: { backgroundColor: theme.fill_base },
  activeTitle: { color: theme.text_color_medium },
})
