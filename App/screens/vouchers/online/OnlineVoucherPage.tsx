import HeaderComponent from '@/components/header/HeaderComponent';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { useOnlineVouchers } from '../useWallet';
import OnlineVoucherList from './OnlineVoucherList';

/** A page with only the codes of promotions. */
export default function OnlineVoucherPage({ navigation }: ScreenProps<'OnlineVoucherPage'>) {
  const wallet = useOnlineVouchers();
  const { snackbar, tell } = useMessages();
  return (
    <Page snackbar={snackbar} header={<HeaderComponent back navigation={navigation} />}>
      <OnlineVoucherList type="promo" wallet={wallet} onMessage={tell} />
    </Page>
  );
}
