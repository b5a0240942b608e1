export type PhotoOptions = {
  /** Lets the learner choose a part of the picture, where the device can. */
  allowsEditing?: boolean
  maxWidth?: number
}

/** Resolves with the path of a JPEG picture, or with nothing when the learner thinks better of it. */
type GetPhoto = (options: PhotoOptions) => Promise<string | undefined>

export type ImagePicker = {
  choosePhoto: GetPhoto
  /** Absent where the system's own chooser offers the camera too, and needs no permission of the app's. */
  takePhoto?: GetPhoto
}
