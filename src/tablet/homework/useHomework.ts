import { useNavigation } from '@react-navigation/native'
import { isEmptyObject } from 'es-toolkit'
import { useEffect, useRef, useState } from 'react'
import { AppId } from '@/core/constants/subjects'
import { TestStatus, type TestType } from '@/core/constants/tests'
import { unsentWork } from '@/core/files/unsentWork'
import { createOnceOnly, lookTwice } from '@/core/http'
import { appIdModel } from '@/core/models/appIdModel'
import { useClassStart } from '@/core/models/classroomModel'
import { userModel } from '@/core/models/userModel'
import { useNewest } from '@/platform/useNewest'
import { clearOverlays } from '../components/overlay'
import { useAskAnew } from '../components/page'
import { useBackKey } from '../components/popIn'
import { useSaving } from '../exercises/runner/useSaving'
import { type TestPlace, testKinds } from '../exercises/testKinds'
import { isRecording } from './answers/storing'
import type { HomeworkTest } from './exercise'
import {
  createHomework,
  findHomework,
  getAnswers,
  type HomeworkAnswers,
  type HomeworkRecord,
  hasAnswers,
  isAnswered,
} from './record'

export type HomeworkOptions = {
  tests: [HomeworkTest, ...HomeworkTest[]]
  records: HomeworkRecord[]
  /** Where the learner had the lesson, and with whom. */
  room?: { roomId: number; teacherId: number }
  place: TestPlace
  testType: TestType.Normal | TestType.Preview
  appId: AppId
}

/** How the homework stands after it was handed in, or with the teacher's answer that came before that. */
type Outcome = { record?: HomeworkRecord; isTaken: boolean }

/** When the next test comes after an answer, in milliseconds. */
const pause = 500

const question = {
  title: undefined,
  content: 'homework:saveFailed',
  giveUp: 'homework:cancel',
  again: 'homework:again',
} as const

/**
 * Leads through a homework. An answer is handed in as soon as it is given; until the school has it, it is a draft: a file on
 * the device, or one that is stored and not handed in.
 */
export const useHomework = ({ tests, records, room, place, testType, appId }: HomeworkOptions) => {
  const navigation = useNavigation()
  const [learner] = useState(() => userModel.get().id)
  const toTask = (testId: number) => `${learner}-homework-${testId}`
  const { save, getSummary, getRecords } = testKinds[testType]
  const find = (list: HomeworkRecord[]) => findHomework(list, tests[0].id, place.lessonId)
  const [record, setRecord] = useState(() => find(records))
  const [drafts, setDrafts] = useState<Record<number, string | undefined>>({})
  const [shownId, setShownId] = useState(tests[0].id)
  const [isCelebrating, setIsCelebrating] = useState(false)
  const [openedAt] = useState(Date.now)
  const saving = useSaving(question)
  const asked = useRef(0)
  const walk = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(walk.current), [])

  const answers = getAnswers(record)
  // A film takes its time: what the school has may have changed since the learner chose it.
  const latest = useNewest(record)
  const index = tests.findIndex(({ id }) => id === shownId)
  const keep = (testId: number, draft?: string) => setDrafts((last) => ({ ...last, [testId]: draft }))
  const show = (id: number) => {
    clearTimeout(walk.current)
    setShownId(id)
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: what was recorded before, and is not with the school, waits again
  useEffect(() => {
    for (const { id } of tests) {
      unsentWork
        .find(toTask(id), answers[id]?.result)
        .then((unsent) => unsent && setDrafts((last) => ({ [id]: unsent[0], ...last })))
    }
  }, [])

  const getRecord = async () => find((await getRecords?.(place)) ?? [])

  /** The lesson's own pages show the new state, too. Only the newest answer of the school counts. */
  const reload = async () => {
    asked.current += 1
    const number = asked.current
    await getSummary(place).catch(() => {})
    const fresh = await getRecord().catch(() => undefined)
    if (fresh && number === asked.current) setRecord(fresh)
  }

  /**
   * Puts what is new over what the school has by now, since another tablet may have added to it. An answer of the teacher that
   * the learner has not seen is left alone, and comes back in place of the new state.
   */
  const send = async (given: HomeworkAnswers): Promise<Outcome> => {
    const hasArrived = (known?: HomeworkRecord) =>
      // A quick teacher may have read it by now.
      !!known && known.status !== TestStatus.Resubmit && hasAnswers(known, given)
    const known = await lookTwice(getRecord)
    if (!isEmptyObject(given) && hasArrived(known)) return { record: known, isTaken: true }
    if (known && isAnswered(known, latest.current)) return { record: known, isTaken: false }

    const all = { ...getAnswers(latest.current), ...getAnswers(known), ...given }
    const submission = createHomework(all, (Date.now() - openedAt) / 1000, room)
    await createOnceOnly()(
      () => save(place, { ...submission, appId: appId === AppId.English ? appIdModel.get().appId : appId }, tests.length),
      async () => hasArrived(await getRecord()),
    )
    return { record: { ...submission.tests, lessonId: place.lessonId, status: TestStatus.WaitReview }, isTaken: true }
  }

  const handIn = (given: HomeworkAnswers, onTaken: (record?: HomeworkRecord) => void, onLeft?: () => void) => {
    // What is on its way was said before.
    asked.current += 1
    let outcome: Outcome = { isTaken: false }
    return saving.save({
      answers: given,
      send: async () => {
        outcome = await send(given)
      },
      refresh: async () => outcome,
      onSaved: ({ record, isTaken }) => {
        setRecord(record)
        if (isTaken) onTaken(record)
        else onLeft?.()
        reload()
      },
      onGiveUp: () => {
        onLeft?.()
        // The school may have it all the same.
        reload()
      },
    })
  }

  /** Takes a file that the school's store has. */
  const answer = (testId: number, result: string) => {
    // A film takes its time: another child may have taken the tablet meanwhile.
    if (userModel.get().id !== learner) return
    const next = tests[tests.findIndex(({ id }) => id === testId) + 1]
    const goOn = (saved?: HomeworkRecord) => {
      keep(testId)
      unsentWork.forget(toTask(testId))
      if (next && !getAnswers(saved)[next.id]) walk.current = setTimeout(() => show(next.id), pause)
    }
    // A voice can't be chosen from an album again: it waits to be handed in.
    const giveUp = () => keep(testId, isRecording(result) ? result : undefined)
    keep(testId, result)
    handIn({ [testId]: { result } }, goOn, giveUp)
  }

  const close = () => {
    if (!saving.isSaving && !saving.isAsking() && navigation.isFocused()) navigation.goBack()
  }
  useBackKey(close)
  // A teacher may have answered overnight.
  useAskAnew(reload)

  useClassStart(() => {
    // Above all the camera, which the class needs.
    clearOverlays()
    navigation.goBack()
  })

  const given = answers[shownId]?.result
  const draft = drafts[shownId]
  /** The school has it, or the teacher has had the last word. */
  const isSettled = !!given && (given === draft || record?.status === TestStatus.Review)
  return {
    test: tests[index] ?? tests[0],
    index,
    record,
    answers,
    draft: isSettled ? undefined : draft,
    isLast: tests.length > 1 && index === tests.length - 1,
    isComplete: tests.every(({ id }) => answers[id]),
    isSaving: saving.isSaving,
    isCelebrating,
    show,
    answer,
    keep,
    /** Until the school has the recording, whoever made it finds it here. */
    remember: (testId: number, path: string) =>
      unsentWork.keep(toTask(testId), [path], getAnswers(latest.current)[testId]?.result),
    submit: () => handIn({}, () => setIsCelebrating(true)),
    close,
  }
}
export type Homework = ReturnType<typeof useHomework>
