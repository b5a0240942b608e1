import account from './account'
import camps from './camps'
import courseInfo from './courseInfo'
import courseIntro from './courseIntro'
import courses from './courses'
import home from './home'
import mall from './mall'
import subjects from './subjects'

export default {
  ...account,
  ...home,
  ...courses,
  ...camps,
  ...mall,
  ...subjects,
  ...courseInfo,
  ...courseIntro,
}
