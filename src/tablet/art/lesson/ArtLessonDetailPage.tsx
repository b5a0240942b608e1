import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { FIREBASE_SCREEN_LESSON_DETAIL } from '@/core/analytics'
import { isFinishedLesson, WORKS_STATUS } from '@/core/constants/lessons'
import { PageColor } from '@/core/constants/pageColors'
import { deviceBus } from '@/core/events'
import { lessonModel } from '@/core/models/lessonModel'
import { taskModel } from '@/core/models/taskModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { sharedAudioPlayer } from '@/core/sound/sharedAudioPlayer'
import { useFetch } from '@/core/useFetch'
import { getStaticUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import { useWindowSize } from '@/platform/screen'
import { useIsHere } from '@/platform/useIsHere'
import { BasePage, useAskAnew } from '../../components/page'
import { Picture } from '../../components/picture'
import { Tiles } from '../../components/picture/Tiles'
import { SlideIn } from '../../components/slideIn'
import { size } from '../../components/theme'
import { Toast } from '../../components/toast'
import { CommentsTab } from './CommentsTab'
import {
  type CreationStatusData,
  creationCommentModel,
  creationCommentTeacherModel,
  creationStatusModel,
  loadWork,
} from './creationModels'
import { PrepareTab } from './PrepareTab'
import { ReferencePictures } from './ReferencePictures'
import { BUTTON_TYPE, SideTabs } from './SideTabs'
import { StepVideoTab } from './StepVideoTab'

const { STUDENT_DRAFT, STUDENT_SUBMIT, COMMENT_READY } = WORKS_STATUS

const forget = () => {
  for (const model of [creationStatusModel, creationCommentModel, creationCommentTeacherModel]) model.clear()
}

/** Where the learner had the lesson, and the work that belongs to it. */
const loadStanding = async (lessonId: number, given?: CreationStatusData) => {
  const { response: latest } = await creationStatusModel.getStatus(lessonId)
  const { roomId, isAbsent } = given ?? { ...latest, isAbsent: latest.isAbsent || !latest.roomId }
  if (!roomId || roomId === -1 || isAbsent) return forget()
  await loadWork(roomId)
}

const load = async (lessonId: number, isHere: { current: boolean }, given?: CreationStatusData) => {
  // What was shown of another lesson, or still comes, does not belong here.
  forget()
  const { response: lesson } = await lessonModel.getLesson(lessonId)
  // The next lesson may have begun to load its own work.
  if (!isHere.current) return
  const courseId = lesson.chapter?.course.id
  if (courseId) userLessonModel.getLesson(courseId, lessonId)
  await loadStanding(lessonId, given)
}

/** Whoever looks at a finished review has read it, which ends a task. */
const useReadComment = (isShown: boolean) => {
  const { status, roomId } = creationCommentModel.use()
  useEffect(() => {
    if (!isShown || status !== COMMENT_READY || !roomId) return
    taskModel.markCommentRead(roomId).then(
      () => taskModel.getList(),
      () => {},
    )
  }, [isShown, status, roomId])
}

type ArtLessonDetailPageProps = {
  lessonId: number
  defaultTabKey?: BUTTON_TYPE
  levelColor?: string
  /** Decides where the lesson was held, in place of what the school knows as the latest. */
  creationStatusData?: CreationStatusData
}

/** One lesson in art: its materials, how the painting is made, and the learner's own work. */
export default function ArtLessonDetailPage({
  lessonId,
  defaultTabKey = BUTTON_TYPE.PREPARE,
  levelColor = PageColor.HomePage,
  creationStatusData,
}: ArtLessonDetailPageProps) {
  const t = useTexts()
  const navigation = useNavigation()
  const window = useWindowSize()
  const [activeTab, setActiveTab] = useState(defaultTabKey)
  const [isBusy, setIsBusy] = useState(false)
  const isHere = useIsHere()
  const state = useFetch(() => load(lessonId, isHere, creationStatusData))
  const lesson = lessonModel.useLesson(lessonId)
  const progress = userLessonModel.use((lessons) => lessons[lessonId]?.status)
  const latest = creationStatusModel.use()
  const work = creationStatusData ?? latest

  useEffect(() => deviceBus.on('EVENT_CREATION_SUBMIT', setIsBusy), [])
  useEffect(() => ReferencePictures.hide, [])
  const isReviewShown = state.ready && activeTab === BUTTON_TYPE.COMMENTS
  useReadComment(isReviewShown)
  // After its class the work can be handed in, and a teacher may answer overnight.
  useAskAnew(() => {
    if (!state.ready) return
    const courseId = lesson?.chapter?.course.id
    if (courseId) userLessonModel.getLesson(courseId, lessonId, false)
    return loadStanding(lessonId, creationStatusData)
  })
  /** What the learner has put into the work stays until the lesson is left, whatever else is looked at. */
  const isWorkOpen = useRef(false)
  isWorkOpen.current ||= activeTab === BUTTON_TYPE.COMMENTS

  const choose = (type: BUTTON_TYPE) => {
    ReferencePictures.hide()
    if (type !== BUTTON_TYPE.PREPARE && !isFinishedLesson(progress)) return Toast.show(t('lesson:doneTips'))
    sharedAudioPlayer.destroy()
    setActiveTab(type)
  }
  const leave = () => {
    ReferencePictures.hide()
    navigation.goBack()
  }

  const isInReview = isReviewShown && work.status !== STUDENT_DRAFT && work.status !== STUDENT_SUBMIT
  const drawGround = () => {
    const ground = getStaticUrl(isInReview ? lesson?.picForCommentUri : lesson?.picForMateriaUri)
    if (!state.ready || !ground) return null
    if (!isInReview) return <Tiles source={{ uri: ground }} side={size(240)} />
    const large = { left: -0.2 * window.width, width: 1.4 * window.width, height: 1.4 * window.height }
    return (
      <View style={styles.ground}>
        <Picture source={{ uri: ground }} resizeMode="cover" style={[styles.picture, large]} />
      </View>
    )
  }
  return (
    <BasePage
      backgroundProps={{ color: levelColor }}
      renderBackgroundImage={drawGround}
      navBarProps={{ onlyLeftButton: true, onLeftPress: leave }}
      contentContainerStyle={styles.content}
      showSpin={state.loading || isBusy}
      spinType={state.loading ? 'custom' : 'system'}
      load={state}
      firebaseScreen={FIREBASE_SCREEN_LESSON_DETAIL}
    >
      <SlideIn x={size(-326)} duration={264} style={styles.side}>
        <Picture source={{ uri: getStaticUrl(lesson?.coverUri) }} resizeMode="stretch" style={StyleSheet.absoluteFill} />
        <SideTabs active={activeTab} onPress={choose} />
      </SlideIn>
      {lesson && (
        <View style={styles.body}>
          {activeTab === BUTTON_TYPE.PREPARE && <PrepareTab lesson={lesson} />}
          {activeTab === BUTTON_TYPE.VIDEO && <StepVideoTab lesson={lesson} />}
          {isWorkOpen.current && (
            <View style={[styles.body, activeTab !== BUTTON_TYPE.COMMENTS && styles.behind]}>
              <CommentsTab lesson={lesson} creationStatusData={work} isShown={activeTab === BUTTON_TYPE.COMMENTS} />
            </View>
          )}
        </View>
      )}
    </BasePage>
  )
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  picture: { position: 'absolute', top: 0 },
  content: { flexDirection: 'row' },
  side: { width: size(326), height: '100%' },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  behind: { display: 'none' },
})
