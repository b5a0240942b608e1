import { chooseRoom } from '../core/classes'
import { day, eveningIn, hour, minute } from '../core/clock'
import { keepPassword } from '../core/passwords'
import { type Account, createLearner, type Learner, type Schedule } from '../core/records'
import { type DemoLearner, families } from './families'
import { type Lesson, lessons, planClass } from './lessons'

export const demoPassword = 'panda123'
/** One hash for all demo accounts, so that a reset stays quick. */
const password = keepPassword(demoPassword)

/** The school on an ordinary day. Every learner has a class soon and one tomorrow evening; brothers and sisters wait a little longer. */
const openWith = (untilNextClass: number) => (now: number) => {
  const schedules: Schedule[] = []
  const plan = (lesson: Lesson, beginAt: number, room = chooseRoom(lesson)) => {
    const number = schedules.length + 1
    const schedule = planClass(lesson, { id: 5000 + number, roomId: 810_000 + number, beginAt, room })
    schedules.push(schedule)
    return schedule
  }
  const book = (schedule: Schedule, status = 1) => ({ id: 70_000 + schedule.id, status, schedule })

  const enrol = (demo: DemoLearner, until: number): Learner => {
    const { age, diamonds, courses = [], nextClass, tomorrow, later = [], belongings, ...profile } = demo
    const appointments = [
      ...(nextClass ? [book(plan(nextClass, now + until))] : []),
      ...(tomorrow ? [book(plan(tomorrow, eveningIn(1, now)))] : []),
      ...later.map(({ lesson, room, status, inHours }, index) =>
        book(plan(lesson, inHours ? now + inHours * hour : eveningIn(index + 2, now), room), status),
      ),
    ]
    return {
      ...createLearner({
        birthday: `${new Date(now * 1000).getFullYear() - age}-01-01`,
        registeredAt: now - 200 * day,
        survey: true,
        vip: 1,
        // A copy: what happens to a learner is forgotten with the next opening.
        ...structuredClone(profile),
      }),
      diamonds,
      courses: structuredClone(courses),
      appointments,
      ...belongings?.(now),
    }
  }
  const accounts = families.map(({ account, learners: [first, ...others] }): Account => {
    return { ...account, password, learners: [enrol(first, untilNextClass), ...others.map((other) => enrol(other, 30 * minute))] }
  })

  // Free seats, for whoever wants to book.
  plan(lessons.rainyDay, eveningIn(2, now))

  return { accounts, schedules }
}

export const scenarios = {
  family: openWith(30 * minute),
  /** A class can be entered at once. */
  'class-soon': openWith(8 * minute),
  'class-in-5-minutes': openWith(5 * minute),
  'class-in-100-seconds': openWith(100),
  'class-has-begun': openWith(-10 * minute),
}

export type ScenarioName = keyof typeof scenarios
export const isScenario = (name: unknown): name is ScenarioName => typeof name === 'string' && Object.hasOwn(scenarios, name)
