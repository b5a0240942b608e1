// Ornaments of a learner's picture in class. So far there are frames around the head.

export const CHRISTMAS_CATEGORY_ID = 7
export const CHRISTMAS_GROUP_ID = 1
export const CHRISTMAS_PART_ID = 1

/** How far the campaign is that an ornament belongs to. */
export enum FigurePartStatus {
  NotStart = 0,
  Valid = 1,
  Expired = 2,
}

/** How a learner stands to an ornament. Unreceived ones are granted, but not taken yet. */
export enum UserFigurePartStatus {
  Received = 0,
  Unreceived = 1,
  NotStart = 2,
  Expired = 3,
}

export enum ValidityType {
  NoLimit = 0,
  DayLimit = 1,
  TimeLimit = 2,
}
