import type { AppId } from '@/core/constants/subjects'
import { STORAGE_APP_ID, storage } from '@/core/storage'
import { createQueue } from '@/core/storage/queue'

/** The subject that a learner chose last on this device. */
type Choice = { appId: AppId; userId: number }

/** A choice is read only once the one before it is written. */
const inOrder = createQueue()
const loadChoices = () => storage.load<Choice[]>(STORAGE_APP_ID).catch((): Choice[] => [])

export const loadSubject = (userId: number) =>
  inOrder(async () => (await loadChoices()).find((choice) => choice.userId === userId)?.appId)

export const saveSubject = (choice: Choice) =>
  inOrder(async () => {
    const others = (await loadChoices()).filter(({ userId }) => userId !== choice.userId)
    await storage.save({ key: STORAGE_APP_ID, data: [...others, choice], expires: null })
  })
