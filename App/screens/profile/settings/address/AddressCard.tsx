import { StyleSheet, View } from 'react-native';
import { addressLines } from '@/components/address/addressText';
import Button from '@/kit/controls/Button';
import Icon from '@/kit/icon/Icon';
import { colors, PrimaryText, radii, SecondaryTextBold, SecondaryTextMedium, space } from '@/theme';
import type { CustomerAddress } from '@/types/address';

interface Props {
  address: CustomerAddress;
  onEdit: () => void;
  onMore: () => void;
}

export default function AddressCard({ address, onEdit, onMore }: Props) {
  const name = address.address_name;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <SecondaryTextBold role="heading" style={styles.name}>
          {name}
        </SecondaryTextBold>
        {address.is_default === '1' && (
          <View style={styles.badge}>
            <SecondaryTextMedium style={styles.badgeText}>Utama</SecondaryTextMedium>
          </View>
        )}
      </View>
      <View>
        {addressLines(address).map((line) => (
          <PrimaryText key={line} style={styles.text}>
            {line}
          </PrimaryText>
        ))}
      </View>
      {!!address.geolocation && (
        <View style={styles.row}>
          <Icon name="map-pin" size={16} color={colors.domvelaBlue} />
          <SecondaryTextMedium style={styles.text}>(Pinpoint sudah diatur)</SecondaryTextMedium>
        </View>
      )}
      <View style={styles.buttons}>
        <Button
          small
          fullWidth
          kind="outlined"
          title="Ubah"
          label={`Ubah ${name}`}
          onPress={onEdit}
          style={styles.edit}
        />
        <Button
          small
          fullWidth
          kind="outlined"
          title=""
          icon="more"
          label={`Pilihan lainnya untuk ${name}`}
          onPress={onMore}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: space.sm,
    padding: space.lg,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.md,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  name: { flexShrink: 1, fontSize: 16 },
  badge: {
    paddingHorizontal: space.sm,
    paddingVertical: 2,
    borderRadius: radii.sm,
    backgroundColor: colors.green,
  },
  badgeText: { fontSize: 12 },
  text: { fontSize: 14, lineHeight: 21 },
  buttons: { flexDirection: 'row', gap: space.sm, marginTop: space.xs },
  edit: { flex: 1 },
});
