/** Fails where the browser does not let the page. */
export const copyText = (text: string) => navigator.clipboard.writeText(text)
