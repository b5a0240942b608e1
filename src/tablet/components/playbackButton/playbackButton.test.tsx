import { act, fireEvent, render, screen } from '@testing-library/react'
import { LessonStatus } from '@/core/constants/lessons'
import { userModel } from '@/core/models/userModel'
import { setCountryByStorage, setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { OverlayHost } from '../overlay'
import { Text } from '../text'
import { connectReplay, PlaybackButton } from '.'

const { Done, Skipped, Booked } = LessonStatus
const english = 0
beforeAll(() => setLanguage('en'))
const hybrid = 15

test.each([
  // country, member, status, kind of room, what a press leads to
  ['CN', false, Done, 2, 'the code'],
  ['CN', true, Done, 2, 'the replay'],
  ['TH', false, Skipped, 2, 'the replay'],
  ['US', true, Done, 2, 'the replay'],
  ['US', false, Done, 2, 'nothing'],
  ['TH', true, Booked, 2, 'nothing'],
  ['TH', true, Done, hybrid, 'nothing'],
])('in %s, member %p, lesson %s in a room of kind %i: %s', async (country, isMember, status, roomTypeId, outcome) => {
  answerWith({ '/s/user': { body: { userApps: { [english]: { vip: isMember ? 1 : 0 } } } } })
  await userModel.getUserInfo()
  setCountryByStorage(country)
  const enter = jest.fn()
  connectReplay(enter)
  render(
    <>
      <PlaybackButton seriesId={1} roomId={7} roomTypeId={roomTypeId} status={status}>
        <Text>Finished</Text>
      </PlaybackButton>
      <OverlayHost />
    </>,
  )
  const content = screen.queryByText('Finished')
  await act(async () => {
    if (content) fireEvent.click(content)
    // Until the button has been measured.
    await new Promise((resolve) => setTimeout(resolve, 10))
  })
  const code = screen.queryByText(/公众号/)
  expect(enter.mock.calls.length ? 'the replay' : code ? 'the code' : 'nothing').toBe(outcome)
  if (code) await act(async () => void fireEvent.click(code))
  if (enter.mock.calls.length) expect(enter).toHaveBeenCalledWith({ roomId: 7, seriesId: 1, cocosProd: 'english' })
})
