/** How the school counts them, of learners and of tutors. */
export const GENDER_UNKNOWN = 0
export const GENDER_BOY = 1
export const GENDER_GIRL = 2
