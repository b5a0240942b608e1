/** The calling codes 86 and 82 stood before numbers that older versions stored. */
export const deleteCodeByMobile = (mobile: string) => mobile.replace(/^8[62]/, '')

const hasOneMore = (text: string, before: string) =>
  [...text].some((_, place) => text.slice(0, place) + text.slice(place + 1) === before)

/**
 * What a field for a phone number holds once it has been changed. Numbers are pasted and filled in as people write them: in groups,
 * and with the dialling code. A digit that is typed into a whole number pushes none out.
 */
export const toPhone = (text: string, before: string, code: number, length?: number) => {
  if (before.length === length && hasOneMore(text, before)) return before
  return text.replace(`+${code}`, '').replace(/\D/g, '').slice(0, length)
}

export const isEmailAccount = (account: string) => account.includes('@')

/** Gifts are not delivered to three regions. */
export const canExpressArea = (address?: string) => !!address && !/香港|澳门|台湾/.test(address)
