import { ScrollView, StyleSheet, View } from 'react-native';
import { firstVariant } from '@/components/productCard/facts';
import Carousel from '@/components/productPage/recommendations/Carousel';
import { space } from '@/theme';
import type { SlotListProps } from './slotProps';
import TimeSlotVoucherCard from './TimeSlotVoucherCard';
import { isRunning, productsOf, vouchersOf } from './timeSlots';

/** The vouchers of a slot, each with the product that it is for. */
export default function SlotVouchers({ slot, isInRow, itmData, page }: SlotListProps) {
  const vouchers = vouchersOf(slot);
  if (!vouchers.length) return null;
  const isRow = isInRow && vouchers.length > 1;
  const cards = vouchers.map(({ voucher, product }, index) => ({
    key: `${voucher.voucher_code} ${index}`,
    content: (
      <TimeSlotVoucherCard
        voucher={voucher}
        product={product}
        isActive={isRunning(slot)}
        isSlider={isRow}
        itmData={itmData}
        callSnackbar={page.callSnackbar}
      />
    ),
  }));
  const price = firstVariant(productsOf(slot)[0])?.prices?.[0];
  const isFullPrice = price && price.price === price.special_price;
  if (isRow && !isFullPrice) return <Carousel pages={cards} />;
  const list = cards.map(({ key, content }) => <View key={key}>{content}</View>);
  if (!isRow) return <View style={styles.list}>{list}</View>;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.list}
    >
      {list}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { gap: space.md, paddingHorizontal: space.lg } });
