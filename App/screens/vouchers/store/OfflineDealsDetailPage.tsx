import { useEffect, useState } from 'react';
import HeaderComponent from '@/components/header/HeaderComponent';
import { useIsLate } from '@/http/useIsLate';
import { useRequest } from '@/http/useRequest';
import Button from '@/kit/controls/Button';
import AlertModal from '@/kit/modal/AlertModal';
import Page from '@/kit/page/Page';
import type { ScreenProps } from '@/navigation/params';
import { requests } from '@/shop/requests';
import { useAppDispatch } from '@/store/hooks';
import UserActions from '@/store/user';
import type { OfflineDealStatus } from '@/types/voucher';
import MissingVoucher from '../MissingVoucher';
import VoucherArticle from '../VoucherArticle';
import CashierModal from './CashierModal';

const isUsed = (usage?: OfflineDealStatus | null) =>
  usage?.hasError === 'true' && Boolean(usage.transDate);

/** A store voucher from a deal; its code shows only while it can still be used. */
export default function OfflineDealsDetailPage({
  navigation,
  route,
}: ScreenProps<'OfflineDealsDetailPage'>) {
  const dispatch = useAppDispatch();
  const { data: usage, fetching, ask } = useRequest(requests.getDealUsage);
  const [wantsCode, setWantsCode] = useState(false);
  const voucher = route.params?.voucher;
  const code = voucher?.vouchercode;
  useEffect(() => {
    if (code) ask(code);
  }, [code, ask]);
  const isLate = useIsLate(fetching);
  // A late answer counts as none: the till checks the code once more.
  const isChecking = fetching && !isLate;

  if (!voucher) return <MissingVoucher navigation={navigation} />;
  const { expired_date, tnc, deals_data } = voucher;

  const showCode = () => {
    setWantsCode(true);
    ask(voucher.vouchercode);
  };
  const leave = () => {
    dispatch(UserActions.userVoucherRequest());
    navigation.goBack();
  };
  return (
    <Page
      scroll
      header={<HeaderComponent back navigation={navigation} />}
      footer={<Button fullWidth title="Show QR Code" busy={isChecking} onPress={showCode} />}
    >
      <VoucherArticle
        picture={require('@/assets/images/domvela/deals-voucher-detail.webp')}
        banner={deals_data?.banner_image_large_url}
        title={deals_data?.title ?? ''}
        until={expired_date}
        description={deals_data?.description}
        terms={tnc}
      />
      <CashierModal
        open={wantsCode && !isChecking && !isUsed(usage)}
        voucher={voucher}
        onClose={() => setWantsCode(false)}
      />
      <AlertModal
        modalVisible={!fetching && isUsed(usage)}
        title={usage?.errMsg}
        buttons={[{ text: 'Kembali', buttonPrimary: true, onPress: leave }]}
      />
    </Page>
  );
}
