import { useCallback, useEffect, useState } from 'react';
import { pause } from '@/basics/clock';
import HeaderComponent from '@/components/header/HeaderComponent';
import { LATE_MS } from '@/http/lostAnswers';
import { noAnswer, succeeded } from '@/http/outcome';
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
  const [isChecking, setIsChecking] = useState(false);
  const [isCodeShown, setIsCodeShown] = useState(false);
  const voucher = route.params?.voucher;
  const code = voucher?.vouchercode;
  /** A late answer counts as none: nobody should have to wait for it at the till. */
  const check = useCallback(
    async (voucherCode: string) => {
      setIsChecking(true);
      const late = pause(LATE_MS).then(() => noAnswer);
      const answer = await Promise.race([ask(voucherCode), late]);
      setIsChecking(false);
      return answer;
    },
    [ask],
  );
  useEffect(() => {
    if (code) check(code);
  }, [code, check]);

  if (!voucher) return <MissingVoucher navigation={navigation} />;
  const { expired_date, tnc, deals_data } = voucher;

  /** Also shows the code if the check gets no answer: the till checks it once more. */
  const showCode = async () => {
    const answer = await check(voucher.vouchercode);
    if (!isUsed(succeeded(answer) ? answer.data?.data : usage)) setIsCodeShown(true);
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
      <CashierModal open={isCodeShown} voucher={voucher} onClose={() => setIsCodeShown(false)} />
      <AlertModal
        modalVisible={!fetching && isUsed(usage)}
        title={usage?.errMsg}
        buttons={[{ text: 'Kembali', buttonPrimary: true, onPress: leave }]}
      />
    </Page>
  );
}
