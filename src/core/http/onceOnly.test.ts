import { ApiFailure } from '.'
import { createOnceOnly } from './onceOnly'

const lost = new ApiFailure('offline')
const refused = new ApiFailure('too few coins', { httpStatus: 400 })
const yes = async () => true
const no = async () => false
const lineIsDown = () => Promise.reject(lost)

test.each([
  { name: 'what arrived without an answer is done', first: lost, look: [yes], fails: false, sent: 1 },
  { name: 'what did not arrive is sent again', first: lost, look: [no, no], fails: true, sent: 2 },
  { name: 'as long as nobody can look, a second try looks first', first: lost, look: [lineIsDown, yes], fails: true, sent: 1 },
  { name: 'a refusal is an answer', first: refused, look: [no], fails: true, sent: 2 },
  { name: 'what is refused because it has already been done is done', first: refused, look: [yes], fails: false, sent: 1 },
])('$name', async ({ first, look, fails, sent }) => {
  const once = createOnceOnly()
  const send = jest.fn(async () => {}).mockRejectedValueOnce(first)
  const hasHappened = jest.fn(no)
  for (const answer of look) hasHappened.mockImplementationOnce(answer)
  const attempt = once(send, hasHappened)
  if (fails) {
    await expect(attempt).rejects.toBe(first)
    await once(send, hasHappened)
  } else await attempt
  expect(send).toHaveBeenCalledTimes(sent)
  expect(hasHappened).toHaveBeenCalledTimes(look.length)
})
