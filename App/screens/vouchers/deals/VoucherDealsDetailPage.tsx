import HeaderComponent from '@/components/header/HeaderComponent';
import { refetchTags } from '@/http/tags';
import { useAnswer } from '@/http/useAnswer';
import { useWhenDue } from '@/kit/clock/useWhenDue';
import Button from '@/kit/controls/Button';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import { openShopLink } from '@/navigation/links/DynamicLinks';
import type { ScreenProps } from '@/navigation/params';
import { requests } from '@/shop/requests';
import { space } from '@/theme';
import MissingVoucher from '../MissingVoucher';
import VoucherArticle from '../VoucherArticle';
import ClaimPanel from './ClaimPanel';

/** Opens the deal's products. Orders from there count for the deal in analytics. */
const openProducts = (page: string) =>
  openShopLink(page, { itm_source: 'voucher-deals', itm_campaign: 'voucher-deals', itm_term: '' });

/** A deal, and the two ways to claim one of its vouchers. */
export default function VoucherDealsDetailPage({
  navigation,
  route,
}: ScreenProps<'VoucherDealsDetailPage'>) {
  const listedDeal = route.params?.voucherData;
  const { data, answeredAt } = useAnswer(requests.getVoucherDeal, listedDeal?.voucher_deals_id);
  useWhenDue([data?.expired_at], answeredAt, () => refetchTags(['deals']));
  const messages = useMessages(listedDeal?.title);

  if (!listedDeal) return <MissingVoucher navigation={navigation} />;
  // Until the deal has loaded, the numbers of the list are shown.
  const deal = data ?? listedDeal;
  const products = deal.page_url;
  return (
    <Page
      scroll
      snackbar={messages.snackbar}
      header={<HeaderComponent back navigation={navigation} />}
      footer={<ClaimPanel deal={deal} messages={messages} />}
      style={{ paddingBottom: space.lg }}
    >
      <VoucherArticle
        picture={require('@/assets/images/domvela/deals-voucher-detail.webp')}
        banner={deal.banner_image_large_url}
        title={deal.title}
        until={deal.expired_at}
        description={deal.description}
        terms={deal.tnc}
        hasHtmlTerms
      >
        {!!products && <Button title="Lihat Produk" onPress={() => openProducts(products)} />}
      </VoucherArticle>
    </Page>
  );
}
