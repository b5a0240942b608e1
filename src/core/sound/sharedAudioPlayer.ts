import { AudioPlayer } from './AudioPlayer'

/** The one player of questions, exercises and books: whatever begins on it ends what was heard before. */
export const sharedAudioPlayer = new AudioPlayer()
