import HeaderComponent from '@/components/header/HeaderComponent';
import { useWishlistMessages } from '@/components/productCard/wishlist/useWishlistMessages';
import Page from '@/kit/page/Page';
import { GoBack } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params';
import Campaign from './promo/Campaign';
import { linkOf } from './promo/campaignLink';
import { useCampaignReports } from './promo/useCampaignReports';

/** A campaign of the shop or of a sister company, by its key. */
export default function PromoPage({ route, navigation }: ScreenProps<'PromoPage'>) {
  const { actionBack } = route.params ?? {};
  const link = linkOf(route.params);
  const messages = useWishlistMessages();
  useCampaignReports(link);
  const back = () => {
    GoBack();
    actionBack?.();
  };
  return (
    <Page
      snackbar={messages.snackbar}
      header={
        <HeaderComponent
          back
          search
          cartIcon
          navigation={navigation}
          leftAction={actionBack && back}
          itmData={link.itmData}
          pageType="zimo-page"
        />
      }
    >
      <Campaign
        key={`${link.companyCode} ${link.urlKey} ${link.date} ${link.time}`}
        link={link}
        messages={messages}
      />
    </Page>
  );
}
