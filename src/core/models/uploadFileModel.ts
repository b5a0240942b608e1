import { type LocalFile, toFormFile } from '@/platform/formFile'
import { RESOURCE_URL } from '../config'
import { $api, $staticApi } from '../http'
import { createModel } from '../model/createModel'

type Signature = { key: string; accessKeyId: string; policy: string; signature: string; endpoint: string }

const toForm = (file: Blob, { key, accessKeyId, policy, signature }: Partial<Signature>) => {
  const form = new FormData()
  const fields = { key, OSSAccessKeyId: accessKeyId, policy, signature, success_action_status: '201' }
  for (const [name, value] of Object.entries(fields)) form.append(name, value ?? '')
  form.append('file', file)
  return form
}

/** Puts the learner's files into the school's store. The app holds no key to it: each upload gets a signature of its own. */
export const uploadFileModel = createModel('uploadFile', {})
  .requests({
    getAliYunSignature: (saveKey: string, filename = '') =>
      $api.get<Signature>('/s/asset/signature/oss', { query: { saveKey, filename } }),
    uploadFileToAliYun: (file: Blob, signature: Signature) =>
      // The store of a school on this machine comes with its whole address.
      $staticApi.post(/^https?:/.test(signature.endpoint) ? signature.endpoint : `https://${signature.endpoint}`, {
        body: toForm(file, signature),
      }),
  })
  .methods(({ getAliYunSignature, uploadFileToAliYun }) => ({
    /** Resolves with the file's public address, or with nothing when it could not be stored. */
    uploadFile: async (saveKey: string, file: LocalFile) => {
      try {
        const { response } = await getAliYunSignature(saveKey, file.name || file.filename)
        await uploadFileToAliYun(await toFormFile(file), response)
        return `${RESOURCE_URL}/${response.key}`
      } catch (error) {
        console.log('uploadRecognitionFile error =', (error as Error).message)
        return undefined
      }
    },
  }))
