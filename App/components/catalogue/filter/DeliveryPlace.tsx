import { StyleSheet, View } from 'react-native';
import { UpperFirst } from '@/basics/format';
import { useDistrict } from '@/components/delivery/district/useDistrict';
import ShippingLocation from '@/components/productPage/delivery/ShippingLocation';
import { colors, PrimaryTextBold, radii, SecondaryTextBold, space } from '@/theme';

/** The district that a list's products are delivered to, with a button to change it. */
export default function DeliveryPlace() {
  const { province, city, kecamatan } = useDistrict().district;
  return (
    <View style={styles.card}>
      <SecondaryTextBold role="heading" style={styles.heading}>
        Lokasi Pengiriman / Pengambilan
      </SecondaryTextBold>
      <PrimaryTextBold style={styles.text}>
        {[province, city, kecamatan].map(({ name }) => UpperFirst(name)).join(', ')}
      </PrimaryTextBold>
      <ShippingLocation fromFilter />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: space.sm,
    padding: space.lg,
    borderRadius: radii.md,
    backgroundColor: colors.lightBlue,
  },
  heading: { fontSize: 16 },
  text: { fontSize: 13, lineHeight: 20, color: colors.secondary },
});
