import { type ReactNode, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import WebView from '@/platform/WebView';
import type { WebViewProps, WebViewRef } from '@/platform/webViewProps';
import FailureView from './FailureView';

interface Props extends Omit<WebViewProps, 'onLoadEnd' | 'onFailure'> {
  /** Covers the page until it is there. */
  waiting?: ReactNode;
}

/** A page of the web that fills a screen. One that can't be reached offers another try. */
export default function WebPage({ ref, waiting, ...props }: Props) {
  const view = useRef<WebViewRef>(null);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const [tries, setTries] = useState(1);
  const retry = () => {
    setState('loading');
    setTries(tries + 1);
  };
  const hasFailed = state === 'failed';
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => (hasFailed ? retry() : view.current?.reload()),
  }));

  const cover = hasFailed ? <FailureView onRetry={retry} /> : state === 'loading' && waiting;
  return (
    <>
      <WebView
        key={tries}
        ref={view}
        {...props}
        // A page that failed has ended loading as well.
        onLoadEnd={() => setState((now) => (now === 'failed' ? now : 'shown'))}
        onFailure={() => setState('failed')}
      />
      {cover && <View style={[StyleSheet.absoluteFill, styles.cover]}>{cover}</View>}
    </>
  );
}

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
});
