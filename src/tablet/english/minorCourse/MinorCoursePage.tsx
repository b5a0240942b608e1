/*
 * Lists the phonics courses as a row of cards, or shows an empty picture where phonics is not open
 * to the learner. Two lists are loaded: the learner's own courses decide, together with the
 * profile, whether phonics is open and supply the status tags, and the catalogue supplies the
 * cards. All of it is read from the models, so the page follows when they change.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { courseListModel } from '@/core/models/courseListModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userModel } from '@/core/models/userModel'
import { useFetch } from '@/core/useFetch'
import { isCn, useTexts } from '@/i18n'
import empty from '@/static/minor-course/empty.svg'
import ground from '@/static/minor-course/ground.svg'
import titlePlate from '@/static/minor-course/title_plate.svg'
import { BasePage } from '../../components/page'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { usePageVisible } from '../usePageVisible'
import { MinorCourseCard } from './MinorCourseCard'
import { getPhonicsCourses, hasPhonics } from './phonics'

/** More cards than these do not fit beside each other. */
const room = 3

/** The courses that go along with the major one: phonics, where the learner has it. */
export default function MinorCoursePage() {
  const t = useTexts()
  // While not visible, the page stays mounted and keeps its layout; just its opacity drops to 0.
  const [isVisible] = usePageVisible()
  // Both lists load side by side, and the failure of either fails the whole load.
  const load = useFetch(() => Promise.all([userCourseListModel.getCourseList(), courseListModel.getCourseList()]))
  const ownCourses = userCourseListModel.use()
  const isOpen = hasPhonics(ownCourses, userModel.use())
  // Hidden and unpublished levels are already gone here, so the length below counts the cards that
  // are really drawn.
  const courses = getPhonicsCourses(courseListModel.useCourses())
  // Three cards take 3 × 290, two gaps of 28 and 54 at either side: 1034 in all. A fourth makes it
  // 1352, and the row scrolls.
  const isScrolling = courses.length > room

  // A course the learner does not have finds no match in `ownCourses`, and its card goes without a
  // tag.
  const section = (
    <ScrollView
      horizontal
      scrollEnabled={isScrolling}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.row, !isScrolling && styles.centred]}
    >
      <View>
        <Text bold style={styles.heading}>
          {t('minorCourse:phonics')}
        </Text>
        <View style={styles.cards}>
          {courses.map((course) => (
            <MinorCourseCard key={course.id} course={course} userCourse={ownCourses.find(({ id }) => id === course.id)} />
          ))}
        </View>
      </View>
    </ScrollView>
  )
  // The load belongs to the inner page, which leaves the title plate outside the part that waits
  // for it.
  return (
    <BasePage
      backgroundProps={{ color: '#DFFBFF', image: ground }}
      navBarProps={{ onlyLeftButton: true }}
      showContent
      style={!isVisible && styles.hidden}
    >
      <View style={styles.plate}>
        <Picture source={titlePlate} style={StyleSheet.absoluteFill} />
        <Text bold style={[styles.title, isCn() && styles.chineseTitle]} accessibilityRole="header">
          {t('minorCourse:title')}
        </Text>
      </View>
      <BasePage isChildComponent load={load}>
        {isOpen ? (
          section
        ) : (
          <View style={styles.empty}>
            <Picture source={empty} style={StyleSheet.absoluteFill} />
            <Text style={styles.emptyTitle}>{t('minorCourse:emptyTitle')}</Text>
          </View>
        )}
      </BasePage>
    </BasePage>
  )
}

/**
 * `centred` has to follow `row` in the style list, since it takes back the padding on the right
 * that would push the cards off centre. `heading` and `cards` share the inset of 54, which lines
 * the title up with the first card.
 */
const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  plate: {
    width: size(302),
    height: size(94),
    paddingTop: size(12),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { color: theme.text_color_inverse, fontSize: size(30) },
  chineseTitle: { fontSize: theme.font_size_header },
  row: { alignItems: 'center', paddingRight: size(38), paddingBottom: size(60) },
  centred: { flexGrow: 1, justifyContent: 'center', paddingRight: 0 },
  heading: { marginLeft: size(54), color: theme.text_color_strong, fontSize: size(28) },
  cards: { flexDirection: 'row', gap: size(28), marginTop: size(24), paddingHorizontal: size(54) },
  empty: {
    position: 'absolute',
    bottom: size(95),
    width: size(340),
    height: size(418),
    alignSelf: 'center',
  },
  emptyTitle: {
    marginTop: size(60),
    marginHorizontal: size(64),
    color: theme.text_color_medium,
    fontSize: size(22),
    lineHeight: size(32),
    textAlign: 'center',
  },
})
