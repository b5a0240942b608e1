import { type LocalFile, sendForm } from '@/platform/formFile'
import { RESOURCE_URL } from '../config'
import { $api } from '../http'
import { createModel } from '../model/createModel'

type Signature = { key: string; accessKeyId: string; policy: string; signature: string; endpoint: string }

const uploadFileToAliYun = async (
  file: LocalFile,
  { key = '', accessKeyId = '', policy = '', signature = '', endpoint }: Signature,
) => {
  // The store of a school on this machine comes with its whole address.
  const address = /^https?:/.test(endpoint) ? endpoint : `https://${endpoint}`
  const fields = { key, OSSAccessKeyId: accessKeyId, policy, signature, success_action_status: '201' }
  const status = await sendForm(address, fields, file)
  if (status < 200 || status >= 300) throw new Error(`the store answers ${status}`)
}

/** Puts the learner's files into the school's store. The app holds no key to it: each upload gets a signature of its own. */
export const uploadFileModel = createModel('uploadFile', {})
  .requests({
    getAliYunSignature: (saveKey: string, filename = '') =>
      $api.get<Signature>('/s/asset/signature/oss', { query: { saveKey, filename } }),
  })
  .methods(({ getAliYunSignature }) => ({
    /** Resolves with the file's public address, or with nothing when it could not be stored. Without a name it keeps its own. */
    uploadFile: async (saveKey: string, file: LocalFile) => {
      const { uri, filename = uri.slice(uri.lastIndexOf('/') + 1) } = file
      try {
        const { response } = await getAliYunSignature(saveKey, file.name || filename)
        await uploadFileToAliYun({ ...file, filename }, response)
        return `${RESOURCE_URL}/${response.key}`
      } catch (error) {
        console.log('uploadRecognitionFile error =', (error as Error).message)
        return undefined
      }
    },
  }))
