/*
 * Joins the Chinese tables into one object, keyed by namespace.
 */
import account from './account'
import adultEnglish from './adultEnglish'
import camps from './camps'
import common from './common'
import courseInfo from './courseInfo'
import courseIntro from './courseIntro'
import courses from './courses'
import deviceProblem from './deviceProblem'
import home from './home'
import mall from './mall'
import tests from './tests'

/**
 * Namespaces are not merged with each other: if two tables share one, the later replaces the
 * earlier with all its texts.
 */
export default {
  ...common,
  ...account,
  ...home,
  ...courses,
  ...tests,
  ...camps,
  ...adultEnglish,
  ...mall,
  ...deviceProblem,
  ...courseInfo,
  ...courseIntro,
}
