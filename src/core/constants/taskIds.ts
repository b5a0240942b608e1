// How the school names the kinds of tasks, and what the app can do with one.

/** A task is drawn as a wide banner or as a row. */
export enum TaskPerformance {
  Strip = 0,
  Line = 1,
}

/** What pressing a task does. */
export enum ActionType {
  /** Plays the video of `actionResult`. */
  Video = 0,
  /** Shows the picture of `actionResult` beside the button. */
  Popover = 1,
  /** Opens the screen named by `actionResult`. */
  Navigation = 2,
  EnterClassroom = 3,
  /** Starts the lesson's exercise in the classroom engine. */
  EnterTest = 4,
}

export enum TaskStatus {
  Doing = 1,
  Done = 4,
}

export enum TaskId {
  DeviceCheck = 2,
  Preview = 5,
  HaveClassOnTime = 6,
  Practice = 7,
  UniteReview = 8,
  UniteTest = 9,
  UpgradeReview = 10,
  UpgradeTest = 11,
}
export enum ArtTaskId {
  HaveClassOnTime = 13,
  Submit = 14,
  Comments = 15,
}
/** The first math course, which lives on in the coin history. */
export enum MathTaskId {
  Preview = 22,
  HaveClassOnTime = 23,
  Practice = 24,
}
export enum MathK12TaskId {
  Preview = 26,
  HaveClassOnTime = 27,
  Practice = 28,
}
export enum SpeculativeTaskId {
  Practice = 31,
}
export enum SpeechTaskId {
  Practice = 32,
  KeyPointReview = 33,
}
export enum OtherTaskId {
  /** The first class is booked in the parents' app. */
  FirstBook = 4,
}

/** A task video counts after so many seconds of watching. */
export const TASK_VIDEO_TRIGGER_SECONDS = 60
/** How long after its end a task can still be done. */
export const TASK_OVERDUE_SECONDS = 172_800
