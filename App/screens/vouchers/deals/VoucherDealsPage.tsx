import { useEffect } from 'react';
import HeaderComponent from '@/components/header/HeaderComponent';
import PagedList from '@/components/kit/list/PagedList';
import EmptyView from '@/components/kit/page/EmptyView';
import Page from '@/components/kit/page/Page';
import VouchersLoading from '@/components/voucher/VouchersLoading';
import { eventType, trackMixpanel } from '@/library/analytics';
import { requests } from '@/library/http/requests';
import { send } from '@/library/http/send';
import { usePages } from '@/library/http/usePages';
import type { ScreenProps } from '@/navigation/params';
import type { VoucherDeal } from '@/types/voucher';
import DealCard from './DealCard';

const keyOf = ({ voucher_deals_id }: VoucherDeal) => voucher_deals_id;

const jar = require('@/assets/images/poin-kosong.webp');

/** The vouchers that shoppers can claim. */
export default function VoucherDealsPage({ navigation }: ScreenProps<'VoucherDealsPage'>) {
  const deals = usePages({
    ask: (page) => send(requests.getVoucherDeals, page + 1),
    entriesOf: (answer) => answer?.deals_data,
    isLast: (answer, _, pages) => pages >= (answer?.max_page ?? 0),
    keyOf,
  });
  useEffect(() => {
    trackMixpanel(eventType.VIEW_PAGE_VOUCHER_DEALS);
  }, []);

  const open = (deal: VoucherDeal) => {
    trackMixpanel(eventType.CLICK_VOUCHER_VOUCHER_DEALS, { 'Voucher Name': deal.title });
    navigation.navigate('VoucherDealsDetailPage', { voucherData: deal });
  };
  return (
    <Page header={<HeaderComponent back navigation={navigation} pageName="Voucher Deals" />}>
      <PagedList
        pages={deals}
        keyOf={keyOf}
        loading={<VouchersLoading />}
        empty={<EmptyView picture={jar} text="Maaf, Voucher Deals tidak tersedia untuk Anda" />}
      >
        {(deal) => <DealCard deal={deal} onPress={() => open(deal)} />}
      </PagedList>
    </Page>
  );
}
