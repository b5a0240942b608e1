/** A word's letters, of which those between two asterisks stand out. An asterisk alone means nothing. */
export const splitPhonics = (text = '') => {
  const pieces = text.split('*')
  return pieces.map((letters, index) => ({ letters, isMarked: index % 2 === 1 && index < pieces.length - 1 }))
}
