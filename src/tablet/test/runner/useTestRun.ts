/*
 * Runs a test from one combo to the next: it holds the answers of the current stay, hands them in,
 * and tells the screen what to show and where to go next. Answers live in a ref for saving and are
 * copied into state for rendering. Ways out that the learner chooses pass through `leave`, which
 * hands in, asks or lets go; entering a class closes the run directly. After a successful save the
 * fresh summary decides the next combo, and the stars appear if the learner had submitted.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { TestCategory, TestCategoryType, type TestType } from '@/core/constants/tests'
import { eventEmitter } from '@/core/events'
import { classroomModel } from '@/core/models/classroomModel'
import type { Answer, TestCombo, TestInfo } from '@/core/models/testModel'
import { testSummaryModel } from '@/core/models/testSummaryModel'
import { useTexts } from '@/i18n'
import { onBackKey } from '@/platform/backKey'
import { Alert, type AlertReturn, AlertType } from '../../components/alert'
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
} from '../submission'
import { type TestPlace, testKinds } from '../testKinds'

/** What lies over the questions: the name of the next part, the stars of a part that is done, and a reading being prepared. */
type Layer = 'title' | 'stars' | 'reading'

/** One stay in a combo. */
const startCombo = (id: number) => ({
  id,
  startedAt: Date.now(),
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
  const kind = testKinds[testType]
  const place = { courseId, lessonId }
  const combos = testInfo?.tests ?? nothing

  // `comboId` counts only on the first render; later changes go through `changeCombo`.
  const [stay, setStay] = useState(() => startCombo(comboId))
  const [next, setNext] = useState<TestCombo>()
  const [layer, setLayer] = useState<Layer>()
  const [isSaving, setIsSaving] = useState(false)
  const [isSwitchCombo, setIsSwitchCombo] = useState(false)
  /** The answers as of now: a save that was started earlier takes them too. */
  const given = useRef(stay.answers)
  /** The answers that the school has, or did not take. */
  const sent = useRef<Answers>(undefined)
  const refused = useRef<Answers>(undefined)
  // A ref, because `isSaving` changes only with the next render, and a second call before that
  // would save twice.
  const isBusy = useRef(false)
  const dialog = useRef<AlertReturn>(undefined)
  const isAsking = () => !!dialog.current && !dialog.current.isDestroy

  // Undefined until the test info holds a combo with this id. Until then `submit` does nothing and
  // `leave` goes at once.
  const combo = combos.find(({ id }) => id === stay.id)
  const saved = getSavedAnswers(findRecord(testSummaryModel.use().testRecords, stay.id))
  const mode: TestMode = isReviewTest ? 'review' : kind.isExam ? 'exam' : 'practice'
  // A writing combo that already has saved answers counts as complete and shows those. Once it has
  // been handed in during this stay, `stay.isComplete` takes over and the answers of the stay are
  // shown.
  const isWritten = !!combo && isWriting(combo) && !stay.isComplete && Object.keys(saved).length > 0
  const isComplete = stay.isComplete || isWritten
  const isDone = isComplete || mode === 'review'
  const answers = mode === 'review' || isWritten ? saved : stay.answers

  const answer = (questionId: number, newAnswer?: Answer) => {
    // Each change makes a new object and never alters the old one. `sent` and `refused` compare by
    // identity, so changing the answers in place would make new ones look as if they had been sent
    // already. Without a new answer the entry is removed.
    const { [questionId]: _, ...others } = given.current
    given.current = newAnswer ? { ...others, [questionId]: newAnswer } : others
    setStay((last) => ({ ...last, answers: given.current }))
  }

  /** Saves the combo and learns what is left. Whatever has reached the school is not sent again. */
  const handIn = async (done: TestCombo, seconds: number, fluency: number | undefined, after: () => void) => {
    if (isBusy.current) return
    isBusy.current = true
    const current = given.current
    setIsSaving(true)
    try {
      // If saving worked but fetching the summary failed, a retry finds the same object in `sent`
      // and fetches only the summary. Answers changed since then are a new object and are sent.
      if (sent.current !== current) await kind.save(place, createSubmission(done, current, seconds, fluency), combos.length)
      sent.current = current
      const summary = await kind.getSummary(place)
      testSummaryModel.setSummary(summary)
      setNext(findNextCombo(combos, done.id, summary))
      setStay((last) => ({ ...last, isComplete: true }))
      // Must come last: when the learner is changing combos, `after` replaces the stay with a
      // fresh one. Marking the stay complete after that would close the new combo before it began.
      after()
    } catch {
      // Remembered so that `leave` asks the next time instead of trying the same answers again. A
      // retry from the dialog keeps the original `seconds`, so time spent on the dialog is not
      // counted.
      refused.current = current
      dialog.current = Alert.show({
        type: AlertType.Despair,
        title: t('common:hint'),
        content: t('test:saveFail'),
        buttons: [
          { text: t('common:cancel') },
          { text: t('common:confirm'), onPress: () => handIn(done, seconds, fluency, after) },
        ],
      })
    } finally {
      isBusy.current = false
      setIsSaving(false)
    }
  }
  const getSeconds = () => (Date.now() - stay.startedAt) / 1000

  const submit = (fluency?: number) => {
    if (!combo || isSaving || isDone || isAsking()) return
    const save = () => handIn(combo, getSeconds(), fluency, () => setLayer('stars'))
    // Practice is saved right away, while an exam or a text needs a confirmation first. The
    // seconds are taken when `save` runs, so they include the time until the learner confirms.
    if (mode !== 'exam' && !isWriting(combo)) return save()
    dialog.current = Alert.show({
      content: t('test:confirmSaveResult'),
      buttons: [{ text: t('common:cancel') }, { text: t('common:confirm'), onPress: save }],
    })
  }

  /** Nothing that was answered is lost without a word. What only waits to be handed in is handed in first. */
  const leave = (go: () => void) => {
    eventEmitter.emit('EVENT_TEST_STOP_AUTO_NEXT')
    // Reads the ref, so even an answer that has not been rendered yet counts. A finished combo
    // gives 0 and can be left freely.
    const progress = combo && !isDone ? getAnswerProgress(combo, given.current) : 0
    if (!combo || !progress) return go()
    const isOurs = mode === 'practice' && !isWriting(combo) && refused.current !== given.current
    // In practice, five answers out of five are handed in and `go` runs only after that has
    // worked. With three out of five, or after a refusal of these same answers, the learner is
    // asked instead.
    if (progress === 1 && isOurs) return handIn(combo, getSeconds(), undefined, go)
    dialog.current = Alert.show({
      type: AlertType.Despair,
      title: t('common:hint'),
      content: t(mode === 'exam' ? 'test:testLostDesc2' : 'test:testLostDesc1'),
      buttons: [{ text: t('test:quit'), onPress: go }, { text: t('test:continue') }],
    })
  }
  /** A teacher may have answered to a text since. */
  const refreshWriting = () => combo && isWriting(combo) && reloadRecords(testType, place)

  const close = () => {
    if (isSaving || isAsking()) return
    leave(() => {
      refreshWriting()
      navigation.goBack()
    })
  }
  const changeCombo = (id: number) => {
    if (id === stay.id || isSaving) return
    leave(() => {
      refreshWriting()
      // Cleared only inside the callback, because handing in the old combo still reads these
      // answers.
      given.current = {}
      setStay(startCombo(id))
      setIsSwitchCombo(true)
      setLayer('title')
      eventEmitter.emit('EVENT_TEST_HIDE_AUTO_GUIDE')
    })
  }

  // The back key handler is registered once, but `close` is a new function on each render. Through
  // the ref the handler sees the current combo and answers instead of those of the first render.
  const closeOnBack = useRef(close)
  closeOnBack.current = close
  useEffect(
    () =>
      onBackKey(() => {
        closeOnBack.current()
        return true
      }),
    [],
  )

  const isInClass = classroomModel.use().isEnter
  useEffect(() => {
    if (!isInClass) return
    // An open dialog is removed before going back, so that it does not stay over the next screen.
    // This way out does not pass through `leave`, so no question is asked.
    dialog.current?.sibling.destroy()
    navigation.goBack()
  }, [isInClass, navigation])

  const getWayOn = () => {
    if (!isDone) return
    // `next` is set by a save and still names the current combo after moving on to it. In that
    // case, or with nothing left, the way on is to close.
    if (mode === 'review' || !next || next.id === stay.id) return { title: t('test:close'), go: close }
    const category = t(TestCategory[getCategory(next) as keyof typeof TestCategory] ?? 'test:reading')
    return { title: t('test:nextCombo', { category }), go: () => changeCombo(next.id) }
  }

  return {
    combo,
    mode,
    answers,
    isComplete,
    isSaving,
    isSwitchCombo,
    layer,
    /** How far the learner is in the combo, from 0 to 1. */
    progress: combo && !isDone ? getAnswerProgress(combo, answers) : 1,
    storyProgress: isDone ? 1 : stay.storyProgress,
    isListeningAgain: stay.isListeningAgain,
    wayOn: getWayOn(),
    answer,
    submit,
    close,
    changeCombo,
    // Keeps the furthest point: after 0.6, a report of 0.4 leaves it at 0.6.
    showStoryProgress: (storyProgress: number) =>
      setStay((last) => ({ ...last, storyProgress: Math.max(last.storyProgress, storyProgress) })),
    // The title simply goes away. The stars of a fluency combo give way to the reading layer, and
    // closing that one switches on listening again; for other combos nothing follows the stars.
    closeLayer: () => {
      const isRead = layer === 'stars' && combo && getCategory(combo) === TestCategoryType.Fluency
      setLayer(isRead ? 'reading' : undefined)
      if (layer === 'reading') setStay((last) => ({ ...last, isListeningAgain: true }))
    },
  }
}
export type TestRun = ReturnType<typeof useTestRun>
