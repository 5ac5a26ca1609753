import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { titleCase, UpperCase } from '@/basics/format';
import Icon from '@/kit/icon/Icon';
import { colors, PrimaryText, SecondaryText, SecondaryTextBold, space } from '@/theme';
import type { CustomerAddress } from '@/types/address';

const joinTexts = (separator: string, ...texts: (string | undefined)[]) =>
  texts.filter(Boolean).join(separator);

interface Props {
  address: Partial<CustomerAddress>;
  label?: string;
  /** Keeps capitals and small letters as the customer has typed them. */
  asTyped?: boolean;
}

/** Shows the name of the address that a shipment goes to, and the whole address after a tap. */
export default function ShippingAddress({ address, label = 'Dikirim ke', asTyped }: Props) {
  const [isExpanded, setIsExpanded] = useState(false);
  const { kecamatan, city, province } = address;
  const fixCase = (text?: string) =>
    asTyped ? text : UpperCase(text === text?.toUpperCase() ? text?.toLowerCase() : text);
  const lines = [
    joinTexts(' - ', fixCase(address.first_name), address.phone),
    fixCase(address.full_address),
    joinTexts(', ', titleCase(kecamatan?.kecamatan_name), titleCase(city?.city_name)),
    joinTexts(' - ', province?.province_name, address.post_code),
  ];
  return (
    <View style={styles.block}>
      <Pressable
        role="button"
        aria-expanded={isExpanded}
        hitSlop={12}
        onPress={() => setIsExpanded(!isExpanded)}
        style={styles.name}
      >
        <SecondaryText style={styles.text}>
          {label} <SecondaryTextBold>{UpperCase(fixCase(address.address_name))}</SecondaryTextBold>
        </SecondaryText>
        <Icon
          name={isExpanded ? 'chevron-up' : 'chevron-down'}
          size={20}
          color={colors.domvelaBlue}
        />
      </Pressable>
      {isExpanded &&
        lines.filter(Boolean).map((line) => (
          <PrimaryText key={line} style={styles.text}>
            {line}
          </PrimaryText>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: space.xs },
  name: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
