export const speakToFile: ((text: string) => Promise<string>) | undefined = undefined
