import { voucherWorth } from '@/basics/format';
import { usePointVouchers } from '@/components/voucher/usePointVouchers';
import VoucherCard from '@/components/voucher/VoucherCard';
import { PrimaryText } from '@/theme';
import { Normalize } from '@/theme/Normalize';
import type { MemberVoucher } from '@/types/voucher';
import Until from '../Until';

/** The category of vouchers that were claimed from a deal. */
export const FROM_DEAL = 'store_voucher_deals';

interface Props {
  voucher: MemberVoucher;
  onPress: () => void;
}

/** A store voucher, with the picture and title of its kind. */
export default function MemberVoucherCard({ voucher, onPress }: Props) {
  const { pictureOf, isForPoints } = usePointVouchers();
  const { voucher_category, amount, expired_date, type = '', deals_data } = voucher;
  if (voucher_category === FROM_DEAL)
    return (
      <VoucherCard
        isBanner
        picture={require('@/assets/images/domvela/deals-voucher.webp')}
        path={deals_data?.banner_image_small_url}
        kind={type}
        title={deals_data?.title ?? ''}
        onPress={onPress}
      >
        <Until date={expired_date} />
      </VoucherCard>
    );
  const title = voucherWorth(Number(amount));
  if (voucher_category !== 'voucher')
    return (
      <VoucherCard
        picture={require('@/assets/images/domvela/cashback-voucher.webp')}
        kind="Cashback Voucher"
        title={title}
        onPress={onPress}
      >
        <Until date={expired_date} />
      </VoucherCard>
    );
  const isPointVoucher = isForPoints(amount);
  return (
    <VoucherCard
      picture={require('@/assets/images/domvela/voucher-keriting.webp')}
      path={pictureOf(amount)}
      kind={isPointVoucher ? 'Shopping Voucher' : 'Gift Voucher'}
      title={title}
      onPress={onPress}
    >
      <Until date={expired_date} />
      {isPointVoucher && (
        <PrimaryText style={{ fontSize: Normalize(12) }}>Hasil Point Redeem</PrimaryText>
      )}
    </VoucherCard>
  );
}
