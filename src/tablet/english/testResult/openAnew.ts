import { StackActions } from '@react-navigation/native'
import { i18n } from '@/i18n'
import { Toast } from '../../components/toast'
import type { Navigation, RouteParams } from '../../routes'

/** Lets the school forget a test's answers, and puts the test in the place of its result. */
export const openAnew = async (
  reset: () => Promise<unknown>,
  test: RouteParams['TestPage'],
  navigation: Pick<Navigation, 'dispatch' | 'isFocused'>,
) => {
  try {
    await reset()
  } catch {
    return Toast.show(i18n.t('common:netError'))
  }
  if (navigation.isFocused()) navigation.dispatch(StackActions.replace('TestPage', test))
}
