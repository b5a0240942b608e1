import { formatLength } from './CommentSoundPlayer'

test.each([
  [8, '8"'],
  [59.6, '60"'],
  [60, '1\'0"'],
  [75, '1\'15"'],
  [119.7, '2\'0"'],
])('%f seconds are %s', (seconds, text) => expect(formatLength(seconds)).toBe(text))
