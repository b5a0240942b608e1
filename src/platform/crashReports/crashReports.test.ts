import * as Sentry from '@sentry/react-native'
import { answerWith } from '@/testing/school'
import { crashReports } from '.'

test('a crash report names the requests before it, without the password of a login', async () => {
  answerWith({ '/s/user/login': { body: {} } })
  crashReports.start({ dsn: 'https://0123456789abcdef0123456789abcdef@reports.example/1', tags: {} })
  await new Promise((resolve) => setTimeout(resolve))
  await fetch('http://school.example/s/user/login?mobile=8613800000001&password=panda123', { method: 'POST' })
  const report = new Promise((resolve) => Sentry.getClient()?.on('beforeSendEvent', resolve))
  Sentry.captureException(new Error('crash'))
  const text = JSON.stringify(await report)
  expect(text).toContain('/s/user/login')
  expect(text).not.toContain('panda123')
})
