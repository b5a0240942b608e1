import { StyleSheet, View } from 'react-native'
import type { Dialog, Sentence } from '@/core/models/lessonModel'
import { useAudio } from '@/core/sound/useAudio'
import { getWholeUrl } from '@/core/utils'
import { useTexts } from '@/i18n'
import dialogPicture from '@/static/lesson-page/dialog.svg'
import { checkMuteAndTips } from '../components/muteTips'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { size, TestFont, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import { RunningHighlightSentence } from '../components/writingLines'

type DialogCardProps = { dialog: Dialog /** Only its picture shows. */; isPlain: boolean }

/** What is said in a lesson. The picture says all of it; a sentence says itself, and lights up word by word. */
export const DialogCard = ({ dialog: { logoUri, sentences = [] }, isPlain }: DialogCardProps) => {
  const t = useTexts()
  const { audio, playAudio, playAudios } = useAudio()
  const playAll = () => {
    const uris = sentences.flatMap(({ soundUri }) => soundUri || [])
    // A plain card has nothing to follow, so it may begin again.
    if (!uris.length || (audio && !isPlain)) return
    checkMuteAndTips()
    playAudios(uris)
  }
  const play = ({ soundUri }: Sentence) => {
    if (!soundUri || audio) return
    checkMuteAndTips()
    playAudio(soundUri)
  }
  const hasSpeakers = sentences.length > 1
  return (
    <>
      <Touchable style={styles.picture} activeOpacity={1} onPress={playAll} accessibilityLabel={t('lesson:guideTips')}>
        <Picture
          source={logoUri ? { uri: getWholeUrl(logoUri) } : dialogPicture}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
      </Touchable>
      {!isPlain &&
        sentences.map((sentence, index) => (
          <Touchable
            key={index}
            style={[styles.line, hasSpeakers && styles.talkLine]}
            activeOpacity={1}
            onPress={() => play(sentence)}
          >
            {hasSpeakers && <Text style={styles.speaker}>{sentence.name ? `${sentence.name}: ` : ''}</Text>}
            <View style={styles.sentence}>
              <RunningHighlightSentence
                sentence={sentence.sentence}
                timeBase={sentence.timeBase}
                active={!!audio && audio === sentence.soundUri}
                alignCenter={!hasSpeakers}
              />
            </View>
          </Touchable>
        ))}
    </>
  )
}

const styles = StyleSheet.create({
  picture: {
    width: size(529),
    height: size(230),
    marginBottom: size(14),
    overflow: 'hidden',
    borderRadius: theme.radius_md,
    backgroundColor: theme.fill_card,
  },
  line: { width: '100%', flexDirection: 'row' },
  talkLine: { marginVertical: size(10) },
  speaker: {
    ...TestFont.ComicSansMs,
    minWidth: size(83),
    color: theme.text_color_normal,
    fontSize: theme.font_size_xxl,
    lineHeight: size(60),
  },
  sentence: { flex: 1 },
})
