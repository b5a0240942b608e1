// Some learners also go to a class of an English school near their home. The server's values.

export enum SchoolType {
  /** At the school, and at home online. */
  Hybrid = 1,
  Onsite = 2,
}

export enum ClassStatus {
  Studying = 0,
  Closed = 1,
  Cancel = 2,
}

export enum ScheduleStatus {
  Planning = 0,
  Scheduled = 1,
  Cancel = 2,
  Done = 3,
  Other = 4,
}

/** The series of the classes for beginners, which have no tests. */
export const CLASS_ENLIGHTEN_SERIES_ID = 26
