/** The calling codes 86 and 82 stood before numbers that older versions stored. */
export const deleteCodeByMobile = (mobile: string) => mobile.replace(/^8[62]/, '')

export const isEmailAccount = (account: string) => account.includes('@')

/** Gifts are not delivered to three regions. */
export const canExpressArea = (address?: string) => !!address && !/香港|澳门|台湾/.test(address)
