import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import WebView from '@/platform/WebView';
import type { WebViewProps, WebViewRef } from '@/platform/webViewProps';
import Lottie from '../animation/Lottie';
import FailureView from './FailureView';

type Props = Omit<WebViewProps, 'onLoadEnd'>;

/**
 * A page of the web that fills a screen. One that can't be reached offers another try, unless the
 * caller handles `onFailure`.
 */
export default function WebPage({ ref, onFailure, ...props }: Props) {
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

  return (
    <>
      <WebView
        key={tries}
        ref={view}
        {...props}
        onLoadEnd={() => setState('shown')}
        onFailure={onFailure ?? (() => setState('failed'))}
      />
      {state !== 'shown' && (
        <View style={[styles.over, hasFailed ? styles.cover : styles.waiting]}>
          {hasFailed ? <FailureView onRetry={retry} /> : <Lottie />}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  cover: { backgroundColor: 'white' },
  // The shopper can already use what has loaded of the page.
  waiting: { pointerEvents: 'none' },
});
