/** A learner with an app generation has several subjects and the children's look; everyone else has the adult one. */
export const isMultiSubject = (appVersion: unknown) => !!appVersion

export const getPrimaryColor = (isKidStyle: boolean) => (isKidStyle ? '#32CDFF' : '#5C7DFE')

/** The server writes colours as 0xRRGGBB. */
export const getColor = (text = '') => text.replace('0x', '#')
