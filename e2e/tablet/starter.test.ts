import { listRequests, openSchool, resetSchool } from '../app'
import { signIn, startApp } from './tablet'

openSchool()
beforeEach(() => resetSchool('family'))

test.each(['android', 'ios'] as const)(
  'a child finds words among pictures on %s',
  async (system) => {
    const tablet = startApp(system)
    await signIn(tablet, '13800000011', '豆豆')
    tablet.getNavigation().navigate('StarterTestPage', { courseId: 235, lessonId: 23502, testType: 0 })
    await tablet.press('练一练')
    await tablet.press('sun')
    await tablet.waitForText('2/2')
    await tablet.press('teddy')
    await tablet.press('下一步')
    // A sentence to say comes after it.
    await tablet.waitForText('The sun is out.')
    const saved = (await listRequests()).filter(({ method, path }) => method === 'POST' && path.endsWith('/23502/tests'))
    expect(saved).toHaveLength(1)
    expect(tablet.problems).toEqual([])
  },
  60_000,
)
