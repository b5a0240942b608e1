import type { Context } from 'hono'
import { Hono } from 'hono'
import { html } from 'hono/html'
import { TestStatus } from '../../src/core/constants/tests'
import type { TestSubmission } from '../../src/core/models/testModel'
import { page } from '../core/page'
import type { Learner, ScoredAnswers } from '../core/records'
import { done, readBody, refuse } from '../core/replies'
import { fromHere, type Open, type School, type SignedIn } from '../core/school'
import { advanceTasks } from '../core/tasks'
import { getReader, toNames, type Words } from '../core/words'
import { practices } from '../demo/classTasks'
import { getReview } from '../demo/homework'
import { getHomework } from '../demo/homework/tasks'
import { findOrBegin, needCourse } from './courses'

const getLessonId = (c: Context) => Number(c.req.param('lessonId'))

/** The files that were handed in, with whole addresses. */
export const showHomework = (c: Context, records: ScoredAnswers[]) => {
  const toAddress = (result: unknown) => (typeof result === 'string' ? new URL(result, c.req.url).href : result)
  return records.map((record) => ({
    ...record,
    subTests: record.subTests.map((answer) => ({ ...answer, result: toAddress(answer.result) })),
  }))
}

/** Every answer is handed in by itself; a teacher reads them when they are all there. */
const isWhole = ({ lessonId, subTests }: Pick<ScoredAnswers, 'lessonId' | 'subTests'>) =>
  subTests.length === getHomework(lessonId)?.testv2.length

/** Homework comes as one record, which takes the place of the one before, and waits for a teacher. */
export const keepHomework = async (c: Context<SignedIn>, { testv2: tests }: NonNullable<ReturnType<typeof getHomework>>) => {
  const { learner, school } = c.var
  const lessonId = getLessonId(c)
  const { tests: given } = (await readBody(c)) as Partial<TestSubmission>
  const isAnswer = ({ testId, result }: TestSubmission['tests']['subTests'][number]) =>
    tests.some((test) => test.id === testId) && typeof result === 'string' && URL.canParse(result)
  if (!given?.subTests?.length || !given.subTests.every(isAnswer)) refuse(400, 'invalid.request')

  const { answers } = needCourse(c)
  const unscored = { score: 100, category: '', lessonIds: [], testLessonIds: [] }
  const record = { ...given, ...unscored, status: TestStatus.WaitReview, lessonId }
  answers[`tests/${lessonId}`] = [{ ...record, waitsSince: isWhole(record) ? school.clock.now() : undefined }]

  const progress = Math.round((100 * given.subTests.length) / tests.length)
  Object.assign(findOrBegin(c), { testProgress: progress, testSummary: { progress } })
  const isAsked = ({ taskId, params }: Learner['tasks'][number]) => practices.includes(taskId) && params.lessonId === lessonId
  advanceTasks(learner, isAsked, { progress })
  return done(c)
}

type Handed = { learner: Learner; record: ScoredAnswers }
const listWaiting = ({ accounts }: School): Handed[] =>
  accounts
    .flatMap(({ learners }) => learners)
    .flatMap((learner) =>
      learner.courses
        .flatMap(({ answers }) => Object.values(answers).flat())
        .filter((record) => record.status === TestStatus.WaitReview && isWhole(record))
        .map((record) => ({ learner, record })),
    )

/** A photo, a voice or a film, to be looked at right there. */
const toAnswer = ({ result }: ScoredAnswers['subTests'][number]) => {
  const address = String(result)
  if (/\.(mp3|wav)$/i.test(address)) return html`<audio controls preload="metadata" src="${address}"></audio>`
  if (/\.(mp4|mov|webm)$/i.test(address)) return html`<video controls preload="metadata" src="${address}"></video>`
  return html`<a href="${address}" target="_blank"><img src="${address}" alt=""></a>`
}

const toSheet = ({ learner: { profile }, record: { lessonId, subTests } }: Handed, say: (words: Words) => string) => {
  return html`<article>
    <h2>${say(toNames(profile))}<small>${getHomework(lessonId)?.name}</small></h2>
    <div class="answers">${subTests.map(toAnswer)}</div>
    <form method="post">
      <input type="hidden" name="learner" value="${profile.id}"><input type="hidden" name="lesson" value="${lessonId}">
      <button name="status" value="${TestStatus.Review}">${say({ cn: '写点评', en: 'Review' })}</button>
      <button class="other" name="status" value="${TestStatus.Resubmit}">
        ${say({ cn: '请重新提交', en: 'Ask for another try' })}
      </button>
    </form>
  </article>`
}

/** The teachers' desk: whoever tries the app answers the homework that lies there. */
export const teachersDesk = new Hono<Open>()
  .get('/teacher', fromHere, (c) => {
    const { language, say } = getReader(c)
    const list = listWaiting(c.var.school)
    const title = say({ cn: '等待点评的作业', en: 'Homework' })
    const empty = say({ cn: '作业都点评完了。', en: 'No homework is waiting.' })
    const sheets = list.length ? list.map((handed) => toSheet(handed, say)) : html`<article>${empty}</article>`
    return c.html(page({ title, language, className: 'desk' }, html`<main><h1>${title}</h1>${sheets}</main>`))
  })
  .post('/teacher', fromHere, async (c) => {
    const { learner, lesson, status } = await c.req.parseBody()
    const isAsked = (handed: Handed) => handed.learner.profile.id === Number(learner) && handed.record.lessonId === Number(lesson)
    const { record } = listWaiting(c.var.school).find(isAsked) ?? refuse(404, 'homework.not.found')
    const verdict = Number(status) === TestStatus.Resubmit ? TestStatus.Resubmit : TestStatus.Review
    Object.assign(record, getReview(record.lessonId, verdict))
    return c.redirect('/teacher', 303)
  })
