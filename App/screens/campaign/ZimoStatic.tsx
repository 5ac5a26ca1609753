import { useEffect } from 'react';
import HeaderComponent from '@/components/header/HeaderComponent';
import { useWishlistMessages } from '@/components/productCard/wishlist/useWishlistMessages';
import Page from '@/kit/page/Page';
import type { ScreenProps } from '@/navigation/params';
import { setItmOrigin } from '@/shop/analytics';
import { trackingOriginOf } from './promo/campaignLink';
import MarketplaceWelcome from './route/MarketplaceWelcome';
import RouteCampaign from './route/RouteCampaign';

/** A campaign that a route key leads to, or the page for buyers from a marketplace. */
export default function ZimoStatic({ route, navigation }: ScreenProps<'ZimoStatic'>) {
  const { itemDetail, deeplink } = route.params ?? {};
  const { itm_source = '' } = trackingOriginOf(route.params ?? {}) ?? {};
  const messages = useWishlistMessages();
  useEffect(() => {
    if (itm_source) setItmOrigin(itm_source);
  }, [itm_source]);
  const { url_key, data } = itemDetail ?? {};
  return (
    <Page
      snackbar={messages.snackbar}
      header={<HeaderComponent back search cartIcon navigation={navigation} pageType="zimo-page" />}
    >
      {deeplink ? (
        <MarketplaceWelcome key={deeplink.data.order} order={deeplink.data} messages={messages} />
      ) : (
        <RouteCampaign
          key={`${data?.company_code} ${url_key ?? data?.url_key}`}
          detail={itemDetail}
          messages={messages}
        />
      )}
    </Page>
  );
}
