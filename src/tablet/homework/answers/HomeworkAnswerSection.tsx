import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n, useTexts } from '@/i18n'
import add from '@/static/homework/answer_add.svg'
import recordingIcon from '@/static/homework/answer_recording.svg'
import videoIcon from '@/static/homework/answer_video.svg'
import againIcon from '@/static/homework/icon_again.svg'
import { Picture } from '../../components/picture'
import { ListSheet } from '../../components/sheet'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Toast } from '../../components/toast'
import { Touchable } from '../../components/touchable'
import { requestAudioPermission } from '../../permissions'
import { HomeworkVideoSection, PhotoAnswer, VoiceAnswer } from './GivenAnswer'
import { givePhoto } from './givePhoto'
import { chooseVideo, takeVideo } from './giveVideo'
import { HomeworkRecordControl } from './HomeworkRecordControl'
import { HomeworkResubmitTips } from './HomeworkResubmitTips'
import { type AnswerKind, askAgain, isRecording, isStored, store } from './storing'

const tellLimit = () => Toast.show(i18n.t('homework:recordLimit'))

type HomeworkAnswerSectionProps = {
  /** How the learner may answer. */
  kinds: readonly AnswerKind[]
  /** The answer that the school has. */
  answer?: string
  /** One that was given after it, and has not reached the school. */
  draft?: string
  isSaving: boolean
  /** The teacher has had the last word. */
  isReviewed: boolean
  /** The teacher asks for another answer. */
  isRefused: boolean
  height: number
  /** The file lies in the school's store. */
  onAnswer(url: string): void
  /** It is on its way to the school's store. */
  onSend(path: string): void
  /** It could not be stored, and waits on the device. */
  onKeep(path: string): void
}

/** Where the learner gives an answer, sees it, and gives a better one. */
export const HomeworkAnswerSection = ({
  kinds,
  answer,
  draft,
  isSaving,
  isReviewed,
  isRefused,
  height,
  onAnswer,
  onSend,
  onKeep,
}: HomeworkAnswerSectionProps) => {
  const t = useTexts()
  /** The learner records anew, and what was given before still counts. */
  const [isRecorderOpen, setIsRecorderOpen] = useState(false)
  const hasChoice = kinds.length > 1
  const isForVoice = !hasChoice && kinds[0] === 'recording'
  const shown = isRecorderOpen ? undefined : (draft ?? answer)
  // A photo or a video that was not handed in is gone.
  const isWaiting = isRecording(shown) && shown === draft && !isSaving

  const take = (url: string) => {
    setIsRecorderOpen(false)
    onAnswer(url)
  }
  const sendRecording = async (path: string) => {
    onSend(path)
    const url = await store('recording', path)
    if (url) return take(url)
    setIsRecorderOpen(false)
    onKeep(path)
    askAgain(t('homework:recordingFailed'), () => sendRecording(path))
  }
  const record = () => {
    setIsRecorderOpen(true)
    tellLimit()
  }
  const choose = () => {
    if (kinds[0] === 'photo') return givePhoto(take)
    if (!hasChoice) return record()
    ListSheet.show({
      title: t('homework:chooseAnswer'),
      closesOutside: true,
      rows: [
        { text: t('homework:record'), picture: recordingIcon, onPress: () => requestAudioPermission(record) },
        { text: t('homework:takeVideo'), picture: videoIcon, onPress: () => takeVideo(take) },
        { text: t('homework:chooseVideo'), picture: add, onPress: () => chooseVideo(take) },
      ],
    })
  }

  const canChange = !!answer && !isReviewed && (hasChoice || (!!shown && !isWaiting))
  const hasRecorder = !shown && (isRecorderOpen || isForVoice)
  // Until something is handed in, the box itself takes an answer, also in place of a recording that waits.
  const isOpen = !canChange && (isWaiting || (!shown && !isForVoice))
  return (
    <View style={styles.column}>
      <View style={styles.head}>
        <Text bold style={styles.title}>
          {t(answer ? 'homework:title' : 'homework:upload')}
        </Text>
        {canChange && (
          <Touchable style={styles.again} onPress={choose}>
            <Picture source={againIcon} style={styles.againIcon} />
            <Text style={styles.link}>{t('homework:again')}</Text>
          </Touchable>
        )}
      </View>
      <View style={[styles.box, { height }]}>
        {isOpen && (
          <Touchable style={isWaiting ? styles.corner : styles.ground} onPress={choose} accessibilityLabel={t('homework:upload')}>
            {!hasRecorder && <Picture source={add} style={isWaiting ? styles.addAnother : styles.add} />}
          </Touchable>
        )}
        {/* It stays while the learner speaks, also when an answer comes from another tablet. */}
        {hasRecorder && <HomeworkRecordControl onUse={() => setIsRecorderOpen(true)} onRecorded={sendRecording} />}
        {!!shown &&
          (isRecording(shown) ? (
            <VoiceAnswer url={shown} />
          ) : hasChoice ? (
            <HomeworkVideoSection url={shown} />
          ) : (
            <PhotoAnswer url={shown} />
          ))}
        {!!shown && isWaiting && (
          <Touchable style={styles.send} onPress={() => (isStored(shown) ? take(shown) : sendRecording(shown))}>
            <Text bold style={styles.sendText}>
              {t(isStored(shown) ? 'homework:again' : 'homework:uploadAgain')}
            </Text>
          </Touchable>
        )}
        {isRefused && <HomeworkResubmitTips />}
      </View>
    </View>
  )
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const
const styles = StyleSheet.create({
  column: { width: size(378) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: size(48) },
  title: { color: theme.text_color_medium, fontSize: size(22) },
  again: { flexDirection: 'row', alignItems: 'center', gap: size(6), height: size(48), paddingLeft: size(16) },
  againIcon: { width: size(18), height: size(18) },
  link: { color: theme.text_color_weak, fontSize: theme.font_size_md },
  box: { overflow: 'hidden', borderRadius: size(12), backgroundColor: theme.fill_quiet, ...centred },
  ground: { ...StyleSheet.absoluteFill, ...centred },
  add: { width: size(64), height: size(64) },
  // Nobody replaces a recording who only misses the button below it.
  corner: { position: 'absolute', top: 0, right: 0, padding: size(16) },
  addAnother: { width: size(44), height: size(44) },
  // It has not reached the teacher, and that must be seen.
  sendText: { color: theme.brandPrimary, fontSize: theme.font_size_md },
  send: { position: 'absolute', bottom: size(43), padding: size(12) },
})
