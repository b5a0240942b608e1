import { $api } from '../http'
import { createModel } from '../model/createModel'

/** The newest app shell: `urls` lead to its package, or to its page in a store. */
type NewestShell = { version: string; urls: string[]; compulsory: number }

export const updateApkModel = createModel('updateApk', {}).requests({
  getNewestVersion: (version: string, platform: string) =>
    $api.get<NewestShell>('/public/versions/shell/toviaStudent', { query: { version, platform, channel: 'zarvo' } }),
})
