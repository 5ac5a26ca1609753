import { useEffect, useRef, useState } from 'react';
import { decodeText, isWebAddress } from '@/basics/urls';
import HeaderComponent from '@/components/header/HeaderComponent';
import { send } from '@/http/send';
import EmptyView from '@/kit/page/EmptyView';
import Page from '@/kit/page/Page';
import WebPage from '@/kit/page/WebPage';
import { NavigateTo, Reopen } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params';
import { deviceDetails } from '@/platform/deviceDetails';
import { openExternal } from '@/platform/openExternal';
import type { WebViewRef } from '@/platform/webViewProps';
import { requests } from '@/shop/requests';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import MiscActions from '@/store/misc';
import { courseOf, screenOf } from './siteLinks';

/** A page of the shop's mobile site; its links open the app's own screens where there are any. */
export default function StaticPage({ navigation, route }: ScreenProps<'StaticPage'>) {
  const dispatch = useAppDispatch();
  const allowedLinks = useAppSelector(({ misc }) => misc.staticUrl);
  const page = useRef<WebViewRef>(null);
  const [canGoBack, setCanGoBack] = useState(false);
  const url = route.params?.itemDetail?.data?.url_key ?? '';

  useEffect(() => {
    dispatch(MiscActions.miscGetStaticUrlRequest());
  }, [dispatch]);

  const openScreen = async (sitePath: string) => {
    const [path = '', query] = sitePath.replace(/#.*/s, '').split('?');
    const response = await send(
      requests.getStaticDetail,
      decodeText(path) ?? path,
      Object.fromEntries(new URLSearchParams(query)),
    );
    const screen = screenOf(response.data?.data);
    if (!screen || !navigation.isFocused()) return;
    // Another page of the site takes this one's place, which a redirect would leave empty.
    if (screen.route === 'StaticPage') Reopen(screen.route, screen.params);
    else NavigateTo(screen);
  };

  const handleShouldStartLoad = (link: string) => {
    const course = courseOf(link, url, allowedLinks);
    if (course === 'outside') openExternal(link);
    else if (typeof course === 'object') openScreen(course.sitePath);
    return course === 'inPlace';
  };

  return (
    <Page
      isWebPage
      header={
        <HeaderComponent
          back
          search
          refresh
          navigation={navigation}
          leftAction={canGoBack ? () => page.current?.goBack() : undefined}
          rightAction={() => page.current?.reload()}
        />
      }
    >
      {isWebAddress(url) ? (
        <WebPage
          ref={page}
          url={url}
          title="Halaman Domvela"
          userAgent={deviceDetails.system}
          shouldLoad={handleShouldStartLoad}
          onNavigation={(state) => setCanGoBack(state.canGoBack)}
        />
      ) : (
        <EmptyView
          picture={require('@/assets/images/not-found.webp')}
          text="Halaman ini tidak ditemukan."
        />
      )}
    </Page>
  );
}
