/** What stands on a page of a reach-course book. */
export enum PluginId {
  Image = 1,
  Text = 2,
  Sound = 3,
  /** Holds further plugins. */
  Container = 16,
  VideoPlayer = 21,
}

/** The materials of a reach lesson, by the server's ids. */
export enum MaterialTypeId {
  Chant = 654,
  PictureBook = 656,
  Video = 657,
  ErrorChecking = 711,
}
