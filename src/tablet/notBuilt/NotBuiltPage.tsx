import { BasePage } from '../components/page'
import { theme } from '../components/theme'

/** Where a screen will be that is not there yet. */
const NotBuiltPage = () => (
  <BasePage
    isAdultStyle
    backgroundProps={{ color: theme.text_color_inverse }}
    showEmpty
    emptyPageProps={{ emptyTitle: '这个页面还在准备中 · This page is still being made' }}
  />
)

export default NotBuiltPage
