import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NumberWithCommas } from '@/basics/format';
import PointSummaryBar from '@/components/account/PointSummaryBar';
import EmptyVoucher from '@/components/voucher/EmptyVoucher';
import VouchersLoading from '@/components/voucher/VouchersLoading';
import { invalidateTags } from '@/http/tags';
import { useAnswer } from '@/http/useAnswer';
import { useRefreshControl } from '@/kit/list/useRefreshControl';
import Answer from '@/kit/page/Answer';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { requests } from '@/shop/requests';
import { arePointsMissing } from '@/store/customer';
import { useAppSelector } from '@/store/hooks';
import { space } from '@/theme';
import type { RedeemableVoucher } from '@/types/voucher';
import RedeemableVoucherCard from './RedeemableVoucherCard';
import RedeemModal from './RedeemModal';

interface Props {
  /** Shows a text in the page's message bar. */
  onMessage: (text: string) => void;
}

/** The shopping vouchers that points buy. */
export default function RedeemableVouchers({ onMessage }: Props) {
  const points = useAppSelector(({ user }) => user.member.point ?? 0);
  const isMissing = useAppSelector(arePointsMissing);
  const offers = useAnswer(requests.getRedeemableVouchers);
  const [chosenVoucher, setChosenVoucher] = useState<RedeemableVoucher | null>(null);
  const refreshControl = useRefreshControl(offers.refresh);
  const { bottom } = useSafeAreaInsets();

  const choose = (voucher: RedeemableVoucher) => {
    const { amount, tradepoint = 0 } = voucher;
    if (tradepoint <= points) setChosenVoucher(voucher);
    else {
      // The shopper may have more points by now: from a purchase in a store, or as a new member.
      invalidateTags(['points', 'profile']);
      onMessage(isMissing ? 'Poin belum dapat dimuat' : 'Maaf, Point Anda Tidak Mencukupi');
    }
    trackMixpanel(eventType.CLICK_REDEEM_SHOPPING_VOUCHER, {
      'Voucher Amount': `Rp. ${NumberWithCommas(amount)}`,
      'Point Needed': `${tradepoint} Point`,
    });
  };
  return (
    <>
      <PointSummaryBar point />
      <Answer
        {...offers}
        loading={
          <View style={styles.list}>
            <VouchersLoading />
          </View>
        }
      >
        {(vouchers) => (
          <FlatList
            data={vouchers}
            renderItem={({ item }) => (
              <RedeemableVoucherCard voucher={item} onPress={() => choose(item)} />
            )}
            ListEmptyComponent={EmptyVoucher}
            refreshControl={refreshControl}
            contentContainerStyle={[styles.list, { paddingBottom: bottom + space.sm }]}
          />
        )}
      </Answer>
      <RedeemModal
        voucher={chosenVoucher}
        onClose={() => setChosenVoucher(null)}
        onMessage={onMessage}
      />
    </>
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 1, paddingVertical: space.sm } });
