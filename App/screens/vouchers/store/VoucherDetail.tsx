import { useEffect } from 'react';
import HeaderComponent from '@/components/header/HeaderComponent';
import { copyVoucher } from '@/components/voucher/copyVoucher';
import Button from '@/kit/controls/Button';
import { useRefreshControl } from '@/kit/list/useRefreshControl';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { useAppDispatch, useLoad } from '@/store/hooks';
import UserActions from '@/store/user';
import MissingVoucher from '../MissingVoucher';
import VoucherArticle from '../VoucherArticle';

const DESCRIPTION =
  '<p>Belanja lebih hemat dengan voucher ini. Salin kodenya, lalu gunakan saat Anda membayar.</p>';

const TERMS = `<ul>
<li>Voucher berlaku untuk satu kali transaksi.</li>
<li>Gunakan voucher sebelum masa berlakunya habis.</li>
<li>Voucher tidak dapat diuangkan atau digabung dengan voucher lain.</li>
<li>Sisa nilai voucher tidak dapat dikembalikan.</li>
</ul>`;

/** One of the store vouchers, with its code to copy. */
export default function VoucherDetail({ navigation, route }: ScreenProps<'VoucherDetail'>) {
  const dispatch = useAppDispatch();
  const { snackbar, tell } = useMessages();
  const voucher = route.params?.voucher;
  const load = useLoad();
  const refreshControl = useRefreshControl(() => load(UserActions.userVoucherRequest()));
  useEffect(() => {
    dispatch(UserActions.userVoucherRequest());
  }, [dispatch]);

  if (!voucher) return <MissingVoucher navigation={navigation} />;
  const { vouchercode, expired_date, image } = voucher;
  return (
    <Page
      scroll
      snackbar={snackbar}
      refreshControl={refreshControl}
      header={
        // The code pays at the till, so analytics must not get it.
        <HeaderComponent back navigation={navigation} pageType="member-voucher" />
      }
      footer={
        <Button
          fullWidth
          title="Gunakan Voucher"
          onPress={() => copyVoucher(vouchercode, tell, 'Kode Tersalin')}
        />
      }
    >
      <VoucherArticle
        picture={image ?? require('@/assets/images/domvela/cashback-voucher-detail.webp')}
        title={vouchercode}
        until={expired_date}
        untilPattern="DD MMM YYYY"
        description={DESCRIPTION}
        terms={TERMS}
        hasHtmlTerms
      />
    </Page>
  );
}
