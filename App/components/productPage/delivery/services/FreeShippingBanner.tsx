import { StyleSheet, View } from 'react-native';
import AppConfig from '@/config/AppConfig';
import Picture from '@/kit/picture/Picture';
import Note from '@/kit/text/Note';
import { PrimaryText } from '@/theme';
import type { Product, ProductStock, ProductVariant } from '@/types/product';
import { AROUND_JAKARTA, freeAreas } from './freeAreas';

interface Props {
  activeVariant?: Partial<ProductVariant> | null;
  stock?: ProductStock | null;
  categories?: Product['categories'];
}

/** The areas with free delivery for the product; nothing if there are none. */
export default function FreeShippingBanner(facts: Props) {
  const areas = freeAreas({ ...facts, freeCategories: AppConfig.freeShippingCategory });
  if (!areas) return null;
  if (areas !== AROUND_JAKARTA)
    return (
      <View>
        <PrimaryText style={styles.text}>Free Shipping</PrimaryText>
        <PrimaryText style={styles.text}>{areas}</PrimaryText>
      </View>
    );
  return (
    <Note picture={<Picture path="v1/courier/free-delivery-pdp_3x.webp" width={50} height={50} />}>
      {`Free Delivery area ${areas} dengan min pembelanjaan Rp.\u00a0500.000*`}
    </Note>
  );
}

const styles = StyleSheet.create({ text: { fontSize: 12 } });
