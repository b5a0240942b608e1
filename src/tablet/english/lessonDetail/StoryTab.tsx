import { ScrollView, StyleSheet } from 'react-native'
import type { LessonInfo } from '@/core/models/lessonModel'
import { getWholeUrl } from '@/core/utils'
import { countryIsTrOrOthers, useTexts } from '@/i18n'
import head from '@/static/lesson-page/story_head.svg'
import { EmptyPage } from '../../components/page'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { GothamFont, screenScale, theme } from '../../components/theme'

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

const PicturedStory = ({ text, pictures }: { text: string; pictures: { uri: string }[] }) =>
  cutStory(text).map((piece, index, pieces) => (
    <Piece key={index} {...piece} picture={pictures[index]?.uri} isFirst={index === 0 && !pieces[0]?.text} />
  ))

type PieceProps = ReturnType<typeof cutStory>[number] & {
  picture?: string /** Nothing stands above its picture. */
  isFirst: boolean
}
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
  const ownStory = countryIsTrOrOthers() ? storyTr : undefined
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

const color = '#676C75'
const borderRadius = theme.radius_md
const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    paddingTop: 40 * screenScale,
    paddingHorizontal: 48 * screenScale,
    paddingBottom: 50 * screenScale,
  },
  head: { width: 529 * screenScale, height: 145 * screenScale, borderRadius },
  text: {
    ...GothamFont.normal,
    width: '100%',
    marginVertical: 30 * screenScale,
    color,
    fontSize: 18 * screenScale,
    lineHeight: 28 * screenScale,
  },
  plot: { width: '100%', height: 310 * screenScale, marginTop: 10 * screenScale, borderRadius },
  piece: {
    ...GothamFont.normal,
    width: '100%',
    color,
    fontSize: 20 * screenScale,
    lineHeight: 26 * screenScale,
    letterSpacing: -0.5 * screenScale,
  },
  roomAbove: { marginTop: 10 * screenScale },
  roomBelow: { marginBottom: 10 * screenScale },
  picture: { width: 529 * screenScale, height: 230 * screenScale, marginVertical: 30 * screenScale, borderRadius },
  firstPicture: { marginTop: 0 },
})
