import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { deviceBus } from '@/core/events'
import type { LessonInfo } from '@/core/models/lessonModel'
import { taskModel } from '@/core/models/taskModel'
import { userModel } from '@/core/models/userModel'
import { getStaticUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import { useIsHere } from '@/platform/useIsHere'
import addPhoto from '@/static/art-course/photo_add.svg'
import removePhoto from '@/static/art-course/photo_remove.svg'
import sheet from '@/static/art-course/submit_sheet.svg'
import { Alert } from '../../components/alert'
import { Avatar } from '../../components/avatar'
import { Button } from '../../components/button'
import { Icon } from '../../components/icon'
import { Picture } from '../../components/picture'
import { ImagePreview } from '../../components/pictureViewer'
import { SlideIn } from '../../components/slideIn'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Toast } from '../../components/toast'
import { Touchable } from '../../components/touchable'
import { pickPhoto } from '../../pickPhoto'
import { type CreationStatusData, creationCommentModel, loadWork } from './creationModels'
import { RecorderButton } from './RecorderButton'
import { createSubmitting, findUnsentWork } from './submitWork'
import { useIntroductionRecorder } from './useIntroductionRecorder'
import { VoicePill } from './VoicePill'

type WorksSubmitFormProps = {
  lesson: LessonInfo
  creationStatusData: CreationStatusData
  /** Behind another tab it stays as it is. */
  isShown: boolean
  /** There is something new in it. */
  onChange(): void
  /** A returned work has been sent again, or the teacher has answered meanwhile. */
  onSubmitted(): void
}

/** A learner sends in the painting of a lesson, and says something about it. */
export const WorksSubmitForm = ({ lesson, creationStatusData, isShown, onChange, onSubmitted }: WorksSubmitFormProps) => {
  const t = useTexts()
  const navigation = useNavigation()
  const headerSmall = userModel.use((user) => user.headerSmall)
  const [comment] = useState(() => creationCommentModel.get())
  const [painting, setPainting] = useState(getStaticUrl(comment.painting))
  const [introduction, setIntroduction] = useState(getStaticUrl(comment.paintingIntro))
  const [isSubmitting, setIsSubmitting] = useState(false)
  const isBusy = useRef(false)
  const isHere = useIsHere()
  const paintingStyle = useRef(comment.paintingStyle ?? 0)
  /** What a recording that has only just ended has put there. */
  const spoken = useRef(introduction)
  const keepIntroduction = (uri: string) => {
    spoken.current = uri
    setIntroduction(uri)
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: from then on the learner says what belongs to the work
  useEffect(() => {
    findUnsentWork(creationStatusData.roomId ?? 0).then((unsent) => {
      if (!unsent) return
      const [photo = '', voice = ''] = unsent
      setPainting(photo)
      keepIntroduction(voice)
    })
  }, [])
  const recorder = useIntroductionRecorder(keepIntroduction)
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever looks at another tab has said enough
  useEffect(() => {
    if (!isShown) recorder.stop()
  }, [isShown])
  const [submitWork] = useState(() => createSubmitting(comment))

  const choosePhoto = () =>
    pickPhoto({
      allowsEditing: true,
      maxWidth: 600,
      onPicked: (uri) => {
        onChange()
        navigation.navigate('PhotoEditorPage', { uri, onEditEnd: setPainting })
      },
      onUnreadable: () => Toast.show(t('trainingCamp:submitFail')),
    })

  const pressRecorder = () => {
    if (recorder.isRecording) return recorder.stop()
    onChange()
    const hadOne = !!introduction
    keepIntroduction('')
    if (!hadOne) recorder.start()
  }

  const submit = async () => {
    const { roomId, teacherId } = creationStatusData
    if (!roomId || isBusy.current) return
    isBusy.current = true
    setIsSubmitting(true)
    deviceBus.emit('EVENT_CREATION_SUBMIT', true)
    try {
      const known = creationCommentModel.get()
      const isSent = await submitWork({
        roomId,
        lessonId: known.lessonId ?? lesson.id,
        teacherId: known.teacherId ?? teacherId,
        courseId: known.courseId ?? lesson.chapter?.course.id,
        paintingName: known.paintingName || lesson.name,
        painting,
        paintingIntro: spoken.current,
        paintingStyle: paintingStyle.current,
      })
      if (!isSent) {
        if (isHere.current) await loadWork(roomId)
        return onSubmitted()
      }
      Toast.show(t('trainingCamp:submitSuccess'))
      // The work is with the school now, whatever becomes of these.
      await Promise.allSettled([isHere.current && creationCommentModel.getComment(roomId), taskModel.getList()])
      deviceBus.emit('EVENT_UPDATE_WORKS_REVIEW_STATUS', { roomId })
      onSubmitted()
    } catch (error) {
      console.log('work not submitted, error=', error)
      Toast.show(t('trainingCamp:submitFail'))
    } finally {
      isBusy.current = false
      setIsSubmitting(false)
      deviceBus.emit('EVENT_CREATION_SUBMIT', false)
    }
  }
  const pressSubmit = async () => {
    if (recorder.isRecording) await recorder.stop()
    const { isAbsent, roomId } = creationStatusData
    if (isAbsent !== false || !roomId || roomId === -1) return Toast.show(t('submit:absent'))
    if (!comment.paintingName && !lesson.name) return Toast.show(t('submit:inputName'))
    if (spoken.current) return submit()
    Alert.show({
      content: t('submit:introduce'),
      buttons: [{ text: t('submit:keepRecord') }, { text: t('test:submit'), onPress: submit }],
    })
  }
  return (
    <SlideIn x={size(786)} duration={264} style={styles.tab}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.sheet}>
          <Picture source={sheet} resizeMode="stretch" style={StyleSheet.absoluteFill} />
          <Text bold style={styles.title}>
            {t('submit:title_1')}
          </Text>
          <Touchable
            style={[styles.box, styles.photoBox]}
            onPress={() => (painting ? ImagePreview.show({ source: { uri: painting } }) : choosePhoto())}
            accessibilityLabel={t('submit:title_1')}
          >
            {painting ? (
              <Picture
                source={{ uri: painting }}
                style={styles.photo}
                onLoad={({ source: { width, height } }) => {
                  paintingStyle.current = width > height ? 0 : 1
                }}
              />
            ) : (
              <Picture source={addPhoto} style={styles.addPhoto} />
            )}
          </Touchable>
          {!!painting && !isSubmitting && (
            <View style={styles.corner}>
              <Icon
                source={removePhoto}
                label={t('spoken:remove')}
                style={styles.remove}
                imageStyle={styles.removeMark}
                onPress={() => setPainting('')}
              />
            </View>
          )}
          <Text bold style={styles.title}>
            {t('submit:title_2')}
          </Text>
          <View style={styles.box}>
            {!!introduction && (
              <SlideIn key={introduction} x={size(200)} duration={264} style={styles.voice}>
                <Avatar uri={getStaticUrl(headerSmall)} size={size(56)} />
                <VoicePill url={introduction} width={size(284)} color="#2BCBBA" style={styles.pill} />
              </SlideIn>
            )}
            <RecorderButton {...recorder} hasRecording={!!introduction} onPress={pressRecorder} />
            {!introduction && !recorder.isRecording && <Text style={styles.tips}>{t('submit:tips')}</Text>}
          </View>
          <Button
            large
            title={t('submit:send')}
            disabled={!painting || isSubmitting}
            style={styles.submit}
            onPress={pressSubmit}
          />
        </View>
      </ScrollView>
    </SlideIn>
  )
}

const styles = StyleSheet.create({
  tab: { flex: 1, width: size(786) },
  content: { alignItems: 'center', paddingTop: size(40), paddingBottom: size(48) },
  sheet: { width: size(690), height: size(740), alignItems: 'center', paddingTop: size(40) },
  title: { marginTop: size(24), marginBottom: size(12), color: '#4B4F57', fontSize: size(22) },
  box: {
    width: size(360),
    height: size(216),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: size(2),
    borderStyle: 'dashed',
    borderColor: 'rgba(255, 191, 79, 0.6)',
    borderRadius: size(10),
    backgroundColor: '#FEF7D3',
  },
  photoBox: { overflow: 'hidden' },
  photo: { width: '100%', height: '100%' },
  addPhoto: { width: size(64), height: size(64) },
  // Right after the box: on its upper right corner.
  corner: { width: size(360), height: 0, zIndex: 1 },
  remove: { position: 'absolute', right: size(-26), top: size(-242), width: size(52), height: size(52) },
  removeMark: { width: size(32), height: size(32) },
  voice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(16),
    alignSelf: 'flex-start',
    marginLeft: size(24),
    marginBottom: size(10),
  },
  pill: {
    height: size(44),
    borderTopLeftRadius: size(24),
    borderTopRightRadius: size(24),
    borderBottomRightRadius: size(24),
    backgroundColor: '#DAFFFA',
  },
  tips: { position: 'absolute', bottom: size(16), color: '#B98C4A', fontSize: theme.font_size_sm },
  submit: { width: size(302), height: size(66), marginTop: size(30), backgroundColor: '#FFBF4F' },
})
