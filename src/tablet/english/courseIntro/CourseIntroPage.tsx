import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { FIREBASE_SCREEN_COURSE_INTRO } from '@/core/analytics'
import { BASE_COURSE_INTRO } from '@/core/constants/courseInfo'
import { COURSE_PAGE_THEME } from '@/core/constants/pageColors'
import { useAsyncLoad } from '@/core/useFetch'
import { getShortLevelName } from '@/core/utils'
import { useTexts } from '@/i18n'
import { DropdownSelect } from '../../components/dropdownSelect'
import { BasePage } from '../../components/page'
import { size, theme } from '../../components/theme'
import type { RouteParams } from '../../routes'
import { CourseIntroUnits } from './CourseIntroUnits'
import { courseIntroModel } from './courseIntroModel'

type CourseIntroPageProps = RouteParams['CourseIntroPage']

/** What each level of the major course teaches, lesson by lesson. */
export default function CourseIntroPage({ courseId: firstId, level: firstLevel, hideStarter }: CourseIntroPageProps) {
  const t = useTexts()
  const [courseId, setCourseId] = useState(firstId)
  const load = useAsyncLoad([courseId], () => courseIntroModel.getCourse(courseId))
  const units = courseIntroModel.use((courses) => courses[courseId])?.chapters.filter(({ lessons }) => lessons.length) ?? []
  const level = BASE_COURSE_INTRO.find(({ id }) => id === courseId)?.level ?? firstLevel
  return (
    <>
      <BasePage
        backgroundProps={{ color: COURSE_PAGE_THEME[courseId] }}
        navBarProps={{ title: `${getShortLevelName(level)} ${t('courseIntro:pageTitle')}`, fixed: false }}
        showContent
        load={load}
        firebaseScreen={FIREBASE_SCREEN_COURSE_INTRO}
      >
        <ScrollView showsVerticalScrollIndicator={false} style={styles.panel} contentContainerStyle={styles.content}>
          <CourseIntroUnits key={courseId} units={units} />
        </ScrollView>
      </BasePage>
      <DropdownSelect
        list={hideStarter ? BASE_COURSE_INTRO.slice(1) : BASE_COURSE_INTRO}
        activeId={courseId}
        onChange={(id) => setCourseId(Number(id))}
        optionTextStyle={styles.option}
        dropdownOptionHeight={size(44)}
        showBackdrop
      />
    </>
  )
}

const styles = StyleSheet.create({
  panel: {
    width: size(1016),
    alignSelf: 'center',
    borderTopLeftRadius: size(36),
    borderTopRightRadius: size(36),
    backgroundColor: theme.fill_base,
  },
  content: { alignItems: 'center', paddingBottom: size(48) },
  option: { fontSize: theme.font_size_xl },
})
