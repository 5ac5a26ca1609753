import HeaderComponent from '@/components/header/HeaderComponent';
import Lottie from '@/components/kit/animation/Lottie';
import Page from '@/components/kit/page/Page';
import { isWebAddress } from '@/library/urls';
import type { ScreenProps } from '@/navigation/params';
import WebView from '@/platform/WebView';

/** The page's own ways to customer service would lie over those of the app. */
const hideFloating = `for (const name of ['floating-button', 'freshchat-widget']) {
  const [floating] = document.getElementsByClassName(name);
  if (floating) floating.style.display = 'none';
}`;

/** Any page of the web under a title of the app's. */
export default function WebViewPage({ navigation, route }: ScreenProps<'WebViewPage'>) {
  const { formURL = '', title } = route.params?.pageData ?? {};
  const name = title || 'Notifikasi';
  return (
    <Page header={<HeaderComponent back navigation={navigation} pageName={name} />}>
      {isWebAddress(formURL) ? (
        <WebView url={formURL} title={name} shouldLoad={isWebAddress} script={hideFloating} />
      ) : (
        <Lottie />
      )}
    </Page>
  );
}
