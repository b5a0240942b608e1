/*
 * Shows the math syllabus of one grade and lets the learner switch to another. The grade is local
 * state, first taken from the user's level in the math app; the dropdown writes it, and title,
 * colour and syllabus are worked out from it again at each render. A grade without a syllabus gets
 * an empty page inside the panel, while the dropdown stays in place to leave it again.
 */
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { FIREBASE_SCREEN_COURSE_INTRO } from '@/core/analytics'
import { AppId } from '@/core/constants/subjects'
import { userModel } from '@/core/models/userModel'
import { useTexts } from '@/i18n'
import { DropdownSelect } from '../components/dropdownSelect'
import { BasePage, EmptyPage } from '../components/page'
import { I18nText } from '../components/text'
import { size, theme } from '../components/theme'
import { MathIntroModuleTable } from './MathIntroModuleTable'
import { getSyllabus, MATH_GRADE_LIST, toGrade } from './syllabus'

const MathIntroDescRow = ({ title, content }: { title: string; content: string }) => (
  <View style={styles.description}>
    <I18nText isBold style={[styles.text, styles.label]}>
      {title}
    </I18nText>
    <I18nText isBold style={[styles.text, styles.aims]}>
      {content}
    </I18nText>
  </View>
)

/** What each grade of the math course teaches, from the learner's own on. */
export default function MathCourseIntroPage() {
  const t = useTexts()
  // The initializer runs at the first render only, so a level that arrives later through
  // getUserInfo does not change the grade under a learner who is already reading.
  const [grade, setGrade] = useState(() => toGrade(userModel.get().userApps?.[AppId.Math]?.level))
  // void drops what the call returns, as an effect may return nothing but a cleanup function.
  useEffect(() => void userModel.getUserInfo(), [])
  // Grades count from 1 and the list from 0, so grade 3 reads the entry at 2. The assertion holds
  // while the grade lies between 1 and the length of the list, so the ids that the dropdown
  // reports must be these same numbers.
  const { title, color } = MATH_GRADE_LIST[grade - 1]!
  const syllabus = getSyllabus(grade)
  // The key on the ScrollView makes React build a new one for another grade, which then begins at
  // its top instead of where the last one was scrolled to.
  return (
    <>
      <BasePage
        backgroundProps={{ color }}
        navBarProps={{ title: t(title) + t('mathCourseIntro:title') }}
        showContent
        firebaseScreen={FIREBASE_SCREEN_COURSE_INTRO}
      >
        <View style={styles.panel}>
          {syllabus ? (
            <ScrollView key={grade} contentContainerStyle={styles.content}>
              <MathIntroDescRow title={t('courseIntro:courseDesc')} content={t(syllabus.description)} />
              <MathIntroModuleTable modules={syllabus.modules} />
            </ScrollView>
          ) : (
            <EmptyPage emptyTitle={t('mathCourseIntro:emptyTitle')} />
          )}
        </View>
      </BasePage>
      <DropdownSelect
        list={MATH_GRADE_LIST}
        activeId={grade}
        onChange={(id) => setGrade(Number(id))}
        translate
        autoFont
        showBackdrop
        backdropOpacity={0.5}
      />
    </>
  )
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    width: size(1016),
    marginTop: size(104),
    marginBottom: size(48),
    alignSelf: 'center',
    overflow: 'hidden',
    ...theme.panel,
  },
  content: { padding: size(48), gap: size(36) },
  description: { flexDirection: 'row' },
  text: { fontSize: theme.font_size_xl, lineHeight: size(34) },
  label: { color: theme.text_color_normal },
  aims: { flex: 1, color: theme.text_color_medium },
})
