import { mean } from 'es-toolkit'
import { toFormFile } from '@/platform/formFile'
import { ZW_RECOGNIZE_LOG_URL, ZW_RECOGNIZE_URL } from '../config'
import { ZARVO_RECOGNITION_VERSION } from '../constants/tests'
import { $api, type ApiFailure } from '../http'
import { createModel } from '../model/createModel'
import { userModel } from './userModel'

/** How a reading was heard. A ratio tells how much was wrong: 0 is perfect, 1 was not heard at all. */
export type RecognitionResult = {
  /** For each word of the sentence, in its order; a word that stands there twice has one entry. */
  word_ratio: Record<string, number>
  ratio: number
  predict: string
  server_version: string
  score: number
}

/** Without a result the judge did not answer, or with nothing that can be used. */
export type Judgement = {
  result?: RecognitionResult & { avgRatio: number }
  httpStatus?: number
  /** How long the answer took, in milliseconds. */
  time: number
}

const toForm = async (path: string, sentence: string) => {
  const form = new FormData()
  form.append('audio', await toFormFile({ uri: path, type: 'audio/mp3', name: path.split('/').pop() }))
  form.append('corpus', sentence)
  const { id } = userModel.get()
  if (id) form.append('user', String(id))
  return form
}

const toLog = (sentence: string, { result, httpStatus = 404, time }: Judgement, star?: number) => ({
  corpus: sentence,
  response_time: time,
  user: userModel.get().id,
  ...(result
    ? {
        ratio: result.ratio,
        word_avg_ratio: result.avgRatio,
        word_ratio: result.word_ratio,
        star,
        predict: result.predict,
        client_version: ZARVO_RECOGNITION_VERSION,
        server_version: result.server_version,
      }
    : { response_status: httpStatus }),
})

/** The school's judge of spoken English, and its book of what was judged. */
export const recognitionModel = createModel('recognition', null)
  .requests({
    recognize: (body: FormData) => $api.post<RecognitionResult>(ZW_RECOGNIZE_URL, { body, hideError: true }),
    uploadLog: (body: object) => {
      console.log('RecognitionLogModel uploadLog=', JSON.stringify(body))
      return $api.put(`${ZW_RECOGNIZE_LOG_URL}/v1/log/asr`, { body, hideError: true })
    },
  })
  .methods(({ recognize, uploadLog }) => ({
    judge: async (path: string, sentence: string): Promise<Judgement> => {
      const sentAt = Date.now()
      const finish = (judgement: Omit<Judgement, 'time'>) => ({ ...judgement, time: Date.now() - sentAt })
      try {
        const { response } = await recognize(await toForm(path, sentence))
        const ratios = Object.values(response.word_ratio ?? {})
        return finish({ result: ratios.length ? { ...response, avgRatio: mean(ratios) } : undefined })
      } catch (failure) {
        return finish({ httpStatus: (failure as ApiFailure).httpStatus })
      }
    },

    /** `star`: what the learner got for it. */
    report: (sentence: string, judgement: Judgement, star?: number) => uploadLog(toLog(sentence, judgement, star)),
  }))
