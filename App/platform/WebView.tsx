import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewProps } from './webViewProps';

/** A page of the web inside the app. */
export default function WebView(props: WebViewProps) {
  const view = useRef<NativeWebView>(null);

  useImperativeHandle(props.ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
  }));

  return (
    <NativeWebView
      ref={view}
      source={{ uri: props.url }}
      aria-label={props.title}
      userAgent={props.userAgent}
      injectedJavaScript={props.script && `${props.script};true`}
      domStorageEnabled
      androidLayerType="software"
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
        isTopFrame === false || (props.shouldLoad?.(url) ?? true)
      }
      onNavigationStateChange={({ url, canGoBack }) => props.onNavigation?.({ url, canGoBack })}
      onLoadEnd={props.onLoadEnd}
      style={props.style}
    />
  );
}
