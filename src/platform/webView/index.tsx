import { StyleSheet } from 'react-native'
import { WebView as NativeWebView } from 'react-native-webview'
import type { WebViewProps } from './types'

/** One web document, over the whole room it is given. */
export const WebView = ({ url, onLoad, onError }: WebViewProps) => (
  <NativeWebView
    source={{ uri: url }}
    bounces={false}
    overScrollMode="never"
    onLoad={onLoad}
    onError={onError}
    onHttpError={onError}
    // A tablet that is short of memory ends the document, and leaves a white page.
    onRenderProcessGone={onError}
    onContentProcessDidTerminate={onError}
    style={StyleSheet.absoluteFill}
  />
)
