import { StyleSheet, View } from 'react-native';
import { withWholeAmounts } from '@/basics/format';
import ProductThumbnail from '@/components/productCard/row/ProductThumbnail';
import { copyVoucher } from '@/components/voucher/copyVoucher';
import Button from '@/kit/controls/Button';
import type { TrackingOrigin } from '@/navigation/params';
import { colors, dimensions, PrimaryText, PrimaryTextBold, radii, space } from '@/theme';
import type { SlotVoucher } from '@/types/campaign';
import type { ProductListItem } from '@/types/product';
import type { CampaignPage } from '../partProps';

interface Props {
  voucher: SlotVoucher;
  product?: ProductListItem;
  /** The time slot is running; at other times the code cannot be copied. */
  isActive: boolean;
  /** Stands in a row that scrolls. */
  isSlider: boolean;
  itmData: TrackingOrigin;
  callSnackbar: CampaignPage['callSnackbar'];
}

/** What a voucher gives, its code, and the product that it is for. */
export default function TimeSlotVoucherCard(props: Props) {
  const { voucher, product, isActive, isSlider, itmData, callSnackbar } = props;
  const { title, description, voucher_code: code } = voucher;
  return (
    <View style={[styles.card, isSlider && styles.inRow, !isActive && styles.off]}>
      {product && <ProductThumbnail disabled={!isActive} itemData={product} itmData={itmData} />}
      <View style={styles.words}>
        <PrimaryTextBold style={styles.title}>{withWholeAmounts(title)}</PrimaryTextBold>
        {!!description && (
          <PrimaryText style={styles.text}>{withWholeAmounts(description)}</PrimaryText>
        )}
        {!!code && (
          <View style={styles.line}>
            <PrimaryTextBold maxFontSizeMultiplier={1.2} style={styles.code}>
              {code}
            </PrimaryTextBold>
            <Button
              small
              icon="copy"
              title={isSlider ? '' : 'Salin'}
              label={`Salin kode ${code}`}
              disabled={!isActive}
              onPress={() => copyVoucher(code, callSnackbar)}
            />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.md,
    borderRadius: radii.md,
    backgroundColor: colors.blueBackground,
  },
  /** Leaves room for the arrows at the edges of the row. */
  inRow: { width: dimensions.width - 96, marginHorizontal: 'auto' },
  off: { opacity: 0.5, filter: 'grayscale(1)' },
  words: { flex: 1, gap: space.xs },
  title: { fontSize: 15 },
  text: { fontSize: 12, lineHeight: 17 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.sm },
  code: { flexGrow: 1, maxWidth: '100%', fontSize: 13, color: colors.secondary },
});
