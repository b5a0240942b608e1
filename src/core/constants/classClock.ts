// When live classes can be entered, and how often the app looks.

/** Seconds before its start from which a class may be entered. */
export const ATTEND_APPOINTMENT_SECONDS = 600
/** Seconds after its start up to which a class is still called out; twice as long it can still be entered. */
export const AFTER_CLASS_HAS_BEGUN_SECONDS = 1800
/** Milliseconds, in spite of the names, for the next two. */
export const FETCH_APPOINTMENT_INTERVAL = 300_000
export const ATTEND_CLASS_CHECK_SECONDS = 60_000
export const QUIT_CLASS_CHECK_SECONDS = 120
export const ENTER_CLASS_REMIND_DELTA = [540, 360, 180]
export const ENTER_CLASS_REMIND_DELTA_MAX_OFFSET = 20
export const INTERVAL_MARGIN_SECONDS = 3
