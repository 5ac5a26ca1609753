import { isWebAddress } from '@/basics/urls';
import HeaderComponent from '@/components/header/HeaderComponent';
import Lottie from '@/kit/animation/Lottie';
import EmptyView from '@/kit/page/EmptyView';
import Page from '@/kit/page/Page';
import WebPage from '@/kit/page/WebPage';
import type { ScreenProps } from '@/navigation/params';

/** Hides the page's own help and chat buttons. */
const hideFloating = `for (const name of ['floating-button', 'freshchat-widget']) {
  const [floating] = document.getElementsByClassName(name);
  if (floating) floating.style.display = 'none';
}`;

/** Shows any web page below a bar with the given title. */
export default function WebViewPage({ navigation, route }: ScreenProps<'WebViewPage'>) {
  const { formURL = '', title } = route.params?.pageData ?? {};
  const name = title || 'Notifikasi';
  return (
    <Page isWebPage header={<HeaderComponent back navigation={navigation} />}>
      {isWebAddress(formURL) ? (
        <WebPage
          url={formURL}
          title={name}
          // The customer may sign in there, or fill in a form.
          isSecret
          shouldLoad={isWebAddress}
          script={hideFloating}
        />
      ) : formURL ? (
        <EmptyView
          picture={require('@/assets/images/not-found.webp')}
          text="Halaman ini tidak ditemukan."
        />
      ) : (
        <Lottie />
      )}
    </Page>
  );
}
