import { useRef } from 'react';
import HeaderComponent from '@/components/header/HeaderComponent';
import Page from '@/components/kit/page/Page';
import type { SnackbarRef } from '@/components/kit/page/Snackbar';
import type { ScreenProps } from '@/navigation/params';
import { useOnlineVouchers } from '../useWallet';
import OnlineVoucherList from './OnlineVoucherList';

/** The codes of promotions by themselves. */
export default function OnlineVoucherPage({ navigation }: ScreenProps<'OnlineVoucherPage'>) {
  const wallet = useOnlineVouchers();
  const messages = useRef<SnackbarRef>(null);
  return (
    <Page
      snackbar={messages}
      header={<HeaderComponent back navigation={navigation} pageName="Voucher Promo" />}
    >
      <OnlineVoucherList
        type="promo"
        wallet={wallet}
        onMessage={(...message) => messages.current?.call(...message)}
      />
    </Page>
  );
}
