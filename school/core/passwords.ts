import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto'

/** What the school keeps of a password: nothing that gives it away. */
export type KeptPassword = { salt: Buffer; hash: Buffer }

const hashLength = 32

export const keepPassword = (password: string): KeptPassword => {
  const salt = randomBytes(16)
  return { salt, hash: scryptSync(password, salt, hashLength) }
}

export const isPassword = (typed: string, { salt, hash }: KeptPassword) =>
  timingSafeEqual(scryptSync(typed, salt, hashLength), hash)
