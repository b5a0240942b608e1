// The numbers of the mall's server.

export enum BusinessEntityId {
  Cn = 1,
  Tr = 2,
}
export enum GiftNewStatus {
  Old = 0,
  New = 1,
}
export enum AddressDefaultStatus {
  No = 0,
  Yes = 1,
}
export enum CoinType {
  Gain = 1,
  Consume = 2,
}
export enum AwardType {
  Task = 1,
  Backstage = 2,
  Return = 3,
  Activity = 4,
}
export enum OrderStatus {
  ToDeliver = 0,
  Delivered = 1,
  Canceled = 2,
  Locked = 3,
  /** The learner still has to say where it goes, or which one it is. */
  ToFill = 4,
}

/** What an order arose from. */
export enum EventTypeId {
  Other = 0,
  ClockIn = 1,
  Mall = 2,
  Admin = 3,
  Order = 4,
  Exchange = 5,
  Textbook = 6,
  ZarvoActivity = 7,
  artBook = 8,
  WorkOrder = 9,
  StudentProduct = 10,
  ReadPaintingMaterials = 11,
  thinkingBook = 12,
}
