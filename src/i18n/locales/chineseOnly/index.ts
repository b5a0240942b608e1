/*
 * Merges the tables of this folder into one object of namespaces.
 */
import account from './account'
import camps from './camps'
import courseInfo from './courseInfo'
import courseIntro from './courseIntro'
import courses from './courses'
import home from './home'
import homework from './homework'
import mall from './mall'
import subjects from './subjects'

/**
 * The spread is shallow: a namespace found in two tables is taken whole from the later one.
 */
export default {
  ...account,
  ...home,
  ...courses,
  ...camps,
  ...mall,
  ...homework,
  ...subjects,
  ...courseInfo,
  ...courseIntro,
}
