/** The Base64 of a text, each of its characters taken as one byte: the id under which a cached file is remembered. */
export const base64Encode = (text: string) =>
  btoa(
    text
      .split('')
      .map((character) => String.fromCharCode(character.charCodeAt(0) & 255))
      .join(''),
  )
