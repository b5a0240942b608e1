import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { BASE_COURSE_INFO } from '@/core/constants/courseInfo'
import { useTexts } from '@/i18n'
import { FadingEdges } from '@/platform/fadingEdges'
import check from '@/static/placement/check.svg'
import tip from '@/static/placement/tip.svg'
import work1 from '@/static/placement/work_1.svg'
import work2 from '@/static/placement/work_2.svg'
import work3 from '@/static/placement/work_3.svg'
import work4 from '@/static/placement/work_4.svg'
import work5 from '@/static/placement/work_5.svg'
import worksTitle from '@/static/placement/works_title.svg'
import { Picture } from '../components/picture'
import { I18nText, Text } from '../components/text'
import { size, theme } from '../components/theme'
import { SurveyNextButton } from './controls'

// What a placement tells a family, piece by piece.

type CourseTitleProps = {
  courseName?: string
  appName: string
  starterCourseName?: string
  advanceCourseName?: string
  isAdultStyle?: boolean
}
export const RecommendCourseTitle = ({ appName, isAdultStyle = false, ...names }: CourseTitleProps) => {
  const t = useTexts()
  const courses = [names.starterCourseName, names.courseName, isAdultStyle && names.advanceCourseName].filter((name) => !!name)
  return (
    <View style={styles.heading}>
      <Text style={styles.weak}>{t('survey:recommendTitle', { appName })}</Text>
      {courses.map((name) => (
        <I18nText key={String(name)} isBold style={styles.course}>
          {name}
        </I18nText>
      ))}
    </View>
  )
}

export const CourseIntroSection = ({ courseId = 0, appName = '' }: { courseId?: number; appName?: string }) => {
  const t = useTexts()
  return (
    <View style={styles.intro}>
      <Text bold style={styles.introTitle}>
        {t('survey:levelDesc', { subject: appName })}
      </Text>
      {BASE_COURSE_INFO[courseId]?.map((key) => (
        <View key={key} style={styles.line}>
          <Picture source={check} style={styles.icon} />
          <Text style={styles.lineText}>{t(key)}</Text>
        </View>
      ))}
    </View>
  )
}

const works = [work1, work2, work3, work4, work5]
/** A picture as a child of that level paints it. */
export const ArtCourseWork = ({ level = 1 }: { level?: number }) => {
  const t = useTexts()
  const work = works[level - 1]
  return (
    <View style={styles.works}>
      <View style={styles.worksTitle}>
        <Picture source={worksTitle} style={StyleSheet.absoluteFill} />
        <Text bold style={styles.worksText}>
          {t('artSurvey:worksTitle')}
        </Text>
      </View>
      {work && <Picture source={work} style={styles.work} />}
    </View>
  )
}

export const ResultTips = ({ minAge, maxAge }: { minAge?: number; maxAge?: number }) => {
  const t = useTexts()
  if (minAge === undefined || maxAge === undefined) return null
  return (
    <View style={styles.tips}>
      <Picture source={tip} style={styles.icon} />
      <Text style={styles.tipsText}>{t('survey:ageNoMatchTips', { minAge, maxAge })}</Text>
    </View>
  )
}

type PlacementResultProps = { buttonTitle: string; onPress?(): void; isAdultStyle?: boolean; children: ReactNode }
/** All that was found out, above a button that stays in view however much there is to read. */
export const PlacementResult = ({ buttonTitle, onPress, isAdultStyle = false, children }: PlacementResultProps) => (
  <>
    <FadingEdges end={size(24)}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.result, isAdultStyle && styles.resultAdult]}
      >
        {children}
      </ScrollView>
    </FadingEdges>
    {onPress && <SurveyNextButton title={buttonTitle} isAdultStyle={isAdultStyle} style={styles.button} onPress={onPress} />}
  </>
)

const styles = StyleSheet.create({
  result: { paddingHorizontal: size(80) },
  resultAdult: { paddingHorizontal: size(156) },
  button: { alignSelf: 'center', marginTop: size(8), marginBottom: size(24) },
  // A long sentence may stand out a little on both sides of what follows, and so stays on one line.
  heading: { alignItems: 'center', gap: size(8), marginTop: size(32), marginHorizontal: size(-40) },
  weak: { color: theme.text_color_weak, fontSize: theme.font_size_lg, textAlign: 'center' },
  course: { color: theme.text_color_strong, fontSize: size(32), textAlign: 'center' },
  intro: { gap: size(14), marginBottom: size(32) },
  introTitle: { color: theme.text_color_strong, fontSize: theme.font_size_xl },
  line: { flexDirection: 'row', gap: size(12) },
  lineText: { flex: 1, color: theme.text_color_medium, fontSize: theme.font_size_lg, lineHeight: size(26) },
  icon: { width: size(24), height: size(24) },
  works: {
    width: size(600),
    alignSelf: 'center',
    alignItems: 'center',
    overflow: 'hidden',
    marginBottom: size(32),
    paddingBottom: size(32),
    borderRadius: size(20),
    backgroundColor: '#FFFAF0',
  },
  worksTitle: { width: size(600), height: size(64), alignItems: 'center', justifyContent: 'center', marginBottom: size(28) },
  worksText: { color: theme.text_color_inverse, fontSize: theme.font_size_xxl },
  work: { width: size(480), height: size(270), overflow: 'hidden', borderRadius: size(12) },
  tips: {
    height: size(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(10),
    marginTop: size(24),
    paddingHorizontal: size(16),
    borderRadius: size(8),
    backgroundColor: '#FFF9E5',
  },
  tipsText: { color: '#FFB000', fontSize: theme.font_size_lg },
})
