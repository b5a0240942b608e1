/** Up to five lines stand below each other, up to ten in two columns of at most five, more in two halves. */
export const splitColumns = (text: string): [left: string, right: string] => {
  const lines = text.split('\n')
  const height = Math.max(5, Math.ceil(lines.length / 2))
  return [lines.slice(0, height).join('\n'), lines.slice(height).join('\n')]
}
