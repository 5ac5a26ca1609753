import { Image, Pressable, StyleSheet, View } from 'react-native';
import { rupiah } from '@/basics/format';
import FormerPrice from '@/components/productCard/FormerPrice';
import Picture from '@/kit/picture/Picture';
import {
  colors,
  dimensions,
  PrimaryText,
  PrimaryTextBold,
  radii,
  SecondaryTextBold,
  space,
} from '@/theme';
import { Normalize } from '@/theme/Normalize';
import type { StampExchangeProduct } from '@/types/membership';
import { stampPrice } from './stampPrice';

const WIDTH = dimensions.width * 0.4;

interface Props {
  product: StampExchangeProduct;
  isChosen?: boolean;
  /** Without it the card only shows the product. */
  onPress?: () => void;
}

/** A product that stamps make cheaper. */
export default function StampProduct({ product, isChosen = false, onPress }: Props) {
  const { product_name, product_images, stamps_to_exchange } = product;
  const { now, former, discount } = stampPrice(product);
  const card = (
    <>
      <Picture path={product_images[0]?.image_url} width={WIDTH} height={WIDTH} />
      <View style={styles.tag}>
        <Image
          source={require('@/assets/images/DomvelaStamps/iconStamp.png')}
          style={styles.stamp}
        />
        <PrimaryTextBold style={styles.tagText}>{stamps_to_exchange} Stamp</PrimaryTextBold>
      </View>
      <View style={styles.texts}>
        <View style={styles.prices}>
          <View style={styles.amounts}>
            {former !== null && (
              <FormerPrice price={former} numberOfLines={1} style={styles.before} />
            )}
            <SecondaryTextBold numberOfLines={1} adjustsFontSizeToFit style={styles.now}>
              {rupiah(now)}
            </SecondaryTextBold>
          </View>
          {former !== null && (
            <View style={styles.badge}>
              <PrimaryTextBold
                allowFontScaling={false}
                aria-label={`Diskon ${discount}%`}
                style={styles.off}
              >
                {discount}%
              </PrimaryTextBold>
            </View>
          )}
        </View>
        <PrimaryText numberOfLines={2} style={styles.name}>
          {product_name}
        </PrimaryText>
      </View>
    </>
  );
  if (!onPress)
    return (
      <View accessible style={styles.card}>
        {card}
      </View>
    );
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.card, isChosen && styles.chosen]}
    >
      {card}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: WIDTH + 4,
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: colors.lightGrey,
    borderRadius: radii.md,
    backgroundColor: 'white',
  },
  chosen: { borderColor: colors.domvelaBlue },
  tag: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingVertical: space.xs,
    paddingHorizontal: space.sm,
    borderBottomRightRadius: radii.md,
    backgroundColor: colors.domvelaBlue,
  },
  stamp: { width: 14, height: 14 },
  tagText: { color: 'white', fontSize: 11 },
  texts: { gap: space.xs, padding: space.sm },
  // Large letters leave no room beside them: the badge then moves to the next line.
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 2 },
  amounts: { flexGrow: 1 },
  before: { fontSize: Normalize(11) },
  now: { fontSize: Normalize(13) },
  badge: {
    marginLeft: 'auto',
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: colors.red,
  },
  off: { color: 'white', fontSize: 10 },
  name: { minHeight: 34, fontSize: 12, lineHeight: 17 },
});
