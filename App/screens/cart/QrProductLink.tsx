import { Pressable, StyleSheet } from 'react-native';
import { useCartChange } from '@/components/cart/useCartChange';
import Icon from '@/kit/icon/Icon';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { tickedNewestFirst } from '@/shop/cartLines';
import { colors, SecondaryTextBold, space } from '@/theme';

/** Opens the codes with which the ticked lines are paid at the till. */
export default function QrProductLink({ handleQrModal }: { handleQrModal: () => void }) {
  const { linesNow } = useCartChange();

  const open = () => {
    handleQrModal();
    const rows = tickedNewestFirst(linesNow()).map(({ name, sku, qty_ordered }) => ({
      'Item Name': name,
      'Item ID': sku,
      'Item Quantity': qty_ordered || 1,
    }));
    const lists = {
      'Item Name': rows.map((row) => row['Item Name']),
      'Item ID': rows.map((row) => row['Item ID']),
      'Item Quantity': rows.map((row) => row['Item Quantity']),
    };
    trackMixpanel(eventType.TAMPILKAN_QR_PRODUCT, rows.length ? lists : {});
    for (const row of rows) trackMixpanel(eventType.TAMPILKAN_QR_PRODUCT_ITEM, row);
  };

  return (
    <Pressable role="button" onPress={open} style={styles.link}>
      <SecondaryTextBold>Tampilkan QR Produk</SecondaryTextBold>
      <Icon name="chevron-right" size={20} color={colors.secondary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space.sm,
    paddingHorizontal: space.lg,
  },
});
