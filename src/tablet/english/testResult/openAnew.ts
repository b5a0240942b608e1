import { StackActions } from '@react-navigation/native'
import { i18n } from '@/i18n'
import { Toast } from '../../components/toast'
import type { Navigation, RouteParams } from '../../routes'

/** Lets the school forget a test's answers, and puts the test in the place of its result. */
export const openAnew = async (
  reset: () => Promise<unknown>,
  test: RouteParams['TestPage'],
  navigation: Pick<Navigation, 'dispatch'>,
) => {
  try {
    await reset()
  } catch {
    return Toast.show(i18n.t('common:netError'))
  }
  navigation.dispatch(StackActions.replace('TestPage', test))
}
