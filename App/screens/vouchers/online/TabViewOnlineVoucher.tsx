import { useState } from 'react';
import PointSummaryBar from '@/components/account/PointSummaryBar';
import HeaderComponent from '@/components/header/HeaderComponent';
import Page from '@/kit/page/Page';
import TabView from '@/kit/page/TabView';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { useAppSelector } from '@/store/hooks';
import { useOnlineVouchers } from '../useWallet';
import OnlineVoucherList from './OnlineVoucherList';

const tabs = [
  { title: 'Voucher Saya', type: 'mine' },
  { title: 'Voucher Promo', type: 'promo' },
] as const;

/** The vouchers for the app: the customer's own, and the codes of promotions. */
export default function TabViewOnlineVoucher({ navigation }: ScreenProps<'TabViewOnlineVoucher'>) {
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const wallet = useOnlineVouchers();
  const { snackbar, tell } = useMessages();
  const [selectedTab, setSelectedTab] = useState(0);
  return (
    <Page snackbar={snackbar} header={<HeaderComponent back navigation={navigation} />}>
      <PointSummaryBar voucherCount={wallet.vouchers?.length ?? null} />
      {/* The key closes an open sheet when another customer signs in. */}
      <TabView
        key={customerId}
        selected={selectedTab}
        onSelect={setSelectedTab}
        tabs={tabs.map(({ title, type }) => ({
          title,
          content: <OnlineVoucherList type={type} wallet={wallet} onMessage={tell} />,
        }))}
      />
    </Page>
  );
}
