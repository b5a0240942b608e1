import { permissions } from './index.web'
import { openMedia } from './openMedia.web'

test('what was allowed holds in a browser that never tells, until it is blocked or refused', async () => {
  const query = jest.fn().mockRejectedValue(new TypeError())
  const getUserMedia = jest.fn().mockResolvedValue({ getTracks: () => [] })
  const enumerateDevices = async () => [{ kind: 'audioinput' }]
  Object.assign(navigator, { permissions: { query }, mediaDevices: { getUserMedia, enumerateDevices } })
  const check = () => permissions.check('microphone')
  expect(await check()).toBe('denied')
  await permissions.request('microphone')
  expect(await check()).toBe('granted')
  query.mockResolvedValueOnce({ state: 'denied' })
  expect(await check()).toBe('blocked')

  const failWith = (name: string) => getUserMedia.mockRejectedValueOnce(new DOMException('', name))
  failWith('NotReadableError')
  expect(await permissions.request('microphone')).toBe('granted')
  failWith('NotAllowedError')
  await expect(openMedia({ audio: true })).rejects.toThrow()
  expect(await check()).toBe('denied')
})
