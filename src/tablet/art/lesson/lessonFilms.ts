import type { LessonInfo, Word } from '@/core/models/lessonModel'

export type Film = { uri: string; name: string }
export type LessonMaterial = Film & { videoUrl?: string }

const findFile = ({ attachments = [] }: Word, kind: string) => attachments.find(({ name }) => name === kind)?.uri

/** What a child needs for the lesson; some of it comes to life. */
export const listMaterials = ({ vocabulary = [] }: Partial<LessonInfo>) =>
  vocabulary.flatMap((word): LessonMaterial[] => {
    const uri = findFile(word, 'photo')
    return uri ? [{ uri, name: word.name, videoUrl: findFile(word, 'animation_video') }] : []
  })

/** Short films that go along with the materials. */
export const listStrips = ({ vocabulary = [] }: Partial<LessonInfo>) =>
  vocabulary.flatMap((word): Film[] => {
    const uri = findFile(word, 'video')
    return uri ? [{ uri, name: word.name }] : []
  })

/** How the painting is made, step by step: of each step one film that can be played. */
export const listSteps = ({ demoUris = [] }: Partial<LessonInfo>) =>
  demoUris.flatMap((files): Film[] => files.filter(({ uri }) => uri?.includes('.mp4')).slice(0, 1))
