import { Image, StyleSheet, View } from 'react-native';
import AppConfig from '@/config/AppConfig';
import { rupiah, titleCase } from '@/library/format';
import {
  colors,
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
import Icon from '../icon/Icon';
import { isStamp, priceOf, serviceFee } from './cartLines';

interface Props {
  line: CartItem;
  /** The line can't be bought. */
  isOff?: boolean;
}

const fixed = { allowFontScaling: false };

/** The words of a label that say what comes along for free. */
const GIFTS = ['Buy 1 Get 1', 'Free Gift'];

function labelsOf({ label }: CartItem, isOff?: boolean): string[] {
  const own = label?.[AppConfig.companyCode]?.split('|||')[0];
  if (!isOff) return own ? [own] : [];
  const text = label?.UVR?.toLowerCase() ?? '';
  return GIFTS.filter((gift) => text.includes(gift.toLowerCase()));
}

/** What a cart line says of its product: name, choice, fee, price and promotion. */
export default function LineFacts({ line, isOff }: Props) {
  const { selling, former, discount } = priceOf(line);
  const fee = serviceFee(line);
  const Name = isOff ? PrimaryTextMedium : SecondaryTextMedium;
  return (
    <View style={styles.facts}>
      {!!line.name && (
        <Name {...fixed} numberOfLines={2} style={styles.name}>
          {titleCase(line.name)}
        </Name>
      )}
      {line.attributes?.map(
        ({ attribute_name, attribute_label, attribute_value }) =>
          !!attribute_label &&
          !!attribute_value && (
            <PrimaryText key={attribute_name} {...fixed} style={styles.small}>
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
          <PrimaryText {...fixed} style={styles.small}>
            {' Biaya layanan: '}
            <PrimaryTextBold>{rupiah(fee)}</PrimaryTextBold>
          </PrimaryText>
        </View>
      )}
      {selling !== null && (
        <View style={styles.prices}>
          <SecondaryTextBold {...fixed} style={[styles.price, isOff && styles.offPrice]}>
            {rupiah(selling)}
          </SecondaryTextBold>
          {former !== null && (
            <PrimaryText {...fixed} style={styles.small}>
              <PrimaryText style={styles.former}>{rupiah(former)}</PrimaryText>
              <ErrorText> ({discount}%)</ErrorText>
            </PrimaryText>
          )}
        </View>
      )}
      {isStamp(line) && !isOff ? (
        <View style={styles.stamp}>
          <Image
            source={require('@/assets/images/DomvelaStamps/iconStamp.png')}
            style={styles.stampPicture}
          />
          <PrimaryTextBold {...fixed} style={styles.stampText}>
            {line.digital_stamp?.stamp_used ?? 0} Stamp
          </PrimaryTextBold>
        </View>
      ) : (
        labelsOf(line, isOff).map((label) => (
          <View key={label} style={styles.label}>
            <Icon name="info" size={13} color={colors.red} />
            <ErrorText {...fixed} style={styles.labelText}>
              {label}
            </ErrorText>
          </View>
        ))
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { flex: 1, gap: space.xs },
  name: { fontSize: 14, lineHeight: 19 },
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
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: space.sm },
  price: { fontSize: 16, lineHeight: 22 },
  offPrice: { color: colors.tertiary },
  former: { textDecorationLine: 'line-through' },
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
  labelText: { fontSize: 11 },
});
