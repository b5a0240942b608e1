import { useState } from 'react'
import { getUrlSymbol } from '@/core/utils'
import { WebView } from '@/platform/webView'
import { BasePage } from '../components/page'
import { theme } from '../components/theme'
import type { RouteParams } from '../routes'

/** A retry asks for a new address, so that no cache answers with the failure: `url?t=1734912000.12`. */
const getRetryAddress = (url: string) => `${url}${getUrlSymbol(url)}t=${Date.now() / 1000}`

/** One web document inside the app, with a title of our own. */
const WebPage = ({ url, title = '' }: RouteParams['WebPage']) => {
  const [reloadAddress, setReloadAddress] = useState('')
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading')
  const address = reloadAddress || url

  const retry = () => {
    setReloadAddress(getRetryAddress(url))
    setState('loading')
  }
  return (
    <BasePage
      isAdultStyle
      backgroundProps={{ color: theme.fill_base }}
      navBarProps={{ title, fixed: false, titleStyle: { color: theme.text_color_medium } }}
      showNetError={state === 'failed'}
      onRetryFetchData={retry}
      showContent
      showSpin={state === 'loading'}
    >
      <WebView
        key={address}
        url={address}
        onLoad={() => setState((last) => (last === 'failed' ? last : 'shown'))}
        onError={() => setState('failed')}
      />
    </BasePage>
  )
}

export default WebPage
