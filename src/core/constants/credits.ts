// How a lesson package stands, in the school's numbers.

export const USER_PRODUCT_STATUS_NORMAL = 0
export const USER_PRODUCT_STATUS_REFUNDED = 1
export const USER_PRODUCT_STATUS_REFUNDING = 2
/** Its credits went to another package. */
export const USER_PRODUCT_STATUS_MIGRATE = 3
export const USER_PRODUCT_STATUS_LOCK = 4

export const USER_PRODUCT_STATUS = [
  { value: USER_PRODUCT_STATUS_NORMAL, text: 'credit:statusNormal' },
  { value: USER_PRODUCT_STATUS_REFUNDED, text: 'credit:statusRefunded' },
  { value: USER_PRODUCT_STATUS_REFUNDING, text: 'credit:statusRefunding' },
  { value: USER_PRODUCT_STATUS_MIGRATE, text: 'credit:statusMoved' },
  { value: USER_PRODUCT_STATUS_LOCK, text: 'credit:statusLocked' },
] as const

export const CONSUME_PAGE_SIZE = 6
