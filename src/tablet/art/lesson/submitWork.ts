import { pick } from 'es-toolkit'
import { RESOURCE_URL } from '@/core/config'
import { WORKS_STATUS } from '@/core/constants/lessons'
import { unsentWork } from '@/core/files/unsentWork'
import { createOnceOnly, lookTwice } from '@/core/http'
import { uploadFileModel } from '@/core/models/uploadFileModel'
import { userModel } from '@/core/models/userModel'
import { sharedAudioPlayer } from '@/core/sound/sharedAudioPlayer'
import { fetchVoice } from '@/core/sound/useVoice'
import { creationCommentModel, type PaintingComment, type Submission } from './creationModels'
import { isAnswered } from './reviewRules'

/** The longest introduction, in milliseconds. */
export const LONGEST_INTRODUCTION = 120_000

const kinds = {
  images: 'image/jpeg',
  voices: 'audio/mp3',
}

/** Where files of the device lie at the school. */
const stored = new Map<string, string>()

/** Resolves with the file's path on the resource server. What lies there already is not sent again. */
const store = async (uri: string, kind: keyof typeof kinds) => {
  const known = uri.includes('http') ? uri : stored.get(uri)
  const address = known ?? (await uploadFileModel.uploadFile(kind, { uri, type: kinds[kind] }))
  if (!address) throw new Error('the file could not be stored')
  stored.set(uri, address)
  return address.replace(RESOURCE_URL, '')
}

const measure = async (uri: string) => {
  const seconds = await sharedAudioPlayer.getFileDuration(await fetchVoice(uri))
  return Math.min(Math.floor(seconds * 1000), LONGEST_INTRODUCTION)
}

export type Work = Omit<Submission, 'paintingIntroDuration'>

/** What the learner has not changed stays as the school has it by now: it may come from another tablet. */
const putOver = (found: Partial<PaintingComment>, sent: Submission, seen: Partial<PaintingComment>): Submission => ({
  ...sent,
  ...(sent.painting === seen.painting && pick(found, ['painting', 'paintingStyle'])),
  ...(sent.paintingIntro === (seen.paintingIntro ?? '') && pick(found, ['paintingIntro', 'paintingIntroDuration'])),
})

/** A work that came back has to be sent again, also when nothing about it has changed. */
const hasArrived = (found: Partial<PaintingComment>, sent: Submission) =>
  found.status !== WORKS_STATUS.RESUBMIT && found.painting === sent.painting && (found.paintingIntro ?? '') === sent.paintingIntro

const toTask = (roomId: number) => `${userModel.get().id}-painting-${roomId}`
const toVersion = ({ painting = '', paintingIntro = '' }: Partial<PaintingComment>) => `${painting} ${paintingIntro}`

/** The painting and the introduction that could not be handed in, although the learner tried. */
export const findUnsentWork = (roomId: number) => unsentWork.find(toTask(roomId), toVersion(creationCommentModel.get()))

/**
 * Hands a work in, and tells whether it has: not where the teacher has answered meanwhile. Its painting and introduction are
 * files on the device, or whole addresses of the school's. Each work needs a way of its own, for as long as it is worked on:
 * after a lost answer it knows where to look. `seen` is the work as the learner knows it.
 */
export const createSubmitting = (seen: Partial<PaintingComment>) => {
  const once = createOnceOnly()
  let last = seen
  return async ({ painting, paintingIntro, ...facts }: Work) => {
    const { id } = userModel.get()
    const comment = creationCommentModel.get()
    const task = toTask(facts.roomId)
    unsentWork.keep(task, [painting, paintingIntro], toVersion(comment))
    const given: Submission = {
      ...facts,
      paintingIntro: paintingIntro && (await store(paintingIntro, 'voices')),
      paintingIntroDuration: paintingIntro ? await measure(paintingIntro) : 0,
      painting: painting && (await store(painting, 'images')),
    }
    const { response: found } = await lookTwice(() => creationCommentModel.findWork(given.roomId))
    // Another child may have taken the tablet meanwhile: the work is not theirs.
    if (userModel.get().id !== id || isAnswered(found, last)) return false
    let isThere = found.status !== undefined
    const submission = putOver(found, given, last)
    await once(
      () => (isThere ? creationCommentModel.updateComment(submission) : creationCommentModel.submitComment(submission)),
      async () => {
        const { response: found } = await creationCommentModel.findWork(submission.roomId)
        isThere = found.status !== undefined
        return hasArrived(found, submission)
      },
    )
    last = { ...given, status: WORKS_STATUS.STUDENT_SUBMIT }
    unsentWork.forget(task)
    // Another lesson may be open by now, with a work of its own.
    if (creationCommentModel.get() === comment) creationCommentModel.keep(submission)
    return true
  }
}
