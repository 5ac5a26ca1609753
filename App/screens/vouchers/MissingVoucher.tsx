import HeaderComponent from '@/components/header/HeaderComponent';
import EmptyVoucher from '@/components/voucher/EmptyVoucher';
import Page from '@/kit/page/Page';
import type { AppNavigationObject } from '@/navigation/params';

/** Shows when a voucher's page was opened without a voucher. */
export default function MissingVoucher({ navigation }: { navigation: AppNavigationObject }) {
  return (
    <Page header={<HeaderComponent back navigation={navigation} />}>
      <EmptyVoucher />
    </Page>
  );
}
