/*
 * Shows a lesson's story in one of two forms. Where countryIsTrOrOthers holds and the lesson has a
 * storyTr, that text is cut at its picture marks and drawn piece by piece with pictures between.
 * Otherwise there is a head picture, the English plot and one large picture.
 */
import { ScrollView, StyleSheet } from 'react-native'
import type { LessonInfo } from '@/core/models/lessonModel'
import { getWholeUrl } from '@/core/utils'
import { countryIsTrOrOthers, useTexts } from '@/i18n'
import head from '@/static/lesson-page/story_head.svg'
import { EmptyPage } from '../../components/page'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'

/**
 * Stands in the text where a picture belongs. Before cutting at it, cutStory removes a line break
 * just before "[" or just after "]", which would otherwise leave blank lines around the picture.
 * "*Hi*\n[storyTrPic]\nBye" becomes "Hi" with room above and below, and "Bye" with neither.
 */
const mark = '[storyTrPic]'

/** The pieces of a story with a picture after each; asterisks only say where there is room. */
export const cutStory = (text: string) =>
  text
    .replace(/\n\[/g, '[')
    .replace(/\]\n/g, ']')
    .split(mark)
    .map((piece) => ({
      text: piece.replaceAll('*', ''),
      hasRoomAbove: piece.startsWith('*'),
      hasRoomBelow: piece.endsWith('*'),
    }))

/**
 * Pieces and pictures are paired by index: the text before the first mark gets the first picture,
 * and so on. A piece without a picture shows its text alone, and pictures beyond the last piece
 * are not drawn. isFirst holds when the story begins with a mark, since its first piece is then
 * empty.
 */
const PicturedStory = ({ text, pictures }: { text: string; pictures: { uri: string }[] }) =>
  cutStory(text).map((piece, index, pieces) => (
    <Piece key={index} {...piece} picture={pictures[index]?.uri} isFirst={index === 0 && !pieces[0]?.text} />
  ))

type PieceProps = ReturnType<typeof cutStory>[number] & {
  picture?: string /** Nothing stands above its picture. */
  isFirst: boolean
}
/**
 * An empty piece draws no Text at all, so two marks in a row put two pictures together. A picture
 * at the very top loses its upper margin, as the scroll view already has padding there.
 */
const Piece = ({ text, hasRoomAbove, hasRoomBelow, picture, isFirst }: PieceProps) => (
  <>
    {!!text && <Text style={[styles.piece, hasRoomAbove && styles.roomAbove, hasRoomBelow && styles.roomBelow]}>{text}</Text>}
    {!!picture && (
      <Picture
        source={{ uri: getWholeUrl(picture) }}
        resizeMode="cover"
        style={[styles.picture, isFirst && styles.firstPicture]}
      />
    )}
  </>
)

/** The story of a lesson. */
export const StoryTab = ({ lesson }: { lesson: LessonInfo; activeIndex?: number }) => {
  const t = useTexts()
  const { plotTitleUri, plotEn, plotPicUri, storyTr, storyTrPic = [] } = lesson
  // Undefined in other countries, so that the checks below fall through to the plot even if the
  // lesson has a storyTr.
  const ownStory = countryIsTrOrOthers() ? storyTr : undefined
  // For the common form the plot picture decides: without it the page counts as empty, whatever
  // plotEn holds.
  if (!ownStory && !plotPicUri) return <EmptyPage emptyTitle={t('lesson:storyEmptyTips')} />
  return (
    <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      {ownStory ? (
        <PicturedStory text={ownStory} pictures={storyTrPic} />
      ) : (
        <>
          <Picture source={plotTitleUri ? { uri: getWholeUrl(plotTitleUri) } : head} resizeMode="stretch" style={styles.head} />
          <Text style={styles.text}>{plotEn}</Text>
          <Picture source={{ uri: getWholeUrl(plotPicUri) }} resizeMode="cover" style={styles.plot} />
        </>
      )}
    </ScrollView>
  )
}

/**
 * Shared by both kinds of story text.
 */
const color = '#676C75'
const borderRadius = theme.radius_md
const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    paddingTop: size(40),
    paddingHorizontal: size(48),
    paddingBottom: size(50),
  },
  head: { width: size(529), height: size(145), borderRadius },
  text: {
    ...GothamFont.normal,
    width: '100%',
    marginVertical: size(30),
    color,
    fontSize: theme.font_size_lg,
    lineHeight: size(28),
  },
  plot: { width: '100%', height: size(310), marginTop: size(10), borderRadius },
  piece: {
    ...GothamFont.normal,
    width: '100%',
    color,
    fontSize: theme.font_size_xl,
    lineHeight: size(26),
    letterSpacing: size(-0.5),
  },
  roomAbove: { marginTop: size(10) },
  roomBelow: { marginBottom: size(10) },
  picture: { width: size(529), height: size(230), marginVertical: size(30), borderRadius },
  firstPicture: { marginTop: 0 },
})
