import { Hono } from 'hono'
import { html } from 'hono/html'
import { TestQuestionType } from '../../src/core/constants/tests'
import type { TestQuestion } from '../../src/core/models/testModel'
import { page } from '../core/page'
import { refuse } from '../core/replies'
import type { Open } from '../core/school'
import { getLessonTests } from '../demo/english/tests'
import { findLessonInfo } from '../demo/lessonContent'

const writingLine = html`<p style="height:2.5rem;border-bottom:1px solid #c4c8d0"></p>`

/** A question as it can be answered with a pencil; one that has to be heard cannot. */
const print = ({ type, statement, logoUri, options = [], scrambleWords = [] }: TestQuestion) => {
  const picture = logoUri && html`<img src="${logoUri}" alt="" width="120" height="120">`
  if (type === TestQuestionType.SentenceScramble) return html`<li>${scrambleWords.join(' / ')}${writingLine}</li>`
  if (type === TestQuestionType.WordScramble) return html`<li>${picture}<p>${statement?.replaceAll('__', '___')}</p></li>`
  if (type !== TestQuestionType.TextOptions || !statement) return
  return html`<li>${picture}<p>${statement}</p><p>${options.map(({ name }) => `☐ ${name}`).join('   ')}</p></li>`
}

/** What a lesson teaches and its exercises, to be printed. */
export const workbooks = new Hono<Open>()
workbooks.get('/app/lecture-notes/:id', (c) => {
  const { name = '', vocabulary = [], sentence = '', grammarEn } = findLessonInfo(Number(c.req.param('id'))) ?? {}
  if (!vocabulary.length) refuse(404, 'lesson.not.found')
  const words = vocabulary.map(
    (word) =>
      html`<li><img src="${word.logoUri}" alt="" width="90" height="90"> <strong>${word.name}</strong> ${word.sentence}</li>`,
  )
  const sentences = sentence.split('\n').map((line) => html`<li>${line}</li>`)
  return c.html(page({ title: name }, html`<h1>${name}</h1><p>${grammarEn}</p><ul>${words}</ul><ul>${sentences}</ul>`))
})
workbooks.get('/app/workbooks/:id', (c) => {
  const { name, tests } = getLessonTests(Number(c.req.param('id')), false)
  const questions = tests.flatMap((combo) => combo.tests.flatMap((question) => print(question) ?? []))
  if (!questions.length) refuse(404, 'lesson.not.found')
  return c.html(page({ title: name }, html`<h1>${name}</h1><ol>${questions}</ol>`))
})
