import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import { rupiah, titleCase } from '@/basics/format';
import FormerPrice from '@/components/productCard/FormerPrice';
import AppConfig from '@/config/AppConfig';
import Icon from '@/kit/icon/Icon';
import { isStamp, piecePriceOf, serviceFee } from '@/shop/cartLines';
import {
  colors,
  dimensions,
  ErrorText,
  PrimaryText,
  PrimaryTextBold,
  PrimaryTextMedium,
  radii,
  SecondaryTextBold,
  SecondaryTextMedium,
  space,
} from '@/theme';
import type { CartItem } from '@/types/cart';

interface Props {
  line: CartItem;
  /** The line can't be bought. */
  isOff?: boolean;
  /** `buttons` are shown beside the name, `children` beside the price. */
  buttons?: ReactNode;
  children?: ReactNode;
}

const fixedSize = { allowFontScaling: false };

/** The words in a label that name a free product. */
const GIFTS = ['Buy 1 Get 1', 'Free Gift'];

function labelsOf({ label }: CartItem, isOff?: boolean): string[] {
  const ownLabel = entryOf(label, AppConfig.companyCode)?.split('|||')[0];
  if (!isOff) return ownLabel ? [ownLabel] : [];
  const text = label?.UVR?.toLowerCase() ?? '';
  return GIFTS.filter((gift) => text.includes(gift.toLowerCase()));
}

/** What a cart line says of its product: name, choice, fee, price and promotion. */
export default function LineFacts({ line, isOff, buttons, children }: Props) {
  const { selling, former, discount } = piecePriceOf(line);
  const fee = serviceFee(line);
  const Name = isOff ? PrimaryTextMedium : SecondaryTextMedium;
  return (
    <View style={styles.facts}>
      <View style={styles.head}>
        <View style={styles.name}>
          {!!line.name && (
            // Screen readers read the name from the link behind this text.
            <Name {...fixedSize} aria-hidden={!isOff} numberOfLines={2} style={styles.text}>
              {titleCase(line.name)}
            </Name>
          )}
        </View>
        {buttons}
      </View>
      <View style={styles.words}>
        {line.attributes?.map(
          ({ attribute_name, attribute_label, attribute_value }) =>
            !!attribute_label &&
            !!attribute_value && (
              <PrimaryText key={attribute_name} {...fixedSize} style={styles.small}>
                {attribute_label}: {attribute_value}
              </PrimaryText>
            ),
        )}
        {fee > 0 && (
          <View style={styles.fee}>
            <Icon
              name="information-outline"
              size={14}
              color={isOff ? colors.primary : colors.tertiary}
            />
            <PrimaryText {...fixedSize} style={[styles.small, styles.feeText]}>
              {' Biaya layanan: '}
              <PrimaryTextBold {...fixedSize}>{rupiah(fee)}</PrimaryTextBold>
            </PrimaryText>
          </View>
        )}
      </View>
      <View style={styles.offer}>
        <View style={styles.prices}>
          {former !== null && (
            <FormerPrice {...fixedSize} price={former} discount={discount} style={styles.small} />
          )}
          {selling !== null && (
            <SecondaryTextBold {...fixedSize} style={[styles.price, isOff && styles.offPrice]}>
              {rupiah(selling)}
            </SecondaryTextBold>
          )}
        </View>
        {children}
      </View>
      <View style={styles.words}>
        {isStamp(line) && !isOff ? (
          <View style={styles.stamp}>
            <Image
              source={require('@/assets/images/DomvelaStamps/iconStamp.png')}
              style={styles.stampPicture}
            />
            <PrimaryTextBold {...fixedSize} style={styles.stampText}>
              {line.digital_stamp?.stamp_used ?? 0} Stamp
            </PrimaryTextBold>
          </View>
        ) : (
          labelsOf(line, isOff).map((label) => (
            <View key={label} style={styles.label}>
              <Icon name="information-outline" size={13} color={colors.red} />
              <ErrorText {...fixedSize} style={styles.labelText}>
                {label}
              </ErrorText>
            </View>
          ))
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Taps beside the controls open the product.
  facts: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: dimensions.width * 0.55,
    gap: space.xs,
    pointerEvents: 'box-none',
  },
  head: { flexDirection: 'row', alignItems: 'flex-start', pointerEvents: 'box-none' },
  name: { flex: 1, pointerEvents: 'none' },
  words: { gap: space.xs, pointerEvents: 'none' },
  text: { fontSize: 14, lineHeight: 19 },
  small: { fontSize: 12, lineHeight: 16 },
  fee: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: space.sm,
    paddingVertical: space.xs,
    borderRadius: radii.sm,
    backgroundColor: colors.notice,
  },
  // On a narrow screen the quantity moves below the price.
  offer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space.xs,
    pointerEvents: 'box-none',
  },
  prices: { flex: 1, minWidth: 100, pointerEvents: 'none' },
  price: { fontSize: 14, lineHeight: 20 },
  offPrice: { color: colors.tertiary },
  feeText: { flexShrink: 1 },
  stamp: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.sm,
    paddingVertical: 3,
    borderRadius: radii.md,
    backgroundColor: colors.domvelaBlue,
  },
  stampPicture: { width: 16, height: 16 },
  stampText: { color: 'white', fontSize: 12 },
  label: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  labelText: { flexShrink: 1, fontSize: 10 },
});
