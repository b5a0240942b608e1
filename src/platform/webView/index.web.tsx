import { useEffect } from 'react'
import { useNewest } from '../useNewest'
import type { WebViewProps } from './types'

/** A frame does not tell when its document cannot be had, so it is asked for first. */
export const WebView = ({ url, onLoad, onError }: WebViewProps) => {
  const fail = useNewest(onError)
  useEffect(() => {
    const asking = new AbortController()
    fetch(url, { mode: 'no-cors', signal: asking.signal }).then(
      ({ type, ok }) => type !== 'opaque' && !ok && fail.current(),
      () => asking.signal.aborted || fail.current(),
    )
    return () => asking.abort()
  }, [url])
  // A page may do what it likes within its frame, but not take the app's place.
  const sandbox = 'allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups'
  return <iframe src={url} title={url} sandbox={sandbox} onLoad={onLoad} style={{ border: 0, width: '100%', height: '100%' }} />
}
