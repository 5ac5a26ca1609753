import { StyleSheet } from 'react-native';
import VoucherCard from '@/components/voucher/VoucherCard';
import ProgressBar from '@/kit/progress/ProgressBar';
import { colors, PrimaryText } from '@/theme';
import { Normalize } from '@/theme/Normalize';
import type { VoucherDeal } from '@/types/voucher';
import Until from '../Until';
import { remainder } from './quotas';

interface Props {
  deal: VoucherDeal;
  onPress: () => void;
}

/** Vouchers to claim, with how many are left. */
export default function DealCard({ deal, onPress }: Props) {
  const { left, percent } = remainder(deal);
  return (
    <VoucherCard
      isBanner
      picture={require('@/assets/images/domvela/deals-voucher.webp')}
      path={deal.banner_image_small_url}
      kind="Deals Voucher"
      title={deal.title}
      disabled={!left}
      onPress={onPress}
    >
      <Until date={deal.expired_at} style={styles.until} />
      <ProgressBar
        label="Sisa voucher"
        percent={percent}
        color={colors.secondary}
        style={styles.bar}
      />
      <PrimaryText style={styles.left}>Sisa Voucher {left}</PrimaryText>
    </VoucherCard>
  );
}

const styles = StyleSheet.create({
  until: { fontStyle: 'italic' },
  bar: { height: 8, backgroundColor: '#B2B2B2' },
  left: { fontSize: Normalize(11) },
});
