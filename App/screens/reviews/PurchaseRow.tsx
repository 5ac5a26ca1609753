import { StyleSheet, View } from 'react-native';
import { DateParser, titleCase } from '@/basics/format';
import RatingStars from '@/components/productCard/RatingStars';
import { isReadOnly } from '@/components/reviews/dialog/draft';
import Button from '@/kit/controls/Button';
import PageLink from '@/kit/page/PageLink';
import Picture from '@/kit/picture/Picture';
import { Navigate } from '@/navigation/NavigationService';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { PrimaryText, radii, SecondaryText, SecondaryTextMedium, space } from '@/theme';
import type { ReviewableProduct } from '@/types/review';

interface Props {
  product: ReviewableProduct;
  reviewed: 0 | 1;
  onOpen: () => void;
}

/** A purchase with a button that opens its review or the review form. */
export default function PurchaseRow({ product, reviewed, onOpen }: Props) {
  const { sku, product_name, url_key, image_url, rating, posted_at } = product;
  const canOnlyRead = isReadOnly({ product, reviewed });
  const open = () => {
    if (!canOnlyRead)
      trackMixpanel(reviewed ? eventType.PERBARUI_ULASAN : eventType.BERI_ULASAN, {
        Location: 'Ulasan & Nilai',
        'Item ID': sku || 'none',
        'Item Name': product_name || 'none',
      });
    onOpen();
  };
  return (
    <View style={styles.row}>
      <Picture path={image_url} width={100} height={100} style={styles.picture} />
      <View style={styles.facts}>
        <PageLink
          hitSlop={12}
          onPress={() => Navigate('ProductDetailPage', { itemData: { url_key } })}
        >
          <SecondaryTextMedium numberOfLines={3} style={styles.name}>
            {titleCase(product_name)}
          </SecondaryTextMedium>
        </PageLink>
        <SecondaryText style={styles.small}>
          {reviewed ? 'Nilai Produk' : 'Belum Diulas'}
        </SecondaryText>
        {reviewed === 1 && (
          <>
            <PrimaryText style={styles.small}>{DateParser(posted_at, true)}</PrimaryText>
            <RatingStars rating={rating} />
          </>
        )}
        <Button
          small
          kind={canOnlyRead ? 'outlined' : 'filled'}
          title={canOnlyRead ? 'Lihat Ulasan' : reviewed ? 'Perbarui Ulasan' : 'Beri Ulasan'}
          onPress={open}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.md },
  picture: { borderRadius: radii.sm },
  facts: { flex: 1, gap: space.xs },
  name: { fontSize: 15, lineHeight: 20 },
  small: { fontSize: 12 },
  button: { alignSelf: 'flex-start', marginTop: space.xs },
});
