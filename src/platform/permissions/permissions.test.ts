import { permissions } from './index.web'

test('what was allowed holds in a browser that never tells, until it is blocked', async () => {
  const query = jest.fn().mockRejectedValue(new TypeError())
  const getUserMedia = jest.fn().mockResolvedValue({ getTracks: () => [] })
  const enumerateDevices = async () => [{ kind: 'audioinput' }]
  Object.assign(navigator, { permissions: { query }, mediaDevices: { getUserMedia, enumerateDevices } })
  expect(await permissions.check('microphone')).toBe('denied')
  await permissions.request('microphone')
  expect(await permissions.check('microphone')).toBe('granted')
  query.mockResolvedValue({ state: 'denied' })
  expect(await permissions.check('microphone')).toBe('blocked')
})
