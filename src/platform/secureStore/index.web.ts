import { openDatabase, request } from '../database.web'

// In a browser secrets lie encrypted in its database, with a key that no script can read out. Where the browser
// offers no encryption (a page that came over a plain connection) they last as long as the page.

type Vault = {
  read(name: string): Promise<string | null>
  write(name: string, secret: string): Promise<void>
  remove(name: string): Promise<void>
}

const createVault = async (): Promise<Vault> => {
  const database = await openDatabase('credentials', 'entries')
  const entries = () => database.transaction('entries', 'readwrite').objectStore('entries')
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])
  // Another tab may have been first: its key stays.
  await request(entries().add(fresh, 'key')).catch(() => {})
  const key: CryptoKey = await request(entries().get('key'))
  const remove = async (name: string) => {
    await request(entries().delete(`secret ${name}`))
  }

  return {
    async read(name: string) {
      const entry: { iv: BufferSource; secret: BufferSource } | undefined = await request(entries().get(`secret ${name}`))
      if (!entry) return null
      return new TextDecoder().decode(await crypto.subtle.decrypt({ name: 'AES-GCM', iv: entry.iv }, key, entry.secret))
    },
    async write(name: string, text: string) {
      const iv = crypto.getRandomValues(new Uint8Array(12))
      const secret = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(text))
      await request(entries().put({ iv, secret }, `secret ${name}`)).catch(async (error) => {
        // In a browser that is full, whoever was signed in before must not be so again with the next page.
        await remove(name)
        throw error
      })
    },
    remove,
  }
}

const createMemory = (): Vault => {
  const secrets = new Map<string, string>()
  return {
    read: async (name) => secrets.get(name) ?? null,
    async write(name, secret) {
      secrets.set(name, secret)
    },
    async remove(name) {
      secrets.delete(name)
    },
  }
}

const canEncrypt = typeof indexedDB !== 'undefined' && typeof crypto !== 'undefined' && !!crypto.subtle
/** It opens while the app starts, since the first thing that a home asks for is the login. */
const vault = canEncrypt ? createVault().catch(createMemory) : Promise.resolve(createMemory())

export const secureStore: Vault = {
  read: async (name) => (await vault).read(name),
  write: async (name, secret) => (await vault).write(name, secret),
  remove: async (name) => (await vault).remove(name),
}
