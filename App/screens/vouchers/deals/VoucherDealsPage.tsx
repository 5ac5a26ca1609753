import { useEffect } from 'react';
import HeaderComponent from '@/components/header/HeaderComponent';
import VouchersLoading from '@/components/voucher/VouchersLoading';
import { send } from '@/http/send';
import { usePages } from '@/http/usePages';
import PagedList from '@/kit/list/PagedList';
import EmptyView from '@/kit/page/EmptyView';
import Page from '@/kit/page/Page';
import type { ScreenProps } from '@/navigation/params';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { requests } from '@/shop/requests';
import type { VoucherDeal } from '@/types/voucher';
import DealCard from './DealCard';

const jar = require('@/assets/images/poin-kosong.webp');

/** The vouchers that shoppers can claim. */
export default function VoucherDealsPage({ navigation }: ScreenProps<'VoucherDealsPage'>) {
  const deals = usePages({
    ask: (page) => send(requests.getVoucherDeals, page + 1),
    entriesOf: (answer) => answer?.deals_data,
    isLast: (answer, _, pages) => pages >= (answer?.max_page ?? 0),
    keyOf: ({ voucher_deals_id }) => voucher_deals_id,
  });
  useEffect(() => {
    trackMixpanel(eventType.VIEW_PAGE_VOUCHER_DEALS);
  }, []);

  const open = (deal: VoucherDeal) => {
    trackMixpanel(eventType.CLICK_VOUCHER_VOUCHER_DEALS, { 'Voucher Name': deal.title });
    navigation.navigate('VoucherDealsDetailPage', { voucherData: deal });
  };
  return (
    <Page header={<HeaderComponent back navigation={navigation} />}>
      <PagedList
        pages={deals}
        loading={<VouchersLoading />}
        empty={<EmptyView picture={jar} text="Maaf, Voucher Deals tidak tersedia untuk Anda" />}
      >
        {(deal) => <DealCard deal={deal} onPress={() => open(deal)} />}
      </PagedList>
    </Page>
  );
}
