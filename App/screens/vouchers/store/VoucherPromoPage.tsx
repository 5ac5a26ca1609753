import { useState } from 'react';
import { voucherWorth } from '@/basics/format';
import PointSummaryBar from '@/components/account/PointSummaryBar';
import HeaderComponent from '@/components/header/HeaderComponent';
import VoucherCard from '@/components/voucher/VoucherCard';
import Page from '@/kit/page/Page';
import type { ScreenProps } from '@/navigation/params';
import { PrimaryText } from '@/theme';
import { Normalize } from '@/theme/Normalize';
import type { MemberVoucher } from '@/types/voucher';
import Until from '../Until';
import { useStoreVouchers } from '../useWallet';
import VoucherList from '../VoucherList';
import CashierModal from './CashierModal';

/** The store vouchers that came as cashback, also those past their date. */
export default function VoucherPromoPage({ navigation }: ScreenProps<'VoucherPromoPage'>) {
  const wallet = useStoreVouchers();
  const [chosenVoucher, setChosenVoucher] = useState<MemberVoucher>();
  const [isOpen, setIsOpen] = useState(false);
  const vouchers =
    wallet.vouchers?.filter(({ voucher_category }) => voucher_category !== 'voucher') ?? null;

  const open = (voucher: MemberVoucher) => {
    setChosenVoucher(voucher);
    setIsOpen(true);
  };
  return (
    <Page header={<HeaderComponent back navigation={navigation} />}>
      <PointSummaryBar voucherCount={vouchers?.length ?? null} />
      <VoucherList {...wallet} vouchers={vouchers}>
        {(voucher) => (
          <VoucherCard
            picture={require('@/assets/images/domvela/cashback-voucher.webp')}
            kind="Cashback Voucher"
            title={voucherWorth(Number(voucher.amount))}
            onPress={() => open(voucher)}
          >
            <Until date={voucher.expired_date} />
            <PrimaryText style={{ fontSize: Normalize(12) }}>Hasil Point Redeem</PrimaryText>
          </VoucherCard>
        )}
      </VoucherList>
      <CashierModal
        isDirect
        open={isOpen}
        voucher={chosenVoucher}
        onClose={() => setIsOpen(false)}
      />
    </Page>
  );
}
