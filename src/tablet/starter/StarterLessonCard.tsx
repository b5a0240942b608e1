/*
 * Draws the card of one lesson with its three steps in a row: a test before the lesson, the lesson
 * itself and a test after it. Progress comes from the models, and getLessonState turns it into
 * stars, a studied flag and the step to do next. The same conditions that draw a lock on a test
 * also stop its press, which then shows a hint instead of navigating. The sizes at the top are
 * shared by the layout sums and the styles.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { TestType } from '@/core/constants/tests'
import type { LessonSummary } from '@/core/models/courseModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { getLessonName } from '@/core/utils/names'
import { pressOnce } from '@/core/utils/taps'
import { isCn, isJa, useTexts } from '@/i18n'
import arrow from '@/static/icons/arrow_right.svg'
import link from '@/static/starter-course/link.svg'
import { Picture } from '../components/picture'
import { I18nText, Text } from '../components/text'
import { GothamFont, size, theme } from '../components/theme'
import { Toast } from '../components/toast'
import { Touchable } from '../components/touchable'
import { StarterLessonSection, StarterTestSection } from './lessonSections'
import { getLessonState } from './lessonState'

/**
 * Exported because StarterLessonList needs the same width for its scroll step and for centring.
 */
export const cardWidth = size(826)
const border = size(14)
/**
 * The border is the card's padding, so it counts on both sides: 826 - 2 * 14 = 798.
 */
const sheetWidth = cardWidth - 2 * border
const linkWidth = size(72)

type StarterLessonCardProps = { lesson: LessonSummary; courseId: number; unit: number; isActive: boolean }

/** A lesson in three steps. On the card where the learner goes on, the next one pulses. */
export const StarterLessonCard = ({ lesson, courseId, unit, isActive }: StarterLessonCardProps) => {
  const t = useTexts()
  const navigation = useNavigation()
  // A course that is missing from the learner's list counts as not enabled, just like one that is
  // there but switched off.
  const isEnabled = userCourseListModel.use((courses) => courses.some(({ id, enabled }) => id === courseId && enabled))
  const inCourse = userCourseModel.use((courses) => courses[courseId]?.find(({ lessonId }) => lessonId === lesson.id))
  // The lesson's own record wins. Until it has loaded, the entry from the course's progress
  // serves, and an empty object stands for a lesson without either.
  const progress = userLessonModel.use((lessons) => lessons[lesson.id]) ?? inCourse ?? {}
  const { isStudied, next, preTestStars, testStars } = getLessonState(progress, isEnabled, isActive)
  const { id: lessonId, name, nameEn, logoAI, review, description, descriptionCN } = lesson
  // Books may be absent or empty, so whatever reads this has to cope with undefined.
  const book = lesson.books?.[0]
  // Japanese names are long.
  const aside = size(isJa() ? 36 : 70)

  // The index counts from 0, but the lesson page prints the number it gets and leaves out the unit
  // when it is 0, hence the + 1.
  const openLesson = () => pressOnce(() => navigation.navigate('StarterLessonPage', { courseId, lessonId, unit: unit + 1 }))
  // The order decides which hint appears: a course that is not enabled is reported first, for both
  // tests. The missing lesson matters for the normal test alone, so the preview test opens before
  // the lesson is studied.
  const openTest = (testType: TestType) => {
    if (!isEnabled) return Toast.show(t('starter:notStudyTips'))
    if (testType === TestType.Normal && !isStudied) return Toast.show(t('starter:testTips'))
    pressOnce(() => navigation.navigate('StarterTestPage', { courseId, lessonId, bookId: book?.id, testType }))
  }

  // The links sit centred on the borders between the thirds of the row. With an aside of 70 the
  // row is 798 - 140 = 658 wide, a third is about 219, and less half a link, 36, the first starts
  // at about 183 and the second at about 403. The row's margins must use the same aside, or the
  // links drift off the borders.
  return (
    <View style={styles.card}>
      <View style={styles.sheet}>
        <Text style={styles.number}>{getLessonName(name)}</Text>
        <Touchable style={styles.detail} givesWay onPress={openLesson}>
          <Text bold style={styles.detailText}>
            {t('starter:detail')}
          </Text>
          <Picture source={arrow} style={styles.arrow} />
        </Touchable>
        <I18nText isBold numberOfLines={1} style={styles.name}>
          {nameEn || getLessonName(name)}
        </I18nText>
        <I18nText numberOfLines={2} style={styles.description}>
          {isCn() ? descriptionCN : description}
        </I18nText>
        <View style={[styles.steps, { marginHorizontal: aside }]}>
          {[1, 2].map((step) => (
            <Picture
              key={step}
              source={link}
              style={[styles.link, { left: (step * (sheetWidth - 2 * aside)) / 3 - linkWidth / 2 }]}
            />
          ))}
          <StarterTestSection
            title={t('starter:preTest')}
            name={logoAI?.name}
            logoUri={logoAI?.uri}
            stars={preTestStars}
            isLocked={!isEnabled}
            isNext={next === 'preTest'}
            onPress={() => openTest(TestType.Preview)}
          />
          <StarterLessonSection logoUri={lesson.logoUri} progress={progress} isNext={next === 'lesson'} onPress={openLesson} />
          <StarterTestSection
            title={t(review ? 'lesson:unitReview' : 'starter:test')}
            name={review ? '' : book?.name}
            logoUri={review ? '' : book?.logo}
            stars={testStars}
            isLocked={!isEnabled || !isStudied}
            isNext={next === 'test'}
            onPress={() => openTest(TestType.Normal)}
          />
        </View>
      </View>
    </View>
  )
}

/**
 * The sheet's radius follows the card's: 60 less the padding of 14 is 46, which keeps the two
 * curves parallel. The detail button reaches down to 12 + 48 = 60 while the name begins at 50, so
 * its zIndex keeps the name from covering it.
 */
const styles = StyleSheet.create({
  card: { width: cardWidth, height: size(518), padding: border, borderRadius: size(60), backgroundColor: '#FEE376' },
  sheet: { flex: 1, borderRadius: size(46), backgroundColor: theme.fill_base },
  number: {
    ...GothamFont.bold,
    position: 'absolute',
    top: size(24),
    left: size(32),
    color: theme.text_color_weak,
    fontSize: theme.font_size_xl,
  },
  detail: {
    position: 'absolute',
    zIndex: 1,
    top: size(12),
    right: size(16),
    height: size(48),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(4),
    paddingHorizontal: size(16),
  },
  detailText: { color: theme.text_color_normal, fontSize: theme.font_size_lg },
  arrow: { width: size(14), height: size(14) },
  name: {
    marginTop: size(50),
    marginHorizontal: size(60),
    color: theme.text_color_strong,
    fontSize: size(34),
    textAlign: 'center',
  },
  description: {
    marginTop: size(6),
    marginHorizontal: size(90),
    height: size(52),
    color: theme.text_color_normal,
    fontSize: theme.font_size_lg,
    lineHeight: size(26),
    textAlign: 'center',
  },
  steps: { flexDirection: 'row', marginTop: size(44) },
  // Between two steps.
  link: { position: 'absolute', top: size(64), width: linkWidth, height: size(24) },
})
