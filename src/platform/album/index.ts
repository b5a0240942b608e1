import { saveToLibraryAsync } from 'expo-media-library/legacy'
import { files } from '../files'

/** Keeps a picture among the learner's own. They have been asked for that before. */
export const saveToAlbum = async (path: string, _title?: string) => saveToLibraryAsync(await files.getAddress(path))
