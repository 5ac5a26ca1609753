import { useState } from 'react';
import { checkExpiry } from '@/components/account/checkExpiry';
import { GRACE_DAYS } from '@/components/account/countVouchers';
import PointSummaryBar from '@/components/account/PointSummaryBar';
import HeaderComponent from '@/components/header/HeaderComponent';
import Page from '@/kit/page/Page';
import type { ScreenProps } from '@/navigation/params';
import type { MemberVoucher } from '@/types/voucher';
import { useStoreVouchers } from '../useWallet';
import VoucherList from '../VoucherList';
import CashierModal from './CashierModal';
import MemberVoucherCard, { FROM_DEAL } from './MemberVoucherCard';

/** The vouchers that the customer can hand to a store's cashier. */
export default function VoucherRedeemPage({ navigation }: ScreenProps<'VoucherRedeemPage'>) {
  const wallet = useStoreVouchers();
  const [chosenVoucher, setChosenVoucher] = useState<MemberVoucher>();
  const [isOpen, setIsOpen] = useState(false);
  const vouchers =
    wallet.vouchers?.filter(({ expired_date }) => !checkExpiry(expired_date, GRACE_DAYS)) ?? null;

  const open = (voucher: MemberVoucher) => {
    if (voucher.voucher_category === FROM_DEAL)
      return navigation.navigate('OfflineDealsDetailPage', { voucher });
    setChosenVoucher(voucher);
    setIsOpen(true);
  };
  return (
    <Page header={<HeaderComponent back navigation={navigation} />}>
      <PointSummaryBar voucherCount={vouchers?.length ?? null} />
      <VoucherList {...wallet} vouchers={vouchers}>
        {(voucher) => <MemberVoucherCard voucher={voucher} onPress={() => open(voucher)} />}
      </VoucherList>
      <CashierModal open={isOpen} voucher={chosenVoucher} onClose={() => setIsOpen(false)} />
    </Page>
  );
}
