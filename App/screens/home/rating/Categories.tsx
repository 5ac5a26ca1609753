import { Pressable, StyleSheet, View } from 'react-native';
import { colors, PrimaryTextMedium, space } from '@/theme';

const categories = [
  'Produk',
  'Pembayaran',
  'Pengiriman',
  'Informasi Order',
  'Promo & Voucher',
  'Prosedur Pemesanan',
  'Performa Aplikasi',
  'Kritik & Saran',
];

interface Props {
  chosen: string[];
  onToggle: (name: string) => void;
}

/** What the opinion is about; the shopper may choose several. */
export default function Categories({ chosen, onToggle }: Props) {
  return (
    <View style={styles.chips}>
      {categories.map((name) => {
        const isChosen = chosen.includes(name);
        return (
          <Pressable
            key={name}
            role="checkbox"
            aria-label={name}
            aria-checked={isChosen}
            onPress={() => onToggle(name)}
            style={[styles.chip, isChosen && styles.chosen]}
          >
            <PrimaryTextMedium style={[styles.text, isChosen && styles.chosenText]}>
              {name}
            </PrimaryTextMedium>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.sm },
  chip: {
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: 999,
  },
  chosen: { borderColor: colors.secondary, backgroundColor: colors.secondary },
  text: { fontSize: 13 },
  chosenText: { color: 'white' },
});
