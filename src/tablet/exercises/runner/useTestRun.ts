import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { TestCategoryType, type TestType } from '@/core/constants/tests'
import { eventEmitter } from '@/core/events'
import { lookTwice } from '@/core/http'
import { useClassStart } from '@/core/models/classroomModel'
import type { Answer, TestCombo, TestInfo } from '@/core/models/testModel'
import { testSummaryModel } from '@/core/models/testSummaryModel'
import { useTexts } from '@/i18n'
import { Alert, type AlertOptions, type AlertReturn, AlertType } from '../../components/alert'
import { clearOverlays } from '../../components/overlay'
import { useAskAnew } from '../../components/page'
import { useBackKey } from '../../components/popIn'
import { getCategoryTitle } from '../categories'
import { reloadRecords } from '../loadTest'
import type { TestMode } from '../question/types'
import {
  type Answers,
  createSubmission,
  findNextCombo,
  findRecord,
  getAnswerProgress,
  getCategory,
  getSavedAnswers,
  isWriting,
  settleSummary,
} from '../submission'
import { type TestPlace, testKinds } from '../testKinds'
import { useSaving } from './useSaving'

/** What lies over the questions: the name of the next part, the stars of a part that is done, and a reading being prepared. */
type Layer = 'title' | 'stars' | 'reading'

/** One stay in a combo. */
const enterCombo = (id: number) => ({
  id,
  enteredAt: Date.now(),
  answers: {} as Answers,
  storyProgress: 0,
  isComplete: false,
  isListeningAgain: false,
})

const nothing: TestCombo[] = []

type TestRunOptions = TestPlace & { testType: TestType; testInfo?: TestInfo; comboId?: number; isReviewTest?: boolean }

/** Leads from combo to combo, keeps the answers and hands them in. */
export const useTestRun = ({ testType, testInfo, isReviewTest, courseId, lessonId, comboId = 0 }: TestRunOptions) => {
  const t = useTexts()
  const navigation = useNavigation()
  const place = { courseId, lessonId }
  const combos = testInfo?.tests ?? nothing
  const test = { ...place, testType, isReviewTest }
  const standing = testSummaryModel.useTest(test)
  const { isSaving, save, isSent, isRefused, isAsking: isAskingAgain } = useSaving()

  const [stay, setStay] = useState(() => enterCombo(comboId))
  const [next, setNext] = useState<TestCombo>()
  const [layer, setLayer] = useState<Layer>()
  const [isSwitchCombo, setIsSwitchCombo] = useState(false)
  /** The answers as of now, also for what was begun before the last one. */
  const given = useRef(stay.answers)
  const question = useRef<AlertReturn>(undefined)

  const combo = combos.find(({ id }) => id === stay.id)
  const isText = !!combo && isWriting(combo)
  const record = findRecord(standing.testRecords, stay.id)
  const saved = getSavedAnswers(record)
  const mode: TestMode = isReviewTest ? 'review' : testKinds[testType].isExam ? 'exam' : 'practice'
  /** A text that was handed in some other day, or on another tablet, waits for its teacher. */
  const isWaiting = isText && Object.keys(saved).length > 0
  const isComplete = stay.isComplete || isWaiting
  const isDone = isComplete || mode === 'review'
  const answers = mode === 'review' || isWaiting ? saved : stay.answers

  const answer = (questionId: number, newAnswer?: Answer) => {
    const { [questionId]: _, ...others } = given.current
    given.current = newAnswer ? { ...others, [questionId]: newAnswer } : others
    setStay((last) => ({ ...last, answers: given.current }))
  }

  const ask = (options: AlertOptions) => {
    question.current = Alert.show(options)
  }
  const isAsking = () => isAskingAgain() || (!!question.current && !question.current.isDestroy)

  /** What the school has of a text by now. A teacher may have answered to it, so it stays. */
  const findText = async (done: TestCombo) => {
    if (!isWriting(done)) return
    const records = (await lookTwice(async () => testKinds[testType].getRecords?.(place))) ?? []
    testSummaryModel.setRecords(test, records)
    return getSavedAnswers(findRecord(records, done.id))[done.id]?.result
  }

  const handIn = (done: TestCombo, after: () => void, fluency?: number) => {
    const kind = testKinds[testType]
    const answers = given.current
    const submission = createSubmission(done, answers, (Date.now() - stay.enteredAt) / 1000, fluency)
    let text: unknown
    return save({
      answers,
      send: async () => {
        text = await findText(done)
        if (!text) await kind.save(place, submission, combos.length)
      },
      refresh: async () => settleSummary({ ...testInfo, tests: combos }, await kind.getSummary(place)),
      onSaved: (summary) => {
        testSummaryModel.setSummary(test, summary)
        setNext(findNextCombo(combos, done.id, summary))
        setStay((last) => ({ ...last, isComplete: true }))
        if (!text || text === answers[done.id]?.result) after()
      },
    })
  }
  const submit = (fluency?: number) => {
    if (!combo || isDone || isAsking()) return
    const handInNow = () => handIn(combo, () => setLayer('stars'), fluency)
    if (mode === 'practice' && !isText) return handInNow()
    ask({
      content: t('test:confirmSaveResult'),
      buttons: [{ text: t('common:cancel') }, { text: t('common:confirm'), onPress: handInNow }],
    })
  }

  /** Nothing that was answered is lost without a word. What only waits to be handed in is handed in first. */
  const leave = (go: () => void) => {
    if (isSaving || isAsking()) return
    eventEmitter.emit('EVENT_TEST_STOP_AUTO_NEXT')
    const leaveCombo = () => {
      // A teacher may have answered to a text since.
      if (isText) reloadRecords(test)
      go()
    }
    const progress = combo && !isDone ? getAnswerProgress(combo, given.current) : 0
    if (!combo || !progress || isSent(given.current)) return leaveCombo()
    if (progress === 1 && mode === 'practice' && !isText && !isRefused(given.current)) return handIn(combo, leaveCombo)
    ask({
      type: AlertType.Despair,
      title: t('common:hint'),
      content: t(mode === 'exam' ? 'test:testLostDesc2' : 'test:testLostDesc1'),
      buttons: [{ text: t('test:quit'), onPress: leaveCombo }, { text: t('test:continue') }],
    })
  }
  // A second press, while the page slides away, would close the one below it.
  const close = () => leave(() => navigation.isFocused() && navigation.goBack())
  const changeCombo = (id: number) => {
    if (id === stay.id) return
    leave(() => {
      given.current = {}
      setStay(enterCombo(id))
      setIsSwitchCombo(true)
      setLayer('title')
      eventEmitter.emit('EVENT_TEST_HIDE_AUTO_GUIDE')
    })
  }

  useBackKey(close)
  // A text that is still being written is looked for when it is handed in.
  useAskAnew(() => isText && isDone && reloadRecords(test))

  useClassStart(() => {
    clearOverlays()
    navigation.goBack()
  })

  const getWayOn = () => {
    if (!isDone) return
    if (mode === 'review' || !next || next.id === stay.id) return { title: t('test:close'), go: close }
    return { title: t('test:nextCombo', { category: t(getCategoryTitle(next)) }), go: () => changeCombo(next.id) }
  }

  return {
    combo,
    standing,
    /** What the school has of the combo, and what the teacher says to it. */
    record,
    mode,
    answers,
    isComplete,
    isSaving,
    isSwitchCombo,
    isListeningAgain: stay.isListeningAgain,
    layer,
    /** How far the learner is in the combo, from 0 to 1. */
    progress: isDone ? 1 : combo && !isText ? getAnswerProgress(combo, answers) : 0,
    storyProgress: isDone ? 1 : stay.storyProgress,
    wayOn: getWayOn(),
    answer,
    submit,
    close,
    changeCombo,
    showStoryProgress: (storyProgress: number) =>
      setStay((last) => ({ ...last, storyProgress: Math.max(last.storyProgress, storyProgress) })),
    closeLayer: () => {
      const wasRead = layer === 'stars' && combo && getCategory(combo) === TestCategoryType.Fluency
      setLayer(wasRead ? 'reading' : undefined)
      if (layer === 'reading') setStay((last) => ({ ...last, isListeningAgain: true }))
    },
  }
}
export type TestRun = ReturnType<typeof useTestRun>
