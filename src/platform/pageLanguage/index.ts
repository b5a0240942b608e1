/** A tablet's texts say by themselves which language they are in. */
export const setPageLanguage = (_language: string) => {}
