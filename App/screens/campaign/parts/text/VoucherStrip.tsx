import { Image, StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import { fillStyle } from '@/kit/picture/pictureProps';
import { colors, radii, SecondaryTextMedium, space } from '@/theme';

interface Props {
  code: string;
  onCopy: () => void;
}

/** A voucher code on the picture of a ticket, with a button that copies it. */
export default function VoucherStrip({ code, onCopy }: Props) {
  return (
    <View style={styles.ticket}>
      <Image
        source={require('@/assets/images/domvela/voucher-new.webp')}
        style={[fillStyle, styles.picture]}
      />
      <View style={styles.frame}>
        <SecondaryTextMedium adjustsFontSizeToFit numberOfLines={1} style={styles.code}>
          {code}
        </SecondaryTextMedium>
      </View>
      <Button small icon="copy" title="Salin" label={`Salin kode ${code}`} onPress={onCopy} />
    </View>
  );
}

const styles = StyleSheet.create({
  ticket: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.md,
    height: 64,
    paddingHorizontal: space.xl,
  },
  picture: { resizeMode: 'stretch' },
  frame: {
    flexShrink: 1,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderRadius: radii.sm,
    backgroundColor: colors.lightBlue,
  },
  code: { fontSize: 14, color: colors.secondary },
});
