import { Image, StyleSheet, View } from 'react-native';
import { NumberWithCommas, voucherWorth } from '@/basics/format';
import { usePointVouchers } from '@/components/voucher/usePointVouchers';
import VoucherCard from '@/components/voucher/VoucherCard';
import { PrimaryTextBold, space } from '@/theme';
import type { RedeemableVoucher } from '@/types/voucher';

interface Props {
  voucher: RedeemableVoucher;
  onPress: () => void;
}

/** What a voucher is worth, and what it costs in points. */
export default function RedeemableVoucherCard({ voucher, onPress }: Props) {
  const { amount, tradepoint = 0 } = voucher;
  const { pictureOf } = usePointVouchers();
  return (
    <VoucherCard
      path={pictureOf(amount)}
      kind="Shopping Voucher"
      title={voucherWorth(amount)}
      onPress={onPress}
    >
      <View style={styles.price}>
        <Image source={require('@/assets/images/domvela/point_result.webp')} style={styles.icon} />
        <PrimaryTextBold>
          {NumberWithCommas(tradepoint)}
          <PrimaryTextBold style={styles.unit}> Point</PrimaryTextBold>
        </PrimaryTextBold>
      </View>
    </VoucherCard>
  );
}

const styles = StyleSheet.create({
  price: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  icon: { width: 16, height: 16 },
  unit: { fontSize: 10 },
});
