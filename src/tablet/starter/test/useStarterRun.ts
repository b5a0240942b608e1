import { StackActions, useNavigation } from '@react-navigation/native'
import { retry } from 'es-toolkit'
import { useEffect, useRef, useState } from 'react'
import { TestType } from '@/core/constants/tests'
import { logLine } from '@/core/diagnostics/logLine'
import { classroomModel } from '@/core/models/classroomModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { useBackKey } from '../../components/popIn'
import { useSaving } from '../../exercises/runner/useSaving'
import { testKinds } from '../../exercises/testKinds'
import { canBeAsked, findCombo, getCombos } from './categories'
import { getQuestions } from './films'
import { getScore, getStars } from './scores'
import type { StarterQuestionResult, StarterRun } from './types'
import { useKeeping } from './usePauses'

/** Leads through the questions of one part, and hands in how they went. */
export const useStarterRun = (run: StarterRun) => {
  const navigation = useNavigation()
  const { courseId, lessonId, category } = run
  const place = { courseId, lessonId }
  const [questions] = useState(() => getQuestions(run).filter((question) => canBeAsked(category, question)))
  const [currentIndex, setCurrentIndex] = useState(0)
  const [isPaused, setIsPaused] = useState(false)
  /** A question is over, and its stars are on their way. */
  const [held, setHeld] = useState<StarterQuestionResult>()
  const [isResultVisible, setIsResultVisible] = useState(false)
  const results = useRef<StarterQuestionResult[]>([])
  const whenGoingOn = useKeeping(isPaused)
  const { isSaving, isAsking, save } = useSaving({ again: 'test:submit' })

  const kind = testKinds[run.testType === TestType.Preview ? TestType.Preview : TestType.Normal]
  const createSending = () => {
    const combo = findCombo(getCombos(run), category)
    const subTests = [...results.current]
    const submission = {
      testSummary: { category: category as 'quiz', score: getScore(subTests), seconds: 0 },
      tests: { testId: combo?.id ?? 0, subTests },
      lessonIds: [],
      testLessonIds: [],
    }
    const send = () =>
      kind.save(place, submission, 0).catch((error) => {
        logLine('saveTest fail,e=', String(error))
        throw error
      })
    // What is saved is done. The marks of the menu may come later.
    const refresh = async () => void retry(() => kind.getSummary(place), { retries: 5, delay: 2000 }).catch(() => {})
    return { answers: submission, send, refresh }
  }
  const onSaveTest = (isSilent = false) => {
    const sending = createSending()
    if (!isSilent) return void save({ ...sending, onSaved: () => setIsResultVisible(true), onGiveUp: quit })
    // The end of the part saves again, and tells when it fails.
    sending
      .send()
      .then(sending.refresh)
      .catch(() => {})
  }

  /** Only the question in front can be over, and only once. */
  const isInFront = ({ testId }: StarterQuestionResult) => questions[results.current.length]?.id === testId
  const take = (result: StarterQuestionResult) => {
    if (!isInFront(result)) return
    results.current.push(result)
    const next = results.current.length
    if (next < questions.length) setCurrentIndex(next)
    else onSaveTest()
  }

  const quit = () => navigation.isFocused() && navigation.goBack()
  // Whoever is asked something else answers that first.
  const pause = () => !isSaving && !isAsking() && setIsPaused(true)
  useBackKey(pause)

  const isInClass = classroomModel.use().isEnter
  // biome-ignore lint/correctness/useExhaustiveDependencies: a class begins once
  useEffect(() => {
    if (!isInClass) return
    // What is saved would go on by itself. Everything else waits until the class is over.
    if (isResultVisible) quit()
    else pause()
  }, [isInClass, isResultVisible])

  const { testSummary } = userLessonModel.use((lessons) => lessons[lessonId]) ?? {}
  const scores: Record<string, unknown> | undefined = testSummary
  const categoryList =
    run.categoryList && scores
      ? run.categoryList.map((entry) => ({ ...entry, done: (scores[entry.category] ?? undefined) !== undefined }))
      : run.categoryList

  return {
    questions,
    currentIndex,
    isPaused,
    isSaving,
    held,
    categoryList,
    /** The stars of the whole part, once it is saved. */
    stars: isResultVisible ? getStars(getScore(results.current)) : undefined,
    pause,
    goOn: () => setIsPaused(false),
    quit,
    goNextQuestion: (result: StarterQuestionResult) => whenGoingOn(() => take(result)),
    onQuestionFinish: (result: StarterQuestionResult) => whenGoingOn(() => isInFront(result) && setHeld(result)),
    onStarsAway: () => whenGoingOn(() => held && take(held)),
    onStarsOver: () =>
      whenGoingOn(() => {
        if (held) take(held)
        setHeld(undefined)
      }),
    onSaveTest,
    changeCategory: (next: string) =>
      navigation.dispatch(StackActions.replace('StarterTestTranslatePage', { ...run, category: next })),
  }
}
