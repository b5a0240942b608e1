import { answerWith } from '@/testing/school'
import { STORAGE_FIREBASE_UUID, storage } from '../storage'

const settle = () => new Promise((resolve) => setTimeout(resolve, 20))
beforeEach(() => {
  jest.resetModules()
  jest.spyOn(console, 'log').mockImplementation(() => {})
})

test('an installation keeps its id, and a field that nobody set is absent', async () => {
  const school = answerWith({ '/tracking': {} })
  const first = require('.') as typeof import('.')
  await settle()
  first.zarvoAnalytic.sendAnalyticsEvent({ event: 'p_pages', props: { page: 'page_home' } })
  const trackingId = await storage.load(STORAGE_FIREBASE_UUID)
  expect(trackingId).toMatch(/^[0-9a-f]{32}$/)
  expect(school.asked[0]?.body).toEqual({ event: 'p_pages', trackingId, props: { ts: expect.any(Number), page: 'page_home' } })

  jest.resetModules()
  const second = require('.') as typeof import('.')
  await settle()
  second.zarvoAnalytic.initAnalytic({ app: 'toviaStudent', platform: 'app', version: '' })
  second.zarvoAnalytic.sendAnalyticsEvent({ event: 'p_pages' })
  expect(school.asked[1]?.body).toMatchObject({ trackingId, app: 'toviaStudent', props: { platform: 'app' } })
  expect(school.asked[1]?.body).not.toHaveProperty('version')
})
