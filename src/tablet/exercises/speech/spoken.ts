import type { TestQuestion } from '@/core/models/testModel'

/** What is to be said to a question, what is shown with it, and the name of its recording. Only a dialogue's first line counts. */
export const getSpoken = ({ id, statement = '', logoUri, soundUri, dialogues }: TestQuestion) => {
  const dialogue = dialogues?.[0]
  if (!dialogue) return { recordName: String(id), sentence: statement, soundUri, logoUri }
  const { answer, ...line } = dialogue
  return { ...line, recordName: `${id}-${dialogue.id}`, sentence: answer }
}
