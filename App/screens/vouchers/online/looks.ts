import type { ImageSourcePropType } from 'react-native';
import { entryOf } from '@/basics/entryOf';

interface Look {
  /** In a list. */
  card: ImageSourcePropType;
  /** On the voucher's own page. */
  page: ImageSourcePropType;
}

const refund: Look = {
  card: require('@/assets/images/domvela/refund-voucher.webp'),
  page: require('@/assets/images/domvela/refund-voucher-detail.webp'),
};

const looks: Record<string, Look> = {
  Cashback: {
    card: require('@/assets/images/domvela/cashback-voucher.webp'),
    page: require('@/assets/images/domvela/cashback-voucher-detail.webp'),
  },
  Redeem: {
    card: require('@/assets/images/domvela/point-voucher.webp'),
    page: require('@/assets/images/domvela/voucher-point-detail.webp'),
  },
  'Digital Stamp': {
    card: require('@/assets/images/DomvelaStamps/voucherStampList.webp'),
    page: require('@/assets/images/DomvelaStamps/voucherStampDetail.webp'),
  },
  'Online Deals': {
    card: require('@/assets/images/domvela/deals-voucher.webp'),
    page: require('@/assets/images/domvela/deals-voucher-detail.webp'),
  },
};

/** The pictures for a type of voucher. An unknown type gets those of a refund. */
export const looksOf = (type: string): Look => entryOf(looks, type) ?? refund;
