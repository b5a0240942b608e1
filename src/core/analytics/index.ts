import { omitBy } from 'es-toolkit'
import { $api } from '../http'
import { createModel } from '../model/createModel'
import { STORAGE_FIREBASE_UUID, storage } from '../storage'

export * from './screens'

export const ANALYTIC_APP = 'toviaStudent'
export const ANALYTIC_PLATFORM = 'app'
export const ZARVO_ANALYTICS_EVENT_TEXTBOOK_VIDEO = 'e_textbook_video'

type Client = { app: string; platform: string; os: string; version: string; subVersion: string }
type AnalyticsEvent = { event: string; props?: Record<string, unknown> }

const trackingModel = createModel('tracking', {}).requests({
  tracking: (body: Record<string, unknown>) => {
    console.log('tracking=', body)
    return $api.post('/tracking', { body })
  },
})

/** 32 hexadecimal digits that tell one installation from another. */
const makeTrackingId = () =>
  Array.from({ length: 8 }, () =>
    Math.floor((1 + Math.random()) * 65536)
      .toString(16)
      .slice(1),
  ).join('')

const client: Partial<Client> = {}
let studentId: number | undefined
let trackingId: string | undefined

storage.load<string>(STORAGE_FIREBASE_UUID).then(
  (known) => {
    trackingId = known
  },
  () => {
    trackingId = makeTrackingId()
    storage.save({ key: STORAGE_FIREBASE_UUID, data: trackingId, expires: null })
  },
)

/** Tells the school which screens are opened. A report that fails is dropped. */
export const zarvoAnalytic = {
  initAnalytic: (facts: Partial<Client>) =>
    Object.assign(
      client,
      omitBy(facts, (value) => !value),
    ),
  /** Holds until another learner is known, also after a logout. */
  setStudentId: (id: number) => {
    studentId = id
  },
  getTrackingId: () => trackingId,
  getApp: () => client.app,
  sendAnalyticsEvent: ({ props, ...event }: AnalyticsEvent) => {
    const { platform, ...facts } = client
    const envelope = {
      studentId,
      trackingId,
      ...facts,
      ...event,
      props: { platform, ts: Math.floor(Date.now() / 1000), ...props },
    }
    trackingModel.tracking(omitBy(envelope, (value) => value == null || Number.isNaN(value)))
  },
}
