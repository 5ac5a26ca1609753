import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import AppConfig from '@/config/AppConfig';
import { isOutage, openUnlessWebPage } from './webPages';
import type { WebViewProps } from './webViewProps';

/** By default, the native view opens every link that isn't a web page in whatever app takes it. */
const EVERY_KIND = ['*'];

/** An iPhone also asks before it goes back to a page or reloads it, which was allowed before. */
const isShownAgain = (navigationType: string) => /^(backforward|reload)$/.test(navigationType);

const renderNothing = () => <View />;
const ignore = () => {};

/** A page of the web inside the app. */
export default function WebView({ ref, ...props }: WebViewProps) {
  const view = useRef<NativeWebView<object>>(null);
  const hasFailed = useRef(false);
  const fail = () => {
    hasFailed.current = true;
    props.onFailure?.();
  };

  useImperativeHandle(ref, () => ({
    goBack() {
      hasFailed.current = false;
      view.current?.goBack();
    },
    reload: () => view.current?.reload(),
  }));

  return (
    <NativeWebView<object>
      ref={view}
      // Video players ask which site shows them.
      source={{
        uri: props.url,
        headers: props.playsMedia ? { referer: AppConfig.baseURL } : undefined,
      }}
      aria-label={props.title}
      userAgent={props.userAgent}
      injectedJavaScript={props.script && `${props.script};true`}
      // An iPhone injects the script only where `onMessage` is set.
      onMessage={props.script ? ignore : undefined}
      incognito={props.isSecret}
      cacheEnabled={!props.isSecret}
      domStorageEnabled
      androidLayerType={props.playsMedia ? 'hardware' : 'software'}
      setSupportMultipleWindows={false}
      mediaPlaybackRequiresUserAction={!props.playsMedia}
      allowsInlineMediaPlayback={props.playsMedia}
      allowsFullscreenVideo={props.playsMedia}
      originWhitelist={EVERY_KIND}
      onShouldStartLoadWithRequest={({ url, isTopFrame, navigationType }) =>
        !openUnlessWebPage(url) &&
        (isTopFrame === false || isShownAgain(navigationType) || (props.shouldLoad?.(url) ?? true))
      }
      onNavigationStateChange={({ url, canGoBack }) => props.onNavigation?.({ url, canGoBack })}
      // Android shows these texts when the page offers a file, such as a bill.
      downloadingMessage="File sedang diunduh"
      lackPermissionToDownloadMessage="File tidak dapat disimpan. Izinkan Domvela memakai penyimpanan di pengaturan ponsel."
      // The native view calls this after a failure, too.
      onLoadEnd={() => hasFailed.current || props.onLoadEnd?.()}
      onError={fail}
      onHttpError={({ nativeEvent }) => isOutage(nativeEvent.statusCode) && fail()}
      // The system ends the page's process when it needs the memory for another app.
      onContentProcessDidTerminate={fail}
      onRenderProcessGone={fail}
      renderError={props.onFailure && renderNothing}
      style={props.style}
    />
  );
}
