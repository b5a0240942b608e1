export type PhotoOptions = {
  /** Lets the learner choose a part of the picture, where the device can. */
  allowsEditing?: boolean
  maxWidth?: number
}

/** Resolves with the path of a JPEG picture, or with nothing when the learner thinks better of it. */
type GetPhoto = (options: PhotoOptions) => Promise<string | undefined>

/** A video as it was picked: where it lies, and what it is called. */
export type PickedVideo = { path: string; name: string }

export type ImagePicker = {
  choosePhoto: GetPhoto
  /** Absent where the system's own chooser offers the camera too, and needs no permission of the app's. */
  takePhoto?: GetPhoto
  /** Both resolve with nothing when the learner thinks better of it. */
  chooseVideo(): Promise<PickedVideo | undefined>
  /** The camera stops by itself after `longest` seconds. Absent where the system's own heeds no limit, or there is none. */
  takeVideo?(longest: number): Promise<PickedVideo | undefined>
}
