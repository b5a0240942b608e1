/*
 * Offers the parts of a lesson's test as a row of cards. StarterTestPage hands loading to
 * PreparedTestPage, which renders CategorySection once the files are there. That section joins the
 * test's combos, the learner's summary and the books read into one list of entries, from which
 * both the look of the cards and the answer to a press are derived. Opening a part navigates on
 * with the run's data and the chosen category.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { TestType } from '@/core/constants/tests'
import { bookProgressModel } from '@/core/models/bookProgressModel'
import { testModel } from '@/core/models/testModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { pressOnce } from '@/core/utils/taps'
import { useTexts } from '@/i18n'
import doneMark from '@/static/starter-test/done.svg'
import previewGround from '@/static/starter-test/preview_ground.svg'
import reviewGround from '@/static/starter-test/review_ground.svg'
import { EmptyPage } from '../../components/page'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Toast } from '../../components/toast'
import { Touchable } from '../../components/touchable'
import { canBeDone, findCombo, isUnlocked, PREVIEW_CATEGORY_LIST, REVIEW_CATEGORY_LIST, type StarterCategory } from './categories'
import { PreparedTestPage } from './PreparedTestPage'
import type { StarterRun } from './types'

/**
 * isOpen changes only the look. A locked card still takes presses, because the press is what
 * brings up the message that explains it.
 */
type CategoryLineItemProps = { entry: StarterCategory; isDone: boolean; isOpen: boolean; onPress(): void }

const CategoryLineItem = ({ entry, isDone, isOpen, onPress }: CategoryLineItemProps) => {
  const t = useTexts()
  const title = t(entry.title)
  return (
    <Touchable style={styles.card} givesWay onPress={onPress} accessibilityLabel={title}>
      <Picture source={entry.image} style={[styles.picture, !isOpen && styles.closed]} />
      <Text style={[styles.title, !isOpen && styles.closed]}>{title}</Text>
      {isDone && <Picture source={doneMark} style={styles.done} />}
    </Touchable>
  )
}

/**
 * The category is left out because it is known only when a card is pressed; open adds it.
 */
type CategorySectionProps = Omit<StarterRun, 'category'> & { bookId?: number }

/** The parts of the test side by side, to be done from left to right. */
const CategorySection = ({ bookId, ...run }: CategorySectionProps) => {
  const t = useTexts()
  const navigation = useNavigation()
  const isPreview = run.testType === TestType.Preview
  const combos = testModel.useCombos(run.lessonId, isPreview)
  // The fallback covers a lesson the model does not hold; its parts then count as not done.
  const { preTestSummary, testSummary } = userLessonModel.use((lessons) => lessons[run.lessonId]) ?? {}
  const readBooks = bookProgressModel.use()

  // Typed loosely so that a score can be looked up by the name of its category.
  const summary: Record<string, unknown> = (isPreview ? preTestSummary : testSummary) ?? {}
  // With a bookId no part is filtered out, even one without a combo; whether it can be opened is
  // then up to isPossible. A part is done as soon as its summary holds a value, even 0, while null
  // and undefined both mean not done. The book has no score here and is looked up among the books
  // read.
  const entries = (isPreview ? PREVIEW_CATEGORY_LIST : REVIEW_CATEGORY_LIST)
    .filter(({ category }) => bookId || findCombo(combos, category))
    .map((entry) => ({
      entry,
      isPossible: canBeDone(combos, entry.category, bookId),
      isDone:
        entry.category === 'book'
          ? readBooks.some((book) => book.bookId === bookId)
          : (summary[entry.category] ?? undefined) !== undefined,
    }))

  const open = (index: number) => {
    // The index comes from the same entries that drew the card, so there is an entry for it.
    const { entry, isPossible } = entries[index]!
    // The children who see it are too young for any language's letters; it is for whoever sits beside them.
    if (!isUnlocked(entries, index)) return Toast.show(t('starter:partLocked'))
    if (!isPossible) return Toast.show(t('reach:comingSoon'))
    const params = { ...run, category: entry.category }
    // The book opens by its cover page, with the run's data nested in testProps; the other parts
    // get the same data directly as their params.
    if (entry.category === 'book') {
      return navigation.navigate('PictureBookCoverPage', { id: bookId!, isTest: true, testProps: params })
    }
    navigation.navigate('StarterTestTranslatePage', params)
  }
  // Reached when there is no book and no combo for any category of the list. The tests are loaded
  // before this section mounts, so it does not stand for loading.
  if (!entries.length) return <EmptyPage emptyTitle={t('reach:comingSoon')} backgroundColor="transparent" />
  return (
    <View style={[styles.body, { backgroundColor: isPreview ? '#C4FAFF' : '#FFE7CF' }]}>
      <Picture source={isPreview ? previewGround : reviewGround} resizeMode="cover" style={StyleSheet.absoluteFill} />
      {entries.map(({ entry, isDone }, index) => (
        <CategoryLineItem
          key={entry.category}
          entry={entry}
          isDone={isDone}
          isOpen={isUnlocked(entries, index)}
          onPress={() => pressOnce(() => open(index))}
        />
      ))}
    </View>
  )
}

type StarterTestPageProps = { courseId: number; lessonId: number; testType?: TestType; bookId?: number }

/** The home of a lesson's test for children who can't read yet. */
export default function StarterTestPage({ courseId, lessonId, testType = TestType.Normal, bookId }: StarterTestPageProps) {
  const isPreview = testType === TestType.Preview
  // Asks for the book's progress beside the loading of the test. The section reads the model
  // through its hook, so the book's mark can still appear after the cards are drawn.
  useEffect(() => {
    if (bookId) bookProgressModel.getBookProgress(String(bookId))
  }, [bookId])
  // The section gets the fileList only from this callback, which is not called before the files
  // have been dealt with.
  return (
    <PreparedTestPage {...{ courseId, lessonId, isPreview }} withHomework color={isPreview ? '#B7F9FF' : '#FFEBD6'}>
      {(fileList) => <CategorySection {...{ courseId, lessonId, testType, bookId, fileList }} />}
    </PreparedTestPage>
  )
}

/**
 * The lower opacity of a closed part is set on its picture and title, so the card itself stays
 * solid over the ground picture.
 */
const styles = StyleSheet.create({
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  card: {
    width: size(218),
    height: size(260),
    marginHorizontal: size(20),
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(10),
    overflow: 'hidden',
    borderRadius: theme.radius_xl,
    backgroundColor: theme.fill_base,
  },
  picture: { width: size(150), height: size(150) },
  title: { color: theme.text_color_medium, fontSize: theme.font_size_xxl, lineHeight: size(33) },
  closed: { opacity: 0.45 },
  done: { position: 'absolute', top: 0, right: 0, width: size(40), height: size(35) },
})
