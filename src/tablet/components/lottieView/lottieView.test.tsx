/*
 * Walks one `LottieView` through four sources in a row, so that the later steps start from what
 * the step before left on screen. Player and picture are mocked as the words 'playing' and
 * 'still', and the file texts come from `contents`.
 */
import { act, render, screen } from '@testing-library/react'
import { files } from '@/platform/files'
import { LottieView } from '.'

jest.mock('@/platform/files', () => ({ files: { readText: jest.fn() }, useFileAddress: (path?: string) => path }))
jest.mock('@/platform/lottie', () => ({ LottiePlayer: () => 'playing' }))
jest.mock('../picture', () => ({ Picture: () => 'still' }))

const contents: Record<string, string> = { '/files/ball.json': '{"w":200,"h":100}', '/files/broken.json': '<html>' }

test('a document plays; a broken one gives way to the picture, a missing one to nothing', async () => {
  jest.mocked(files.readText).mockImplementation(async (path) => contents[path] ?? Promise.reject(new Error('no file')))
  const onLottieLayout = jest.fn()
  const view = (name: string) => (
    <LottieView lottieSource={`/files/${name}.json`} imageSource="/still.png" onLottieLayout={onLottieLayout} />
  )
  const { rerender } = render(view('missing'))
  await screen.findByText('still')
  rerender(view('ball'))
  await screen.findByText('playing')
  expect(onLottieLayout.mock.calls).toEqual([[200, 100]])
  // No new text appears here to wait for, so `act` lets the failed read settle before the player
  // is looked for.
  await act(async () => rerender(view('missing')))
  screen.getByText('playing')
  rerender(view('broken'))
  await screen.findByText('still')
  expect(onLottieLayout).toHaveBeenCalledTimes(1)
})
