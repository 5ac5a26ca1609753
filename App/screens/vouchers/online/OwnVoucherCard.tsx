import { StyleSheet, View } from 'react-native';
import { rupiah } from '@/basics/format';
import VoucherCard from '@/components/voucher/VoucherCard';
import { colors, PrimaryTextBold, space } from '@/theme';
import type { OnlineVoucher } from '@/types/voucher';
import ExpiryLine from './ExpiryLine';
import { looksOf } from './looks';

interface Props {
  voucher: OnlineVoucher;
  onPress: () => void;
}

/** One of the customer's own vouchers for the app. */
export default function OwnVoucherCard({ voucher, onPress }: Props) {
  const { voucher_type, voucher_code_title, voucher_amount, deals_data } = voucher;
  const isDeal = voucher_type === 'Online Deals';
  return (
    <VoucherCard
      isBanner={isDeal}
      picture={looksOf(voucher_type).card}
      path={isDeal ? deals_data?.banner_image_small_url : undefined}
      kind={voucher_code_title}
      title={isDeal ? (deals_data?.title ?? '') : rupiah(voucher_amount)}
      onPress={onPress}
    >
      <ExpiryLine date={voucher.expired_date} />
      {voucher.is_refunded && (
        <View style={styles.badge}>
          <PrimaryTextBold style={styles.badgeText}>Sedang Diproses</PrimaryTextBold>
        </View>
      )}
    </VoucherCard>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    paddingVertical: 2,
    paddingHorizontal: space.sm,
    borderRadius: space.sm,
    backgroundColor: colors.error,
  },
  badgeText: { color: 'white', fontSize: 11 },
});
